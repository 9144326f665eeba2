namespace Velvetine.Tests;

public class OfferwallTests
{
    static DesktopOfferwall Service => Game.Platform.Offerwall;
    static OfferwallController Wall => Game.OfferwallController;

    [Test]
    public void Gems_come_only_for_what_the_service_has_really_spent()
    {
        using var game = TestGame.Start();
        game.ExpectError("Failed to spend currency");
        game.Wait(1);
        Service.AwardCurrency(37);
        Service.Mode = OfferwallMode.NoSpend;
        Wall.GetCurrency();
        game.Wait(1);
        Assert.That((Game.Player.Gems, Service.Balance), Is.EqualTo((0, 37)));

        Service.Mode = OfferwallMode.Normal;
        Wall.GetCurrency();
        game.WaitUntil(() => Service.Balance == 0);
        Service.AwardCurrency(5);
        Wall.GetCurrency();
        game.WaitUntil(() => Game.Player.Gems > 0);
        Assert.That(Game.Player.Gems, Is.EqualTo(37));
        game.Wait(1);
        Assert.That((Game.Player.Gems, Service.Balance), Is.EqualTo((42, 0)));
    }

    [Test]
    public void A_kill_between_the_spend_and_its_reply_neither_loses_nor_doubles_the_gems()
    {
        using var game = TestGame.Start();
        Service.AwardCurrency(37);
        Wall.GetCurrency();
        game.WaitUntil(() => Service.Balance == 0);
        Assert.That(Game.Player.Gems, Is.Zero);

        for (var i = 0; i < 2; i++)
        {
            game.Kill();
            game.Wait(1);
            Assert.That(Game.Player.Gems, Is.EqualTo(37));
        }
    }

    [Test]
    public void The_tile_leaves_the_store_with_the_last_job()
    {
        using var game = TestGame.Start();
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Click("Offerwall");
        foreach (var _ in DesktopOfferwall.Offers)
            game.Click("offerwall_complete");
        game.Click("offerwall_close");
        game.ExpectGone("Offerwall");
        game.WaitUntil(() => Game.Player.Gems == 74);

        game.Restart();
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Settle();
        Assert.That(game.Sees("Offerwall"), Is.False);
    }

    [Test]
    public void A_failed_connection_is_tried_again_after_half_a_minute()
    {
        using var game = TestGame.Start(new TestSetup { Before = _ => Service.Mode = OfferwallMode.NoConnection });
        game.ExpectError("can't connect");
        Service.Mode = OfferwallMode.Normal;
        game.Wait(25);
        Assert.That(Wall.Provider.IsAvailable, Is.False);
        game.Wait(6);
        Assert.That(Wall.Provider.IsReady);
    }

    [TestCase("01.03.2025 09:59", null)]
    [TestCase("01.03.2025 10:00", 2f)]
    [TestCase("08.03.2025 10:00", null)]
    [TestCase("02.04.2025 10:00", null)]
    public void A_promotion_runs_until_its_end_and_one_without_an_end_hides_the_rest(string moment, float? multiplier)
    {
        var config = new OfferwallConfig
        {
            Promotions =
            [
                new("spring", "01.03.2025 10:00", "08.03.2025 10:00", 2),
                new("open", "09.03.2025 10:00", "", 3),
                new("april", "01.04.2025 10:00", "08.04.2025 10:00", 4),
            ],
        };
        moment.TryParseToDate(out var now);
        Assert.That(config.MultiplierAt(now), Is.EqualTo(multiplier));
    }
}
