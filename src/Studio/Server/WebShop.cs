namespace Velvetine.Studio;

/// <summary>The web shop, at either of its addresses. It takes no money, but what is bought there is a payment like any other.</summary>
sealed class WebShop(ProfileStore store, Func<DateTimeOffset> clock)
{
    const int MaxOpenPayments = 100;

    static readonly Pack Gift = new("welcome_gift", Gems: 50, Cents: 0, BonusId: 1);

    /// <summary>The game's own packs, with 15 % more gems.</summary>
    static readonly Pack[] Shelf =
        [new("pocketful", 230, 199, BoosterHours: 48), new("evening_bag", 633, 499), new("hatbox", 2760, 1999)];

    public static bool Serves(string page) => page is "shop" or "showcase";

    /// <summary>For a player who has gone, or a pack that has been sold meanwhile.</summary>
    public static string SendBack(WebPage page)
    {
        var texts = WebTexts.In(page.Language);
        return WebPages.Frame(texts, texts.Shop["title"], $"<p>{texts.Shop["outdated"]}</p>");
    }

    public string Page(WebPage page, string? userId, bool hasBought)
    {
        var profile = Customer(userId);
        var texts = WebTexts.In(page.Language);
        return WebPages.Frame(texts, texts.Shop["title"], $"""
            <p>{texts.Shop[hasBought ? "thanks" : "lead"]}</p>
            <form method="post">
              <input type="hidden" name="order" value="{Guid.NewGuid():N}">
              {string.Concat(PacksFor(profile).Select(pack => Row(pack, texts)))}
            </form>
            <p>{texts.Shop["end"]}</p>
            """);
    }

    /// <summary>A form that is sent twice buys once: its order number is the payment's id.</summary>
    public void Buy(string? userId, StudioRequest form)
    {
        var (profile, order) = (Customer(userId), form.Text("order"));
        if (profile.Payments.Any(payment => payment.PaymentId == order))
            return;

        if (profile.Payments.Count(profile.IsOpen) >= MaxOpenPayments)
            throw new StudioError("TOO_MANY_PAYMENTS", "the game has yet to collect what was bought before", 409);

        var pack = PacksFor(profile).FirstOrDefault(pack => pack.Name == form.Text("pack"))
            ?? throw StudioError.NotFound("no such pack");
        var rewards = new[] { new { c = 0, a = pack.Gems }, new { c = 1, a = pack.BoosterHours * 60 } }.Where(reward => reward.a > 0);
        var payload = StudioJson.Write(new { version = "0.0.1", rewards, pack.BonusId });
        var paid = new Payment(order, pack.Name, payload, pack.Cents, clock().ToUnixTimeMilliseconds());
        store.Save(profile with { Payments = [.. profile.Payments, paid] });
    }

    static Pack[] PacksFor(Profile profile) =>
        profile.Payments.Any(payment => payment.BundleId == Gift.Name) ? Shelf : [Gift, .. Shelf];

    static string Row(Pack pack, WebTexts texts)
    {
        var price = pack.Cents == 0 ? texts.Shop["free"] : texts.InDollars(pack.Cents);
        var goods = texts.Shop["gems"].Replace("${amount}", texts.Grouped(pack.Gems));
        if (pack.BoosterHours > 0)
            goods += texts.Shop["booster"].Replace("${hours}", $"{pack.BoosterHours}");
        var button = $"""<button name="pack" value="{pack.Name}">{price}</button>""";
        return $"<label><span>{texts.Shop[pack.Name]}<b>{goods}</b></span>{button}</label>";
    }

    Profile Customer(string? userId) =>
        store.Profiles.FirstOrDefault(profile => profile.UserId == userId && store.IsPlayed(profile))
        ?? throw StudioError.NotFound("no such player; open the shop from the game");

    /// <param name="Name">The key of its name.</param>
    sealed record Pack(string Name, int Gems, int Cents, int BoosterHours = 0, int BonusId = 0);
}
