namespace Velvetine.Tests;

/// <summary>An offer that the store doesn't sell shows nothing, and keeps its turn.</summary>
public class UnsoldOffersTests
{
    static readonly string[] All = [
        "ConversionOfferShowcasePlate", "PerpetualSubscriptionOfferShowcasePlate", "AdBonusShowcasePlate", "ProlongedOffer",
    ];

    static IEnumerable<string> OnShow => Game.ShowcaseManager.Tabs.SelectMany(Game.ShowcaseManager.GetItemsOnShow)
        .Select(item => item.Name).Where(All.Contains);

    [Test]
    public void Nothing_counts_down_to_an_empty_page_and_all_come_once_the_store_sells_them()
    {
        using var game = Start();
        var products = Game.GameBalance.ProductsConfig.Products.Select(product => product.Sku).ToList();
        StartAfter(game, TimeSpan.FromDays(6), store => store.UnknownSkus.UnionWith(products));
        Assert.That(OnShow, Is.Empty);
        Assert.That(Game.GemsSubscriptionManager.Enabled, Is.False);

        game.Restart();
        Assert.That(OnShow, Is.EquivalentTo(All));
        Assert.That(Game.GemsSubscriptionManager.Enabled);
    }

    [Test]
    public void A_pass_that_lasts_is_not_offered_for_roubles()
    {
        using var game = Start();
        StartAfter(game, TimeSpan.FromDays(6), store => store.Currency = "RUB");
        Assert.That(OnShow, Is.EquivalentTo(All.Where(name => !name.StartsWith("Perpetual"))));
    }

    static TestGame Start()
    {
        var game = TestGame.Start(new TestSetup
        {
            IsQuiet = false,
            Sections = [new BankControllerConfig { invalidProductsThreshold = 1 }],
        });
        game.ExpectError("Invalid product identifier");
        return game;
    }

    static void StartAfter(TestGame game, TimeSpan wait, Action<DesktopStore> change)
    {
        game.Restart(wait, waitsForStart: false);
        change(Game.Platform.Store);
        game.WaitForStart();
    }
}
