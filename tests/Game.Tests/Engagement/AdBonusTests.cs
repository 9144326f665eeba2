namespace Velvetine.Tests;

public class AdBonusTests
{
    static AdBonusManager Bonus => Game.AdBonusManager;

    [Test]
    public void A_video_brings_the_offer_and_once_it_is_bought_the_next_pays_half_as_much_again_even_if_it_outlasts_the_bonus()
    {
        var config = ConfigToolHelper.ReadDefault<AdBonusConfig>();
        config.boosterDurationHours = 0.2f;
        using var game = TestGame.Start(new TestSetup { Adverts = AdvertMode.Normal, Sections = [config] });
        game.Restart(after: TimeSpan.FromDays(2));
        Game.Platform.Adverts.Mode = AdvertMode.Normal;
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Click("FreeGems");
        game.Click("ad_bonus_buy");
        game.Click("store_dialog_pay");
        game.Click("yes");
        game.Pass(Bonus.GetTimer() - TimeSpan.FromSeconds(4));
        game.Wait(1.1);

        var gems = Game.Player.Gems;
        game.Click("FreeGems");
        game.WaitUntil(() => Game.Player.Gems > gems);
        Assert.That((Game.Player.Gems - gems, Bonus.IsBonusActivatedNow), Is.EqualTo((15, false)));
    }

    [Test]
    public void Purchases_add_up_also_while_it_is_not_on_offer_and_then_run_out()
    {
        var config = ConfigToolHelper.ReadDefault<AdBonusConfig>();
        config.isEnabled = false;
        config.boosterMultiplier = 1.45f;
        using var game = TestGame.Start(config);
        for (var i = 0; i < 2; i++)
        {
            game.Buy(Bonus.OfferSku);
            game.Click("yes");
        }

        game.Pass(Bonus.Duration * 1.9);
        Assert.That(Bonus.MultiplyRewardIfNeed(15), Is.EqualTo(23));
        game.Pass(Bonus.Duration * 0.2);
        Assert.That(Bonus.MultiplyRewardIfNeed(15), Is.EqualTo(15));
    }
}
