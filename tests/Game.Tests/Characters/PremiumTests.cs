using static Velvetine.Tests.DeckSteps;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class PremiumTests
{
    static bool IsLocked(string id) => Game.PremiumCharactersManager.IsPremiumCharacterLocked(Character(id));

    [Test]
    public void A_premium_card_is_opened_with_gems_and_leads_to_its_chat()
    {
        using var game = TestGame.Start(StartingWith("amara", "tom"));
        Deck.AddCharacterToTopQueue(Character("amara"), isSaveBlindDate: false);
        Game.Player.Gems = 400;

        game.Click("card_like");
        game.Expect<PremiumMatchScreen>();
        Assert.That(game.Sees("match_start_chat"), Is.False);
        game.Click("premium_unlock");
        game.Click("match_start_chat");
        game.Expect<ChatScreen>();
        game.Kill();

        Assert.That((Game.Player.Gems, IsLocked("amara"), IsLocked("leo")), Is.EqualTo((50, false, true)));
        Assert.That(Queue, Does.Not.Contain("amara"));
    }

    [Test]
    public void Vip_bought_above_the_match_screen_completes_the_match()
    {
        using var game = TestGame.Start();
        Game.ScreenManager.Show(new PremiumMatchScreen(Character("leo"), PremiumCharacterMatchSource.STORE));
        game.Click("premium_subscribe");
        game.Expect<SubscriptionScreen>();
        game.Buy(VipDay);
        while (game.TopScreen is not PremiumMatchScreen)
            game.CloseTopScreen();

        game.Expect("match_start_chat");
        Assert.That(StateOf("leo"), Is.EqualTo(CharacterState.Matched));
        Assert.That(Game.PremiumCharactersManager.IsPurchased(Character("leo")), Is.False);
    }

    [TestCase("leo", 250)]
    [TestCase("amara", 400)]
    public void The_pass_from_a_chat_has_its_own_price_and_ends_the_wait(string id, int price)
    {
        using var game = TestGame.Start(new PremiumCharactersAccessConfig { prices = [new("amara", 400)] });
        StopStory(id);
        Game.Player.Gems = 1000;

        Game.ScreenManager.Show(new PremiumCharacterAccessScreen(Character(id), PremiumCharacterMatchSource.CHAT_SCREEN));
        game.Click("premium_unlock");

        game.ExpectGone(nameof(PremiumCharacterAccessScreen));
        Assert.That(Game.Player.Gems, Is.EqualTo(1000 - price));
        Assert.That(Game.ChatsManager.GetCharacterState(Character(id)), Is.EqualTo(ChatState.Online));
    }

    [Test]
    public void A_stopped_premium_story_goes_on_with_a_pass()
    {
        using var chat = TestChat.Open("amara", gems: 250);
        chat.PlayUntil();

        chat.Device.Click("premium_chat_continue");
        chat.Device.Click("premium_unlock");

        Assert.That(chat.Listen().Answers, Is.Not.Empty);
        Assert.That(IsLocked("amara"), Is.False);
    }

    [Test]
    public void A_golden_ticket_opens_the_story_also_after_an_unmatch()
    {
        using var game = TestGame.Start();
        StopStory("leo");
        Game.ChatsManager.SetGoldenTicketPurchased(Character("leo"), 1);
        Game.ChatsManager.Unmatch("leo");

        Game.ScreenManager.Show(new PremiumMatchScreen(Character("leo"), PremiumCharacterMatchSource.STORE));
        game.Click("match_start_chat");
        game.Expect<ChatScreen>();
    }

    [Test]
    public void Waiting_premium_chats_come_online_when_vip_starts_and_only_then()
    {
        using var game = TestGame.Start();
        StopStory("leo");
        StopStory("mei");
        game.Buy(VipMonth);
        Assert.That(Game.ChatsManager.GetChattableCharacters().Select(chat => chat.Id), Is.EqualTo(["leo"]));

        StopStory("leo");
        Game.Platform.Store.Orders.Single().ExpirationDate = Game.TimeManager.UtcNow.AddDays(60);
        Game.Platform.Store.Save();
        game.Restart(after: TimeSpan.FromDays(45));
        Assert.That((IsVip, Game.ChatsManager.GetChattableCharacters().Count), Is.EqualTo((true, 0)), "renewed meanwhile");

        foreach (var days in new[] { 365, -365 })
            game.Restart(meanwhile: () => game.Server.MoveTime(TimeSpan.FromDays(days)));
        Assert.That((IsVip, Game.ChatsManager.GetChattableCharacters().Count), Is.EqualTo((true, 0)), "a trip of the clock");

        Game.Storage.GetOrNew<PremiumCharacterStateUpdateController.PremiumCharacterStateUpdateControllerData>()
            .hasSubscription = null;
        game.Restart();
        Assert.That(Game.ChatsManager.GetChattableCharacters(), Is.Empty);
    }

    [Test]
    public void A_wait_that_is_over_before_the_vip_counts_though_the_game_was_closed([Values] bool isSilver)
    {
        var silver = ConfigToolHelper.ReadDefault<SilverVipMembershipConfig>();
        silver.isPremiumCharactersMatchesAllowed = isSilver;
        using var game = TestGame.Start(silver);
        if (!isSilver)
            game.Buy(VipDay);
        Game.SilverVipMembershipManager.AddOrRefresh(hours: isSilver ? 24 : 72, isAllowedToShowReceivedPopup: false);
        SendAway("leo", Game.TimeManager.Now.AddHours(2));
        SendAway("amara", Game.TimeManager.Now.AddHours(30));

        game.Restart(after: TimeSpan.FromDays(2));
        Assert.That(Game.ChatsManager.GetChattableCharacters().Select(chat => chat.Id), Is.EqualTo(["leo"]));
    }

    [Test]
    public void A_save_from_before_the_pass_keeps_its_premium_chats_open()
    {
        using var game = TestGame.Start();
        StopStory("leo");
        Game.Storage.GetOrNew<PremiumCharactersManager.PremiumCharactersData>().purchasedPremiumCharacters = null;
        game.Restart();
        StopStory("amara");

        Assert.That((IsLocked("leo"), IsLocked("amara")), Is.EqualTo((false, true)));
    }

    static void StopStory(string id)
    {
        Deck.CompleteMatch(Character(id));
        Game.ChatsManager.SetNewChatStatus(Character(id), ChatState.Inactive);
    }
}
