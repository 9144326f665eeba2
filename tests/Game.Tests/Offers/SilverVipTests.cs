namespace Velvetine.Tests;

public class SilverVipTests
{
    static SilverVipMembershipManager Silver => Game.SilverVipMembershipManager;

    [Test]
    public void Days_bought_on_the_silver_tab_add_to_those_that_are_left()
    {
        using var game = TestGame.Start();
        game.Open<SubscriptionScreen>();
        game.Click("silver_vip_title");
        game.Click("silver_vip_activate");
        game.Expect<MinistorePopup>();
        game.CloseTopScreen();
        Assert.That(Game.BenefitsManager.IsSilverVip, Is.False);

        Game.Player.Gems = 2300;
        game.Click("silver_vip_activate");
        game.Expect("The silver seat is yours.");
        game.Pass(TimeSpan.FromDays(1));
        game.Click("silver_vip_renew");
        game.Click("SilverVipRenewPopup/silver_7");
        game.Click("SilverVipRenewPopup/silver_vip_renew");
        game.Expect("7 more days in the silver seat.");

        game.Kill();
        Assert.That(Silver.GetTimeLeft().TotalDays, Is.EqualTo(9).Within(0.01));
        Assert.That((Silver.GetTotalActiveDays(), Game.Player.Gems), Is.EqualTo((10, 0)));
    }

    [Test]
    public void A_gift_counts_in_whole_days_and_the_profile_counts_down_on_the_last()
    {
        using var game = TestGame.Start();
        Silver.AddOrRefresh(36, isAllowedToShowReceivedPopup: false);
        Assert.That((Silver.GetTotalActiveDays(), Silver.GetLastPurchasePrice()), Is.EqualTo((1, 0)));
        var report = Sent.Named("silver_vip_started").Single();
        Assert.That(($"{report["period"]}", report["started_at"]),
            Is.EqualTo(($"{1.5}", AnalyticsController.GetDateString(Game.TimeManager.UtcNow))));

        game.Pass(TimeSpan.FromHours(11));
        Assert.That(SubscriptionHelper.GetSilverSubscriptionExpirationLabel(), Is.EqualTo("Days left: 1"));
        game.Pass(TimeSpan.FromMinutes(119.5));
        Assert.That(SubscriptionHelper.GetSilverSubscriptionExpirationLabel(), Does.StartWith("Ends in 23"));
    }

    [Test]
    public void The_reminder_comes_once_and_turns_into_the_notice_of_the_end([Values] bool staysOpen)
    {
        using var game = TestGame.Start();
        game.BuySilver(days: 1);
        game.Pass(TimeSpan.FromHours(21.9));
        Assert.That(game.TopScreen, Is.Not.InstanceOf<SilverVipEndPopup>());
        game.Pass(TimeSpan.FromHours(0.2));
        game.Expect("silver_vip_running_out");
        if (!staysOpen)
        {
            game.CloseTopScreen();
            game.Pass(TimeSpan.FromHours(1));
            Assert.That(game.TopScreen, Is.Not.InstanceOf<SilverVipEndPopup>());
        }

        game.Pass(TimeSpan.FromHours(2));
        game.Expect("silver_vip_ran_out");
        Assert.That(game.All<SilverVipEndPopup>(), Has.Count.EqualTo(1));
        game.Click("silver_vip_renew");
        game.Expect("silver_vip_activate");
    }

    [TestCase("bought", 1)]
    [TestCase("won", 0)]
    [TestCase("bought, then gold", 0)]
    public void An_end_while_the_game_was_closed_is_announced_at_the_start_to_whoever_bought_it(string how, int notices)
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        if (how == "won")
            Silver.AddOrRefresh(24, isAllowedToShowReceivedPopup: false);
        else
            game.BuySilver(days: 1);
        if (how == "bought, then gold")
            game.Buy(Shopping.VipMonth);
        game.Restart(after: TimeSpan.FromHours(25));

        var seen = new List<Type>();
        for (game.Wait(2); game.TopScreen is PopupScreen popup; game.Wait(2))
        {
            seen.Add(popup.GetType());
            game.CloseTopScreen();
        }
        Assert.That(seen.Count(type => type == typeof(SilverVipEndPopup)), Is.EqualTo(notices));
        Assert.That(Game.BenefitsManager.IsSilverVip, Is.False);
    }

    [TestCase(23, 0, "silver_vip_running_out")]
    [TestCase(23, 2, "silver_vip_ran_out")]
    [TestCase(25, 0, "silver_vip_ran_out")]
    public void A_notice_that_the_start_has_no_room_for_comes_after_the_next_chat_or_with_the_end(
        int hoursAway, int hoursOnDeck, string notice)
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.BuySilver(days: 1);
        Game.Player.CurrentAvatarId = null;
        game.Restart(after: TimeSpan.FromHours(hoursAway));
        game.Expect<NewAvatarsPopup>().CloseScreen();
        game.Wait(10);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        if (hoursOnDeck > 0)
            game.Pass(TimeSpan.FromHours(hoursOnDeck));
        else
            TestChat.Open(game).Close();
        game.Expect(notice);
        game.CloseTopScreen();
        TestChat.Open(game).Close();
        game.Wait(5);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void An_offer_of_the_perpetual_pass_comes_before_the_notice_and_buying_it_spares_the_notice([Values] bool buys)
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.PerpetualSubscriptionOfferConfig] });
        Game.GameBalance.PerpetualSubscriptionOfferConfig.allowedSolvencyCohorts =
            [Game.SolvencyCohortManager.CurrentSolvencyRateId!, "Free"];
        game.BuySilver(days: 6);
        game.Pass(TimeSpan.FromDays(7));
        var offer = game.Expect<PerpetualSubscriptionOfferPopup>();
        Assert.That(Game.ScreenManager.HasScreen<SilverVipEndPopup>(), Is.False);

        if (buys)
            game.Buy(PerpetualSubscriptionManager.DiscountedSku);
        offer.CloseScreen();
        game.Wait(6);
        Assert.That(Game.ScreenManager.HasScreen<SilverVipEndPopup>(), Is.EqualTo(!buys));
    }

    [Test]
    public void An_end_during_a_chat_waits_for_it_and_keeps_that_order()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.PerpetualSubscriptionOfferConfig] });
        Game.GameBalance.PerpetualSubscriptionOfferConfig.allowedSolvencyCohorts =
            [Game.SolvencyCohortManager.CurrentSolvencyRateId!, "Free"];
        game.BuySilver(days: 6);
        var chat = TestChat.Open(game);
        game.Pass(TimeSpan.FromDays(6));
        game.Pass(TimeSpan.FromHours(1));
        Assert.That(game.TopScreen, Is.InstanceOf<ChatScreen>());

        chat.Close();
        game.Click("PerpetualSubscriptionOfferPopup/close");
        game.Wait(3);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>(), "one popup follows a chat");
        TestChat.Open(game).Close();
        game.Expect("silver_vip_ran_out");
    }

    [Test]
    public void Silver_opens_what_its_settings_allow_and_takes_it_back_at_the_end()
    {
        using var game = TestGame.Start();
        var crowned = Game.GameBalance.PlayerConfigReader.GetPremiumAvatarDataList()[0];
        PlayerAvatars.SetDefaultAvatar();
        Silver.AddOrRefresh(3, isAllowedToShowReceivedPopup: false);
        Assert.That(PlayerAvatars.TrySelectAvatar(crowned));
        Assert.That((PremiumCharactersManager.HasVipAccess, EpicCharactersManager.HasVipDiscount), Is.EqualTo((true, false)));

        game.Kill();
        Assert.That(Game.Player.CurrentAvatarId, Is.EqualTo(crowned.AvatarId));
        game.Pass(TimeSpan.FromHours(4));
        Assert.That(Game.Player.CurrentAvatarId, Is.Not.EqualTo(crowned.AvatarId));
        Assert.That(PremiumCharactersManager.HasVipAccess, Is.False);
    }

    [Test]
    public void Without_purchase_options_the_tab_sells_nothing()
    {
        using var game = TestGame.Start();
        game.ExpectError("no purchase options");
        Silver.Config.purchaseConfigs = [];
        game.Open<SubscriptionScreen>().OpenSilverTab();
        game.Settle();
        Assert.That(game.Sees("silver_vip_activate"), Is.False);
    }
}
