namespace Velvetine.Studio;

/// <summary>The web shop's two pages. They take no money, but what is bought there is a payment like any other.</summary>
sealed class WebShop(ProfileStore store, Func<DateTimeOffset> clock)
{
    const int ShowcaseExtraPercent = 15;
    const int MaxOpenPayments = 100;

    static readonly Pack Gift = new("welcome_gift", Gems: 50, Cents: 0, BonusId: 1);
    static readonly Pack[] Shelf = [new("pocketful", 200, 199), new("evening_bag", 550, 499), new("hatbox", 2400, 1999)];

    static readonly Pack[] Showcase = Array.ConvertAll(
        Shelf, pack => pack with { Id = $"{pack.Id}_showcase", Gems = pack.Gems * (100 + ShowcaseExtraPercent) / 100 });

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
        var lead = hasBought ? texts.Shop["thanks"]
            : page.Name == "showcase" ? texts.Shop["extra"].Replace("${percent}", $"{ShowcaseExtraPercent}")
            : texts.Shop["lead"];
        return WebPages.Frame(texts, texts.Shop["title"], $"""
            <p>{lead}</p>
            <form method="post">
              <input type="hidden" name="order" value="{Guid.NewGuid():N}">
              {string.Concat(PacksFor(page.Name, profile).Select(pack => Row(pack, texts)))}
            </form>
            <p>{texts.Shop["end"]}</p>
            """);
    }

    /// <summary>A form that is sent twice buys once: its order number is the payment's id.</summary>
    public void Buy(WebPage page, string? userId, StudioRequest form)
    {
        var (profile, order) = (Customer(userId), form.Text("order"));
        if (profile.Payments.Any(payment => payment.PaymentId == order))
            return;

        if (profile.Payments.Count(profile.IsOpen) >= MaxOpenPayments)
            throw new StudioError("TOO_MANY_PAYMENTS", "the game has yet to collect what was bought before", 409);

        var pack = PacksFor(page.Name, profile).FirstOrDefault(pack => pack.Id == form.Text("pack"))
            ?? throw StudioError.NotFound("no such pack");
        var payload = StudioJson.Write(new { version = "0.0.1", rewards = new[] { new { c = 0, a = pack.Gems } }, pack.BonusId });
        var paid = new Payment(order, pack.Id, payload, pack.Cents, clock().ToUnixTimeMilliseconds());
        store.Save(profile with { Payments = [.. profile.Payments, paid] });
    }

    static Pack[] PacksFor(string page, Profile profile) =>
        page == "showcase" ? Showcase : profile.Payments.Any(payment => payment.BundleId == Gift.Id) ? Shelf : [Gift, .. Shelf];

    static string Row(Pack pack, WebTexts texts)
    {
        var price = pack.Cents == 0 ? texts.Shop["free"] : texts.InDollars(pack.Cents);
        var gems = texts.Shop["gems"].Replace("${amount}", texts.Grouped(pack.Gems));
        var button = $"""<button name="pack" value="{pack.Id}">{price}</button>""";
        return $"<label><span>{texts.Shop[pack.Name]}<b>{gems}</b></span>{button}</label>";
    }

    Profile Customer(string? userId) =>
        store.Profiles.FirstOrDefault(profile => profile.UserId == userId && store.IsPlayed(profile))
        ?? throw StudioError.NotFound("no such player; open the shop from the game");

    /// <param name="Name">The key of its name.</param>
    sealed record Pack(string Name, int Gems, int Cents, int BonusId = 0)
    {
        public string Id { get; init; } = Name;
    }
}
