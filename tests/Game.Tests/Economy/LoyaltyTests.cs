using static Velvetine.CurrencyType;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class LoyaltyTests
{
    static LoyaltySystemManager Loyalty => Game.LoyaltySystemManager;

    internal static LoyaltySystemConfig Levels => new()
    {
        discountedTickets = [PhotoTickets],
        levels = [new(1000, 10, 20), new(3000, 20, 20), new(0, 50, 50)],
    };

    [Test]
    public void One_purchase_climbs_several_levels_with_the_bonus_of_the_first_which_the_next_start_pays()
    {
        using var game = TestGame.Start(Levels);
        var changes = 0;
        Loyalty.OnLoyaltyProgressChanged += () => changes++;
        Loyalty.SaveLoyaltyBonusIfNeed([new(Gems, 4500)]);
        Assert.That((Loyalty.LoyaltyLevelIndex, Loyalty.GemsInCurrentLevelReceived, changes), Is.EqualTo((2, 500, 3)));

        game.Restart();
        game.Kill();
        Assert.That(Game.Player.Gems, Is.EqualTo(450));
        Assert.That($"{Sent.Named("session_start").Last()["shop_level"]}", Is.EqualTo("3"));
    }

    [Test]
    public void Bonuses_are_rounded_down_and_only_gems_and_listed_tickets_earn_one()
    {
        using var game = TestGame.Start(Levels);
        var bonuses = Loyalty.GetBonuses(
            [new(Gems, 55), new(Gems, 9), new(PhotoTickets, 3), new(PhotoTickets, 10), new(VoiceTickets, 100)]);
        Assert.That(bonuses.Rewards, Is.EqualTo(new Reward[] { new(Gems, 5), new(PhotoTickets, 2) }));
    }

    [Test]
    public void A_purchase_ends_with_a_hug_and_its_bonus_and_leaves_the_screen_free()
    {
        using var game = TestGame.Start(Levels);
        StoreScreen.OpenStore(StoreTabId.Gems);
        game.Expect("Small/+55");
        game.Buy(SmallPack);
        game.Click("yes");
        game.Expect<LoyaltyCounterAnimation>();
        Assert.That(Game.Player.Gems, Is.EqualTo(SmallPackGems));
        game.WaitUntil(() => !Game.AnimationPopupBack.IsActive);
        Assert.That(Game.CountersManager.GetCounterManager(Gems).DisplayValue, Is.EqualTo("605"));

        game.Click("550/1,000");
        game.Expect<LoyaltySystemInfoPopup>();
    }

    [Test]
    public void Fewer_levels_than_the_player_has_reached_leave_them_on_the_last()
    {
        using var game = TestGame.Start(Levels);
        game.ExpectError("The loyalty level is incorrect");
        Game.Storage.GetOrNew<LoyaltySystemData>().loyaltyLevel = 4;
        game.Restart();
        Assert.That(Loyalty.LoyaltyLevelIndex, Is.EqualTo(2));
    }
}
