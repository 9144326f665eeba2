using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The payer cohorts, and the periods over which payments count.</summary>
[BalanceConfig(FirebaseNames.SolvencyCohortConfig)]
public sealed class SolvencyCohortConfig : ConfigBase, IInitializable
{
    public const string NewPlayerSolvencyRateId = "NewPlayer";
    const string LogChannel = nameof(SolvencyCohortConfig);

    public static readonly CashbackLiveOpsConfigItem CashbackLiveOpsConfigDefaultItem =
        new(400, [new(CurrencyType.Gems, 80)], null);

    public bool isEnabled = true;

    // Each as days.hours:minutes:seconds.
    public string? paymentHoldingPeriod;
    public string? scoringPeriod;
    public string? newPlayerPeriod;

    public List<SolvencyCohort> solvencyCohorts = [];

    [JsonIgnore] public TimeSpan PaymentHoldingPeriodTimeSpan { get; private set; }
    [JsonIgnore] public TimeSpan ScoringPeriodTimeSpan { get; private set; }
    [JsonIgnore] public TimeSpan NewPlayerPeriodTimeSpan { get; private set; }

    public void Initialize()
    {
        solvencyCohorts = [.. solvencyCohorts.OrderBy(cohort => cohort.spendingThreshold)];
        PaymentHoldingPeriodTimeSpan = Parse(paymentHoldingPeriod, nameof(paymentHoldingPeriod), defaultDays: 30);
        ScoringPeriodTimeSpan = Parse(scoringPeriod, nameof(scoringPeriod), defaultDays: 5);
        NewPlayerPeriodTimeSpan = Parse(newPlayerPeriod, nameof(newPlayerPeriod), defaultDays: 3);
    }

    public SolvencyCohort? GetCohort(Player player, double spentMoney)
    {
        var isNew = spentMoney == 0 && player.GetTimeSinceInstall() < NewPlayerPeriodTimeSpan;
        return (isNew ? GetCohort(NewPlayerSolvencyRateId) : null)
            ?? solvencyCohorts.FindLast(cohort => isEnabled && cohort.spendingThreshold <= spentMoney);
    }

    public SolvencyCohort? GetCohort(string? solvencyRateId) =>
        TryGetSolvencyCohortIndex(solvencyRateId, out var index) ? solvencyCohorts[index] : null;

    public bool TryGetSolvencyCohortIndex(string? solvencyRateId, out int index)
    {
        index = !isEnabled || solvencyRateId.IsNullOrEmpty() ? -1
            : solvencyCohorts.FindLastIndex(
                cohort => solvencyRateId.Equals(cohort.solvencyRateId, StringComparison.OrdinalIgnoreCase));
        return index >= 0;
    }

    public CashbackLiveOpsConfigItem GetCashbackLiveOpsConfig(string? solvencyRateId) =>
        GetCohort(solvencyRateId)?.cashbackLiveOpsConfigItem ?? CashbackLiveOpsConfigDefaultItem;

    static TimeSpan Parse(string? text, string name, int defaultDays) =>
        ConfigUtils.ParseTimeSpan(text, TimeSpan.FromDays(defaultDays), name, LogChannel);
}
