namespace Velvetine;

/// <summary>One pack, once, for a player who has collected the welcome bonus and has never paid.</summary>
public sealed class StarterOfferManager(StarterOfferManagerData data, StarterOfferConfig config)
    : SinglePackOfferManager("StarterOffer", data, config)
{
    public override Casting Casting { get; } =
        new("starter_offer_title", "starter_offer_joke", Stock.Paper, "amara", Pose.Smile, Backdrop.Place("jazz_club"));

    public override string AnalyticsId => "starter";

    protected override IEnumerable<SegmentOfferPack> Packs => [LastActivatedPack];

    protected override SegmentOfferPack LastActivatedPack { get; } = new()
    {
        sku = config.sku,
        bonusPercent = config.bonusPercent,
        activityTimeHours = config.activityTimeHours,
        cooldownAfterDeactivationHours = config.cooldownHours,
        rewards = config.rewards,
    };

    protected override string? TryToFindNotActiveReason() =>
        !Game.Player.WelcomeBonusCollected ? "welcome bonus is not collected"
        : Game.Player.HasBoughtSomething ? "user has bought something"
        : IsActive || OfferHasNeverStarted ? null
        : "has activated before";

    protected override bool TryActivateCandidate() => CanBeSold(config.sku);

    protected override bool CooldownCanBeInProgress() => base.CooldownCanBeInProgress() && !Game.Player.HasBoughtSomething;

    protected override SinglePackOfferPopup CreatePopup(BankProduct product, SegmentOfferPopupBase.AnalyticsSource source) =>
        new StarterOfferPopup(this, product, source);
}

/// <summary>The class's name is a key in the save file.</summary>
public sealed class StarterOfferManagerData : SegmentOfferManagerDataBase;

[BalanceConfig(FirebaseNames.StarterOfferConfig)]
public sealed class StarterOfferConfig : SegmentOfferManagerConfigBase
{
    public string sku = "com.orvelle.mirevale.starter_pack";
    public int bonusPercent = 100;
    public float activityTimeHours = 48;

    /// <summary>How long the conversion offer waits after that.</summary>
    public float cooldownHours = 24;

    public List<Reward>? rewards;
}
