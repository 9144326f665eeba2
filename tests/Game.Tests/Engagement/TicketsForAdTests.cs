namespace Velvetine.Tests;

public class TicketsForAdTests
{
    [Test]
    public void Every_second_exit_offers_the_next_reward_but_not_within_three_days()
    {
        using var game = TestGame.Start(
            new TestSetup { Adverts = AdvertMode.Normal, Shipped = [FirebaseNames.TicketsForAdConfig] });
        Assert.That(ExitsUntilOffer(game), Is.Null, "too soon after the install");
        game.Pass(TimeSpan.FromDays(2));
        Assert.That(ExitsUntilOffer(game), Is.EqualTo(2));
        game.CloseTopScreen();
        game.Restart(after: TimeSpan.FromDays(2));
        Assert.That(ExitsUntilOffer(game), Is.Null);

        game.Pass(TimeSpan.FromDays(1));
        Assert.That(ExitsUntilOffer(game), Is.EqualTo(2));
        game.Click("ads_watch_and_collect");
        game.Click("advert_close");
        game.Click("ads_watch_and_collect");
        game.ExpectGone(nameof(TicketsForAdPopup));
        Assert.That((Held(CurrencyType.PhotoTickets), Held(CurrencyType.BlowAKissTickets)), Is.EqualTo((0, 20)));
    }

    [Test]
    public void A_chat_a_profile_and_the_mini_games_each_ask_as_they_close()
    {
        var config = ConfigToolHelper.ReadDefault<TicketsForAdConfig>();
        config.delayBetweenShowsInMinutes = 0;
        config.popupPlacements = [.. config.popupPlacements!.Select(placement => placement with { frequency = -1 })];
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [config] });
        game.Pass(TimeSpan.FromHours(config.activationDelayInHours));

        Action[] visits = [() => TestChat.Open(game), () => game.Open<ProfileScreen>(), () => game.Show<ActivitiesScreen>()];
        foreach (var visit in visits)
        {
            visit();
            game.CloseTopScreen();
            game.Click("TicketsForAdPopup/close");
            game.ExpectGone(nameof(TicketsForAdPopup));
            game.Pass(TimeSpan.FromMinutes(5));
        }
    }

    static int Held(CurrencyType currency) => Game.CurrenciesManager.GetAmount(currency);

    static int? ExitsUntilOffer(TestGame game)
    {
        for (var exits = 1; exits <= 4; exits++)
        {
            Game.TicketsForAdManager.TryShowPopup(nameof(ChatScreen));
            if (game.TopScreen is TicketsForAdPopup)
                return exits;
        }
        return null;
    }
}
