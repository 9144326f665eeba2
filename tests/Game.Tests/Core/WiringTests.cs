namespace Velvetine.Tests;

/// <summary>Features register themselves, and a name that nobody has registered is passed over in silence.</summary>
public sealed class WiringTests
{
    [Test]
    public void Start_up_builds_every_manager_and_every_seller_is_in_the_catalog()
    {
        using var game = TestGame.Start(new TestSetup { IsQuiet = false });
        var providers = Game.Managers.OfType<IStoreItemsProvider>().ToList();
        var skus = providers.SelectMany(provider => provider.GetAllStoreItems()).Select(item => item.Sku);

        Assert.That(Game.Managers.OfType<ISeller>().Where(seller => !Game.BankController.IsRegistered(seller)), Is.Empty);
        Assert.That(providers.Select(provider => provider.CatalogPlace), Is.EquivalentTo(Enum.GetValues<CatalogPlace>()));
        Assert.That(skus.Where(sku => Game.BankController.FindProduct(sku) is null), Is.Empty);
    }

    [Test]
    public void Every_name_on_a_shelf_has_a_tile_and_every_name_in_the_showcase_a_plate()
    {
        var webShop = ConfigToolHelper.ReadDefault<TopUpsConfig>();
        webShop.isAndroidReminderEnabled = true; // it ships switched off
        using var game = TestGame.Start(new TestSetup { IsQuiet = false, Sections = [webShop] });
        var shelved = Game.GameBalance.StoreTabsConfig.items!.SelectMany(tab => tab.items!);
        var shown = Game.ShowcaseManager.Tabs.SelectMany(tab => tab.items!).ToList();
        var plates = shown.Select(Game.ShowcaseManager.FindItem).OfType<ShowcaseItem>().ToList();

        Assert.That(shelved.Where(name => !HasTile(name)), Is.Empty);
        Assert.That(plates.Select(plate => plate.Name), Is.EqualTo(shown));
        Assert.That(Game.Managers.OfType<ITimerHandler>(), Is.SubsetOf(plates.Select(plate => plate.Timer)));
        Assert.That(Game.Managers.OfType<IGetUpdaterForShowcase>(), Is.SubsetOf(plates.Select(plate => plate.Updater)));
    }

    static bool HasTile(string name) =>
        Game.ItemFactory.IsRegistered(name)
        || Game.StoreConfig.TryGetItem(name, out _)
        || Game.GameBalance.StoreTicketItemsConfig.TryGetItem(name, out _);
}
