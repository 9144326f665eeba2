using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

/// <summary>What may come between the player and what they are doing, seen through the features that would.</summary>
public class MomentTests
{
    static readonly TestSetup Reminding = new() { Shipped = [FirebaseNames.RemindersConfig] };

    [Test]
    public void A_notice_waits_for_the_end_of_a_chat_even_while_a_popup_lies_over_it()
    {
        using var game = TestGame.Start();
        game.BuySilver(days: 1);
        var chat = TestChat.Open(game);
        var popup = Game.ScreenManager.Show(new GoldenTicketInfoPopup(chat.Character));
        game.Pass(TimeSpan.FromHours(25));
        game.Wait(2);
        Assert.That(game.TopScreen, Is.SameAs(popup));

        game.CloseTopScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen));
        chat.Close();
        game.Expect("silver_vip_ran_out");
    }

    [Test]
    public void A_chat_in_which_both_booster_and_silver_end_is_followed_by_one_notice()
    {
        using var game = TestGame.Start();
        game.BuySilver(days: 1);
        Game.BoosterManager.AddBoosterTime(hours: 1, showTutorialOnFirstBoosterCollected: false, "test");
        var chat = TestChat.Open(game);
        game.Pass(TimeSpan.FromHours(25));
        game.Wait(2);
        chat.Close();
        game.Expect<BoosterExpiredPopup>().CloseScreen();
        game.Wait(3);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        TestChat.Open(game).Close();
        game.Expect("silver_vip_ran_out");
    }

    [Test]
    public void A_notice_that_waits_when_the_game_is_closed_comes_at_the_next_start()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.BuySilver(days: 1);
        TestChat.Open(game);
        game.Pass(TimeSpan.FromHours(25));
        game.Wait(2);
        game.Restart();
        game.Expect("silver_vip_ran_out");
        game.Restart();
        game.Wait(5);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void The_end_of_silver_is_not_announced_to_somebody_who_is_paying_for_gold([Values] bool hasSeenWarning)
    {
        using var game = TestGame.Start();
        game.BuySilver(days: 1);
        game.Pass(TimeSpan.FromHours(hasSeenWarning ? 23 : 21));
        game.Wait(2);
        Assert.That(game.Sees(nameof(SilverVipEndPopup)), Is.EqualTo(hasSeenWarning));
        Game.BankController.PurchaseProduct(VipMonth, new("test"));
        game.Expect("store_dialog_pay");
        game.Pass(TimeSpan.FromHours(4));
        game.Wait(2);
        Assert.That(Game.ScreenManager.HasScreen<SilverVipEndPopup>(), Is.EqualTo(hasSeenWarning));

        game.Click("store_dialog_pay");
        game.Click("BoosterInfoPopup/reward_collect");
        game.Wait(8);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void A_purchase_during_a_chat_brings_no_advert_for_the_web_shop()
    {
        using var game = TestGame.Start(Json.Read<TopUpNotificationsConfig>("""
            { "enabled": true, "notificationPopups": [
              { "popupType": "TopUpFreeGiftPopup", "showPoints": ["PaymentMade"],
                "showCondition": { "type": "And", "conditions": [] } } ] }
            """));
        var chat = TestChat.Open(game);
        game.Buy(SmallPack);
        game.ClickOk();
        game.Wait(3);
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen));
    }

    [Test]
    public void A_parcel_for_a_newer_game_is_announced_after_the_chat_and_holds_up_no_other()
    {
        using var game = TestGame.Start();
        var chat = TestChat.Open(game);
        game.Server.AddPayment(Payload(gems: 100, version: "99.0.0"));
        game.Server.AddPayment(Payload(gems: 70));
        game.Await(Game.TopUpsManager.GetTopUps());
        game.ClickOk();
        game.Expect("70");
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen));

        chat.Close();
        game.ExpectPopup(UniversalPopUpView.TopUpErrorPopup);
    }

    [Test]
    public void A_toast_waits_until_the_goods_of_a_purchase_are_on_their_counter()
    {
        using var game = TestGame.Start(Reminding);
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        game.Expect<QuestCompletedReminderPlate>();
        Game.BankController.PurchaseProduct(SmallPack, new("test"));
        game.ExpectGone(nameof(QuestCompletedReminderPlate), timeout: 2);
        game.Click("store_dialog_pay");
        game.Wait(5);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);

        game.ClickOk();
        game.Expect<QuestCompletedReminderPlate>();
        game.Expect($"{SmallPackGems}");
    }

    [Test]
    public void What_the_hub_offers_as_it_closes_comes_above_the_store_that_takes_its_place()
    {
        var config = ConfigToolHelper.ReadDefault<TicketsForAdConfig>();
        config.popupPlacements = [.. config.popupPlacements!.Select(placement => placement with { frequency = -1 })];
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [config] });
        game.Pass(TimeSpan.FromDays(2));
        game.Click("nav_activities");
        game.Expect<MiniGamesTab>();
        game.Click("nav_store");
        game.Settle();
        Assert.That(Game.ScreenManager.Screens.Select(screen => screen.GetType()),
            Is.EqualTo([typeof(MainScreenVN), typeof(StoreScreen), typeof(TicketsForAdPopup)]));
    }

    [Test]
    public void A_toast_waits_until_a_match_has_led_to_its_chat([Values] bool isFirst)
    {
        using var game = TestGame.Start(Reminding);
        Game.Player.FirstChatStarted = !isFirst;
        var match = Game.ScreenManager.Show(MatchScreen.For(Cast.Character("mei")));
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        game.Wait(5);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);

        match.StartConversation();
        game.Expect<ChatScreen>();
        game.Expect<QuestCompletedReminderPlate>();
    }

    [Test]
    public void A_toast_waits_until_the_player_has_left_a_story_that_is_over()
    {
        using var chat = TestChat.Open("short", setup: Reminding);
        chat.Screen.ProcessStoryCompletion();
        var game = chat.Device;
        game.Expect<ChatStoryCompletedScreen>();
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        game.Click("reward_collect");
        game.Wait(5);
        Assert.That(game.All<ReminderPlate>(), Is.Empty);

        game.Click("ChatHeader/back");
        game.Expect<QuestCompletedReminderPlate>();
    }

    [TestCase(nameof(VipPopup))]
    [TestCase(nameof(MiniGameEndScreen))]
    public void A_toast_over_whatever_covers_the_hub_leads_back_into_that_hub(string cover)
    {
        using var game = TestGame.Start(Reminding);
        game.Click("nav_activities");
        var hub = game.Expect<ActivitiesScreen>();
        if (cover == nameof(VipPopup))
            Game.ScreenManager.Show(new VipPopup("minigames_more_rounds", "minigames_more_rounds_desc1"));
        else
            Game.MiniGamesManager.ShowEndGameScreen(MiniGamesIds.MatchingPairs, levelIndex: 0, MiniGameState.Won);
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        game.Click<QuestCompletedReminderPlate>();
        game.Settle();
        Assert.That((game.TopScreen, game.All<ActivitiesScreen>().Count), Is.EqualTo((hub, 1)));
        game.Expect<DailyQuestsTab>();
    }

    [Test]
    public void A_toast_over_a_chat_leads_back_to_it_also_if_the_chat_was_opened_from_the_hub()
    {
        using var game = TestGame.Start(Reminding);
        game.Click("nav_activities");
        var hub = game.Expect<ActivitiesScreen>();
        var chat = TestChat.Open(game).Listen();
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        game.Click<QuestCompletedReminderPlate>();
        game.Expect<DailyQuestsTab>();
        game.Click("back");
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen));
        chat.Close();
        Assert.That(game.TopScreen, Is.SameAs(hub));
    }

    [Test]
    public void A_quests_row_leads_no_further_than_to_the_date_that_lies_below()
    {
        using var chat = TestChat.Open("dated", gems: 100).Answer("On my way");
        chat.Device.Click("cutscene_start_date");
        new TestDate(chat.Device).Arrive();
        ActivitiesScreen.FindOrOpen().OpenQuests();
        chat.Device.Click("LikeProfiles");
        chat.Device.Settle();
        Assert.That(chat.Device.TopScreen, Is.InstanceOf<CutsceneScreen>());
    }

    [Test]
    public void A_sales_badge_opens_although_nobody_on_sale_is_of_the_preferred_sex()
    {
        using var game = TestGame.Start(TestEvents.Running(GameEventIds.UltimateCharactersLiveOpsSale));
        Game.Player.SetPreferredGender(Gender.Male);
        foreach (var man in Game.EpicCharactersManager.SelectCanBeMatchedCharacters().ToList())
            Game.EpicCharactersManager.SetCharacterPurchased(man.Id, isSkuWithDiamonds: false);
        Assert.That(CharacterSale.Ultimate.HasCharacters, Is.False);
        game.Show<MainScreenVN>().Add(LiveOpsSaleBadge.For(Cast.Character("vera")).Pin(Align.Center).Square(300));
        game.Click<LiveOpsSaleBadge>();
        game.Expect<UltimateCharactersLiveOpsSalePopup>();
    }
}
