namespace Velvetine;

/// <summary>Answers each new purchase once, with the pack that suits the player's largest payment.</summary>
public sealed class TargetOfferManager : SinglePackOfferManager
{
    static readonly Casting Chef =
        new("target_offer_title", "target_offer_joke", Stock.Paper, "leo", Pose.Flirty, Backdrop.Place("restaurant"));

    readonly TargetOfferManagerData _data;
    readonly TargetOfferPack[] _packs;

    public TargetOfferManager(TargetOfferManagerData data, TargetOfferConfig config) : base("TargetOffer", data, config)
    {
        _data = data;
        _packs = config.packs;
    }

    public override Casting Casting =>
        LastActivatedPack?.titleLocalizationKey is { Length: > 0 } title ? Chef with { Title = title } : Chef;

    public override string AnalyticsId => _data.LastActivatedPackId ?? "";

    protected override IEnumerable<SegmentOfferPack> Packs => _packs;

    protected override TargetOfferPack? LastActivatedPack => Array.Find(_packs, pack => pack.id == _data.LastActivatedPackId);

    public override IEnumerable<string> GetCheatMenuAdditionalLines() =>
        IsActive ? [$"Pack id: «{AnalyticsId}»"] : base.GetCheatMenuAdditionalLines();

    protected override string? TryToFindNotActiveReason()
    {
        if (IsActive)
            return TryToFindFaultOfPack(_data.LastActivatedPackId);
        if (!Game.Player.HasBoughtSomething)
            return "user has not bought anything";
        return LastPurchaseDateWasChanged() ? null : "already has been activated after last purchase";
    }

    protected override bool TryActivateCandidate()
    {
        if (GetPackByMaxPayment() is not { } pack || !CanBeSold(pack.sku))
            return false;
        _data.LastActivatedPackId = pack.id;
        _data.LastActivatedPackPurchaseDateTicks = Game.Player.LastPurchaseDateTicks;
        return true;
    }

    protected override bool CooldownCanBeInProgress() => base.CooldownCanBeInProgress() && !LastPurchaseDateWasChanged();

    protected override SinglePackOfferPopup CreatePopup(BankProduct product, SegmentOfferPopupBase.AnalyticsSource source) =>
        new TargetOfferPopup(this, product, source);

    string? TryToFindFaultOfPack(string? id) =>
        id.IsNullOrEmpty() ? "pack id is null or empty"
        : LastActivatedPack is null ? $"there is no pack with id «{id}» in config"
        : id != GetPackByMaxPayment()?.id ? $"«{id}» does not correspond to current max payment"
        : null;

    TargetOfferPack? GetPackByMaxPayment() =>
        _packs.Where(pack => pack.paymentToActivate <= Game.Player.MaxPayment).MaxBy(pack => pack.paymentToActivate);

    bool LastPurchaseDateWasChanged() => Game.Player.LastPurchaseDateTicks != _data.LastActivatedPackPurchaseDateTicks;
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class TargetOfferManagerData : SegmentOfferManagerDataBase
{
    public string? LastActivatedPackId;

    /// <summary>The time of the purchase that the last activation answered.</summary>
    public long LastActivatedPackPurchaseDateTicks;
}
