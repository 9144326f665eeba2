namespace Velvetine;

[BalanceConfig(FirebaseNames.UniversalCrossPromoConfig)]
public sealed class UniversalCrossPromoConfig : ConfigBase
{
    public bool isEnabled;
    public string? url;
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class UniversalCrossPromoData
{
    public HashSet<string> visitedUrls = [];
}

/// <summary>The web page that a quest asks the player to visit, once for each address.</summary>
public sealed class UniversalCrossPromoManager(Storage storage, GameBalance balance)
{
    readonly UniversalCrossPromoConfig _config = balance.UniversalCrossPromoConfig;
    readonly UniversalCrossPromoData _data = storage.GetOrNew<UniversalCrossPromoData>();

    public event Action? OnUrlVisited;

    /// <summary>As the settings have it: it stays the same at every start, and tells no key.</summary>
    public string Url => _config.url ?? "";

    /// <summary>Without a web address there would be nothing to visit.</summary>
    public bool IsAvailable =>
        _config.isEnabled && Uri.TryCreate(Address, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    string Address => Game.Client.FillInAddress(Url);

    public bool IsUrlVisited => _data.visitedUrls.Contains(Url);

    public void VisitUrl()
    {
        if (!IsAvailable)
            return;

        Game.Links.OpenWebPage(Address);
        _data.visitedUrls.Add(Url);
        OnUrlVisited.RaiseGuarded();
    }
}
