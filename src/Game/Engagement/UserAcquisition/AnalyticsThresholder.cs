namespace Velvetine;

/// <summary>Signs of a tampered profile. The names say little on purpose.</summary>
[Flags]
public enum AnalyticsThresholdType : uint
{
    No = 0,

    /// <summary>More gems than anybody earns without a payment.</summary>
    Ge = 1,

    /// <summary>A paid benefit without a payment.</summary>
    Be = 2,

    /// <summary>An epic match that was never bought.</summary>
    Ep = 4,

    /// <summary>A match without a story.</summary>
    Du = 8,

    /// <summary>Two matches with one story.</summary>
    Dup = 16,

    Any = Ge | Be | Ep | Du | Dup,
}

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class AnalyticsThresholdData
{
    public AnalyticsThresholdType thresholdAchievedCount;
}

/// <summary>Looks once per start for states that honest play can't reach, so that they don't spoil the statistics.</summary>
public sealed class AnalyticsThresholder(Storage storage)
{
    public const int GThreshol = 100_000;
    const string CrashKey = "AnalyticsTreshold";

    readonly AnalyticsThresholdData _data = storage.GetOrNew<AnalyticsThresholdData>();

    public int ThresholdCount => (int)_data.thresholdAchievedCount;

    public void Update()
    {
        var matches = Game.SwipesManager.GetMatchesData();
        var neverPaid = !Game.Player.HasBoughtSomething;
        var hasPaidBenefit = Game.BenefitsManager.IsVip || Game.BenefitsManager.HasBenefits(SubscriptionBenefits.DailyCalendar);
        var hasUnboughtEpic = matches.Any(match => match.characterType == CharacterType.Epic
            && !Game.EpicCharactersManager.ContainsInPurchasedCharacters(match.id));
        var flags = FlagIf(AnalyticsThresholdType.Ge, neverPaid && Game.Player.Gems > GThreshol)
            | FlagIf(AnalyticsThresholdType.Be, neverPaid && hasPaidBenefit)
            | FlagIf(AnalyticsThresholdType.Ep, neverPaid && hasUnboughtEpic)
            | FlagIf(AnalyticsThresholdType.Du, matches.Any(match => match.groupId.IsNullOrEmpty()))
            | FlagIf(AnalyticsThresholdType.Dup, matches.DistinctBy(match => match.groupId ?? "").Count() < matches.Count);

        Game.CrashReporting.SetCustomKey(CrashKey, $"{flags:D}");
        if (flags != AnalyticsThresholdType.No && ThresholdCount == 0)
            Game.AnalyticsController.SendEvent(
                EventNames.AnalyticsThresholdIsAchieved, ParameterNames.AnalyticsThresholdCount, $"{flags:D}");
        _data.thresholdAchievedCount = flags;
    }

    static AnalyticsThresholdType FlagIf(AnalyticsThresholdType flag, bool applies) => applies ? flag : AnalyticsThresholdType.No;
}
