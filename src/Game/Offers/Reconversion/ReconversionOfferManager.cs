using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>Follows the target offer with a ladder: three packs that are taken in turn, and a gift for all three.</summary>
public sealed class ReconversionOfferManager : SegmentOfferManagerBase
{
    public const int TotalPacksAvailable = 3;

    readonly ReconversionOfferManagerData _data;
    readonly ReconversionOfferContent[] _contents;
    readonly TargetOfferManager _target;

    public ReconversionOfferManager(ReconversionOfferManagerData data, ReconversionOfferConfig config, TargetOfferManager target)
        : base("ReconversionOffer", data, config)
    {
        _data = data;
        _contents = config.contents;
        _target = target;
    }

    public override Casting Casting { get; } = new("reconversion_offer_title", "reconversion_offer_joke", Stock.Paper,
        "daniel", Pose.Happy, Backdrop.Snapshot("umbrella_shelf", 0.47f) with { IsBeside = false })
    {
        Stand = 0.32f,
    };

    public IReadOnlyList<ReconversionOfferPack> Packs => [.. LastActivatedContent?.packs.Take(TotalPacksAvailable) ?? []];

    /// <summary>Also the number of packs that have been taken.</summary>
    public int AvailablePackIndex => _data.AvailablePackIndex;

    public bool AreAllPacksCollected => AvailablePackIndex >= TotalPacksAvailable;

    public bool SpecialGiftCollected => _data.SpecialGiftCollected;

    public override bool IsGiftWaiting => AreAllPacksCollected && !SpecialGiftCollected;

    public Payout SpecialGift => LastActivatedContent?.specialGift is { } gift
        ? new(SegmentOfferPack.GemsAndBooster(gift.gems, gift.boosterTimeHours), BoosterUnits.Hours)
        : Payout.None;

    // Also of a ladder that has ended, so that a late payment still moves it on.
    public override string Sku => AvailablePack?.sku ?? "";

    /// <summary>What is to be taken next: a pack, or the gift.</summary>
    public override Payout Goods => IsGiftWaiting ? SpecialGift : AvailablePack?.Goods ?? Payout.None;

    public override string AnalyticsId => $"{_data.LastActivationContentIndex}-{AvailablePackIndex}";

    protected override (float Activity, float Cooldown) Hours =>
        LastActivatedContent is { } content ? (content.activityTimeHours, content.cooldownAfterDeactivationHours) : default;

    // The list may have become shorter since.
    ReconversionOfferContent? LastActivatedContent =>
        _contents.ElementAtOrDefault(Math.Min(_data.LastActivationContentIndex, _contents.Length - 1));

    ReconversionOfferPack? AvailablePack => Packs.ElementAtOrDefault(AvailablePackIndex);

    public Payout ClaimFreePack() => IsActive && AvailablePack is { IsFree: true } pack
        ? pack.Goods.Grant("reconversion_offer_free_pack", mark: MoveOnAfterPurchase)
        : Payout.None;

    public Payout ClaimSpecialGift() => IsGiftWaiting
        ? SpecialGift.Grant("ReconversionOfferPopupGift", mark: () => _data.SpecialGiftCollected = true)
        : Payout.None;

    public override IEnumerable<BankController.StoreItem> GetAllStoreItems() =>
        _contents.SelectMany(content => content.packs).Where(pack => !pack.IsFree)
            .Select(pack => new BankController.StoreItem(pack.sku!, Rewards: pack.rewards));

    public override SegmentOfferPopupBase? CreatePopup(SegmentOfferPopupBase.AnalyticsSource source) =>
        CanRestBeSold() ? new ReconversionOfferPopup(this, source) : null;

    public override Func<Node>? FindPlate() => IsActive && CanRestBeSold()
        ? () => new Redrawn<int>(() => AvailablePackIndex, _ => CreateTicket())
        : null;

    public override IEnumerable<string> GetCheatMenuAdditionalLines() => !IsActive ? base.GetCheatMenuAdditionalLines() : [
        $"Content index: «{_data.LastActivationContentIndex}»",
        $"Pack index: «{AvailablePackIndex}»",
        $"Special gift collected: {SpecialGiftCollected}",
    ];

    protected override string? TryToFindNotActiveReason()
    {
        if (IsActive && !IsWhole(LastActivatedContent))
            return "its content lacks packs";
        if (IsActive)
            return AreAllPacksCollected && SpecialGiftCollected ? "all packs and special gift collected" : null;
        if (!Game.Player.HasBoughtSomething)
            return "user has not bought anything";
        return CooldownIsInProgress()
            ? "previous activated content cooldown is in progress"
            : TryToFindReasonToWaitFor(_target, "target offer");
    }

    protected override bool TryActivateCandidate()
    {
        var candidate = _contents.Where(content => content.paymentToActivate <= Game.Player.MaxPayment)
            .MaxBy(content => content.paymentToActivate);
        if (!IsWhole(candidate) || !candidate.packs.All(pack => pack.IsFree || CanBeSold(pack.sku)))
            return false;

        _data.LastActivationContentIndex = Array.IndexOf(_contents, candidate);
        _data.AvailablePackIndex = 0;
        _data.SpecialGiftCollected = false;
        return true;
    }

    protected override void MoveOnAfterPurchase() => _data.AvailablePackIndex++;

    bool IsWhole([NotNullWhen(true)] ReconversionOfferContent? content)
    {
        if (content is { packs.Length: < TotalPacksAvailable and var count })
            Tessel.LogError($"A content has {count} packs in place of {TotalPacksAvailable}, so it is not offered", OfferName);
        return content?.packs.Length >= TotalPacksAvailable;
    }

    bool CanRestBeSold() => Packs.Skip(AvailablePackIndex).All(pack => pack.IsFree || CanBeSold(pack.sku));

    TicketPlate CreateTicket()
    {
        var stub = IsGiftWaiting ? "daily_claim" : "liveops_learnmore";
        return new TicketPlate(Casting, Goods, stub.Localize(), Open).Counting(GetTimer);

        void Open() => Game.ScreenManager.Show(
            new ReconversionOfferPopup(this, SegmentOfferPopupBase.AnalyticsSource.button_swipe_list_screen));
    }
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class ReconversionOfferManagerData : SegmentOfferManagerDataBase
{
    public int AvailablePackIndex = -1;
    public int LastActivationContentIndex = -1;
    public bool SpecialGiftCollected;
}
