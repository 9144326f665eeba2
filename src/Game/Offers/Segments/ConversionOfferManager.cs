namespace Velvetine;

/// <summary>Follows the starter offer while nothing is bought: pack after pack, and the last one again and again.</summary>
public sealed class ConversionOfferManager : SinglePackOfferManager
{
    readonly ConversionOfferManagerData _data;
    readonly SegmentOfferPack[] _packs;
    readonly StarterOfferManager _starter;

    public ConversionOfferManager(ConversionOfferManagerData data, ConversionOfferConfig config, StarterOfferManager starter)
        : base("ConversionOffer", data, config)
    {
        _data = data;
        _packs = config.packs;
        _starter = starter;
    }

    public override Casting Casting { get; } =
        new("conversion_offer_title", "conversion_offer_joke", Stock.Paper, "yuna", Pose.Happy, Backdrop.Place("bakery"));

    public override string AnalyticsId => $"{Index}";

    protected override IEnumerable<SegmentOfferPack> Packs => _packs;

    // The list may have become shorter since.
    protected override SegmentOfferPack? LastActivatedPack => _packs.ElementAtOrDefault(Math.Min(Index, _packs.Length - 1));

    int Index => _data.LastActivatedPackIndex;

    public override IEnumerable<string> GetCheatMenuAdditionalLines() =>
        IsActive ? [$"Pack index: «{Index}»"] : base.GetCheatMenuAdditionalLines();

    protected override string? TryToFindNotActiveReason()
    {
        if (Game.Player.HasBoughtSomething)
            return "user has bought something";
        if (IsActive)
            return Index >= 0 && Index < _packs.Length ? null : $"index «{Index}» is not correct";
        return CooldownIsInProgress()
            ? "previous activated pack cooldown is in progress"
            : TryToFindReasonToWaitFor(_starter, "starter offer");
    }

    protected override bool TryActivateCandidate()
    {
        var next = Math.Clamp(Index + 1, 0, Math.Max(0, _packs.Length - 1));
        if (_packs.ElementAtOrDefault(next) is not { } pack || !CanBeSold(pack.sku))
            return false;
        _data.LastActivatedPackIndex = next;
        return true;
    }

    protected override bool CooldownCanBeInProgress() => base.CooldownCanBeInProgress() && !Game.Player.HasBoughtSomething;

    protected override SinglePackOfferPopup CreatePopup(BankProduct product, SegmentOfferPopupBase.AnalyticsSource source) =>
        new ConversionOfferPopup(this, product, source);
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class ConversionOfferManagerData : SegmentOfferManagerDataBase
{
    public int LastActivatedPackIndex = -1;
}

[BalanceConfig(FirebaseNames.ConversionOfferConfig)]
public sealed class ConversionOfferConfig : SegmentOfferManagerConfigBase
{
    public SegmentOfferPack[] packs =
        [Pack(1, 150, 800, 12), Pack(2, 250, 800, 12), Pack(3, 350, 800, 24), Pack(4, 400, 950, 24), Pack(5, 900, 1000, 24)];

    static SegmentOfferPack Pack(int number, int bonusPercent, int gems, int boosterHours) => new()
    {
        sku = $"com.orvelle.mirevale.conver_pack_{number:00}",
        bonusPercent = bonusPercent,
        activityTimeHours = 24,
        cooldownAfterDeactivationHours = 12,
        rewards = SegmentOfferPack.GemsAndBooster(gems, boosterHours),
    };
}
