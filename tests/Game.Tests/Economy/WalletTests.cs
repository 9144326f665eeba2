using static Velvetine.CurrencyType;

namespace Velvetine.Tests;

public class WalletTests
{
    [Test]
    public void Tickets_are_spent_only_when_they_suffice_and_survive_a_restart()
    {
        using var game = TestGame.Start();
        var wallet = Game.CurrenciesManager;
        List<string> heard = [];
        wallet.OnCurrencyAmountChanged += currency => heard.Add($"changed {currency}");
        wallet.OnSpendCurrency += (_, amount, _) => heard.Add($"spent {amount}");

        wallet.AddCurrency(HotPhotoTickets, 5, "gift");
        Assert.That(wallet.TrySpend(HotPhotoTickets, 2, "chat"), Is.True);
        Assert.That(wallet.TrySpend(HotPhotoTickets, 5, "chat"), Is.False);
        wallet.AddCurrency(Gems, 1, "gift");
        wallet.AddCurrency(Booster, 30, "gift", BoosterUnits.Minutes);
        game.ExpectError("Don't call TrySpend for gems");
        Assert.That(wallet.TrySpend(Gems, 1, "chat"), Is.False);

        Assert.That(heard,
            Is.EqualTo(["changed HotPhotoTickets", "changed HotPhotoTickets", "spent 2", "changed Gems", "changed Booster"]));
        Assert.That(Sent.Named("photo_tickets_get").Single()["type"], Is.EqualTo("HotPhotoTickets"));
        Assert.That(Sent.Named("booster_activate").Single()["duration"], Is.EqualTo(0.5));
        game.Restart();
        Assert.That(Game.CurrenciesManager.GetAmount(HotPhotoTickets), Is.EqualTo(3));
    }

    [Test]
    public void A_golden_ticket_is_spent_once_and_reaches_the_disk_with_its_story()
    {
        using var game = TestGame.Start();
        var mei = Character("mei");
        game.ExpectError("Couldn't get ticket type");
        Assert.That(Game.GoldenTicketsManager.TryActivateGoldenTicket(mei, "test"), Is.False, "there is no chat to mark yet");

        Game.ChatsManager.AddNewChat(mei);
        Game.UILayers.SlidingPanels.Add(new GoldenTicketBanner().DockTop()).SetCharacterInfo(mei);
        game.Expect("gticket_get");
        Game.CurrenciesManager.AddCurrency(GoldenTicketTier2, 2, "gift");
        game.Click("gticket_use");
        Assert.That(game.Sees("gticket_use"), Is.False);
        game.ExpectError("purchased already");
        Assert.That(Game.GoldenTicketsManager.TryActivateGoldenTicket(mei, "test"), Is.False);

        game.Kill();
        Assert.That(Game.CurrenciesManager.GetAmount(GoldenTicketTier2), Is.EqualTo(1));
        Assert.That(Game.ChatsManager.GetPurchasedGoldenTicketTier(Character("mei")),
            Is.EqualTo(2));
    }

    [Test]
    public void With_unlimited_swipes_the_plate_shows_infinity_and_swipes_arrive_as_gems()
    {
        using var game = TestGame.Start();
        List<Reward> both = [new(Swipes, 10), new(Gems, 5)];
        Assert.That(both.ProcessConversion(), Has.Count.EqualTo(2));

        game.Buy(UnlimitedSwipesManager.UnlimitedSwipesSku);
        Assert.That(Game.CountersManager.GetCounterManager(Swipes).DisplayValueIsInfinity);
        both.ProcessConversion();
        Assert.That(both, Is.EqualTo([new Reward(Gems, 55)]));

        var before = Game.Player.Gems;
        game.Server.AddPayment(Json.Write(new TopUpPayload { version = "0.0.1", rewards = [new(Swipes, 10)] }));
        game.Await(Game.TopUpsManager.GetTopUps());
        Assert.That(Game.Player.Gems - before, Is.EqualTo(50));
    }

    [Test]
    public void A_revealed_prize_is_granted_once_however_the_popup_ends()
    {
        using var game = TestGame.Start();
        var grants = 0;
        var popup = Game.ScreenManager.Show(new AnimatedRewardPopup(Payout.Gems(5), "", () => grants++));
        game.Click("reward_collect");
        game.Host.SetFocus(false);
        game.Await(popup.ClosedAsync);
        Assert.That(grants, Is.EqualTo(1));
    }

    [Test]
    public void Reward_views_skip_nothing_amounts_and_count_on_from_what_they_show()
    {
        using var game = TestGame.Start();
        var payout = new Payout([new(Gems, 1500), new(Swipes, 0), new(Booster, 90)], BoosterUnits.Minutes);
        var view = Game.UILayers.SlidingPanels.Add(new CurrenciesContainer(payout));
        view.MultiplyRewards(2);
        game.Wait(0.05);
        Assert.That(int.Parse(view.GetAll<Text>().First().Value.Replace(",", "")), Is.InRange(1500, 2500));
        game.Settle();
        Assert.That(view.GetAll<Text>().Where(text => text.IsActiveInHierarchy).Select(text => text.Value),
            Is.EqualTo(["3,000", "3\u00A0h"]));
    }

    [Test]
    public void Rewards_merge_and_keep_their_stored_forms()
    {
        List<Reward> rewards = [new(Gems, 0), new(Swipes, 2), new(Gems, 7)];
        Assert.That(rewards.HasReward(Gems), Is.False);
        Assert.That(rewards.Sum(), Is.EqualTo(new Reward[] { new(Gems, 7), new(Swipes, 2) }));
        Assert.That($"{(Reward)Json.Read<ShortenedReward>("""{"c": 4, "a": 100}""")}",
            Is.EqualTo("""{"currency":4,"amount":100}"""));
    }

    [TestCase(new[] { 0f, 0, 0 }, new[] { 2 })]
    [TestCase(new[] { -1f, 0.1f, 0, 0.2f, -5 }, new[] { 1, 3 })]
    public void Only_positive_weights_are_drawn(float[] weights, int[] drawn)
    {
        var table = weights.Select(weight => new RewardWithProbability(weight, default)).ToList();
        Assert.That(Enumerable.Range(0, 200).Select(_ => table.GetRandomRewardIndex()).Distinct(), Is.EquivalentTo(drawn));
    }

    [TestCase(20, AudioMessageType.Default, 50, 10)]
    [TestCase(21, AudioMessageType.Default, 150, 20)]
    [TestCase(95, AudioMessageType.Default, 300, 20)]
    [TestCase(30, AudioMessageType.Hot, 375, 20)]
    public void Longer_and_hotter_voice_messages_cost_more(int seconds, AudioMessageType type, int gems, int tickets) =>
        Assert.That(ConfigToolHelper.ReadDefault<AudioMessagePricesConfig>()!.GetPrice(type, seconds),
            Is.EqualTo(new AudioMessagePrice(gems, tickets)));

    [TestCase("a", "mei", 1, 7)]
    [TestCase("old", "mei", 1, 50)]
    [TestCase("a", "noah", 0, 100)]
    [TestCase("a", "noah", 2, 100)]
    public void A_photo_is_priced_by_its_name_then_by_its_place(string photo, string character, int index, int gems)
    {
        var prices = Json.Read<PhotoPricesConfig>("""
            { "pricesByIndex": [{"index": 2, "price": {"gems": 50}}, {"index": 3, "price": {"gems": -1, "tickets": -1}}],
              "pricesByCharacter": [{"characters": ["mei"], "prices": [{"photoId": "old", "price": {"gems": 1}}]},
                                    {"characters": ["mei"], "prices": [{"photoId": "a", "price": {"gems": 7}}]}] }
            """);
        Assert.That(prices.GetPrice(photo, character, index).gems, Is.EqualTo(gems));
    }
}
