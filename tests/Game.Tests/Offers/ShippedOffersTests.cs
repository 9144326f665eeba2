namespace Velvetine.Tests;

public class ShippedOffersTests
{
    const string Pass = PerpetualSubscriptionOfferManager.Sku;

    static readonly string[] ShelfNames = ["Tiny", "Small", "Medium", "Big", "Huge", "Mega"];

    static List<StoreData> Shelf => Shipped<StoreItemsConfig>().Items;

    static ProductsConfig.Product[] Products =>
        ConfigToolHelper.ReadDefault<ProductsConfig>(FirebaseNames.BankProductsConfig).Products;

    [Test]
    public void Every_percentage_is_true_against_the_shelf_rounded_down_to_five()
    {
        var starter = Shipped<StarterOfferConfig>();
        IEnumerable<(string Sku, double Claimed, double True)> claims = [
            Bonus(new() { sku = starter.sku, rewards = starter.rewards, bonusPercent = starter.bonusPercent }),
            .. Shipped<ConversionOfferConfig>().packs.Concat(Shipped<TargetOfferConfig>().packs).Select(Bonus),
            .. Shipped<ReconversionOfferConfig>().contents.SelectMany(content => content.packs).Where(pack => !pack.IsFree)
                .Select(pack => Discount(pack.sku!, pack.rewards, pack.discountPercent)),
            .. Shipped<InstantOfferConfig>().offers.Select(offer => Discount(offer.Sku, offer.Rewards, offer.DiscountPercent)),
            (Pass, Shipped<PerpetualSubscriptionOfferConfig>().discountPercent,
                100 - 100 * PriceOf(Pass) / PriceOf(PerpetualSubscriptionManager.SubscriptionSku)),
            .. Shelf.Where(item => item.DiscountPercent > 0)
                .Select(item => (item.Sku, item.DiscountPercent, 100 - 100 * PriceOf(item.Sku) / PriceElsewhere(item))),
        ];
        Assert.That(claims.Where(claim => claim.True - claim.Claimed is < 0 or >= 5), Is.Empty);
        Assert.That(Shelf.Where(item => item.TagId is "sale" or "discount").Select(item => item.DiscountPercent), Has.All.Positive);
    }

    [Test]
    public void A_pack_of_stories_is_worth_what_its_seal_says_and_costs_less_than_its_parts_during_the_sale()
    {
        var stories = Shipped<EpicCharactersConfig>();
        foreach (var pack in Shipped<CharactersPacksConfig>().characterPackConfigs)
        {
            Assert.That(100 * PriceOfParts(stories.characterSku) / PriceOf(pack.sku), Is.InRange(pack.discountSize, pack.discountSize + 5));
            Assert.That(PriceOf(pack.sku), Is.LessThan(PriceOfParts(stories.characterForSaleSku)));

            double PriceOfParts(string story) => pack.charactersAmount * PriceOf(story) + ShelfPriceOf([pack.additionalReward]);
        }
    }

    [Test]
    public void A_month_of_a_gems_plan_brings_the_multiple_on_its_badge_of_what_the_shelf_gives_for_its_price()
    {
        foreach (var plan in Shipped<GemsSubscriptionConfig>().subscriptionPlans)
        {
            var price = PriceOf(plan.sku);
            var pack = Shelf.Where(item => ShelfNames.Contains(item.Name) && PriceOf(item.Sku) <= price).MaxBy(it => it.Gems)!;
            var multiple = (plan.gemsPerMonth + 30 * plan.gemsPerDay) / (price * pack.Gems / PriceOf(pack.Sku));
            Assert.That($"{(int)multiple}", Is.EqualTo(plan.labelDisplayValue), plan.sku);
        }
    }

    [Test]
    public void Every_product_has_a_name_at_the_till([Values("EN", "DE")] string language)
    {
        var names = Products.Select(product => product.Name);
        Assert.That(names.Where(name => LocalizationData.BuiltIn.Find(language, name) is null), Is.Empty);
    }

    [Test]
    public void Every_cohort_has_products_that_the_store_can_grant_and_the_carousel_shows_the_shelfs_own()
    {
        var onShelf = Shelf.ConvertAll(item => item.Sku);
        foreach (var cohort in Shipped<SolvencyCohortConfig>().solvencyCohorts)
        {
            Assert.That(cohort.doubleOfferItemsSku, Is.Not.Empty.And.SubsetOf(onShelf));
            Assert.That(cohort.cashbackOfferItemsSku!.Select(offer => offer.sku), Is.Not.Empty.And.SubsetOf(onShelf));
            Assert.That(Shipped<InstantOfferConfig>().offers.Select(offer => offer.Sku), Has.Member(cohort.instantOfferSku));
            Assert.That(Shipped<ProlongedOfferConfig>().GetRewardsBySku(cohort.prolongedOfferItemSku), Is.Not.Empty);
            Assert.That(Shelf.Single(item => item.Sku == cohort.prolongedOfferItemSku).Rewards, Is.Empty);
        }
        Assert.That(Shipped<StoreCarouselConfig>().Items.Select(Written), Is.SubsetOf(Shelf.Select(Written)));
    }

    static T Shipped<T>() where T : ConfigBase
    {
        var section = ConfigToolHelper.ReadDefault<T>();
        (section as IInitializable)?.Initialize();
        return section;
    }

    static string Written(StoreData item) => Json.Write(item);

    static double PriceOf(string sku) => Products.Single(product => product.Sku == sku).Price;

    /// <summary>Of the same thing without its discount, or of its parts one by one.</summary>
    static double PriceElsewhere(StoreData item) => item.Name.StartsWith(UnlimitedSwipesManager.StoreItemName)
        ? PriceOf(UnlimitedSwipesManager.UnlimitedSwipesSku)
        : item.Rewards.Sum(part => part.amount
            * PriceOf(Shelf.Single(other => other.Rewards is [{ amount: 1 } only] && only.currency == part.currency).Sku));

    static (string, double, double) Bonus(SegmentOfferPack pack) =>
        (pack.sku, pack.bonusPercent, 100 * ShelfPriceOf(pack.rewards) / PriceOf(pack.sku) - 100);

    static (string, double, double) Discount(string sku, List<Reward>? rewards, double percent) =>
        (sku, percent, 100 - 100 * PriceOf(sku) / ShelfPriceOf(rewards));

    /// <summary>The gems alone, at the rate of the biggest pack that they fill.</summary>
    static double ShelfPriceOf(List<Reward>? rewards)
    {
        rewards.TryGetRewardAmount(CurrencyType.Gems, out var gems);
        var pack = Shelf.Where(item => ShelfNames.Contains(item.Name) && item.Gems <= gems).MaxBy(item => item.Gems)!;
        return gems * PriceOf(pack.Sku) / pack.Gems;
    }
}
