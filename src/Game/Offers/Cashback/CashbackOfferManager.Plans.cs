namespace Velvetine;

// The plans, which outlive the window that they were bought in.
public sealed partial class CashbackOfferManager
{
    public bool HasPlans => UnclaimedParts.Any();

    IEnumerable<DailyCashbackData> UnclaimedParts =>
        _data.paidCashbackItems.SelectMany(plan => plan.dailyCashbackDataList).Where(part => !part.isClaimed);

    public bool HasPlanFor(string sku) =>
        _data.paidCashbackItems.Exists(plan => sku.Equals(plan.sku, StringComparison.OrdinalIgnoreCase));

    public int GetCollectableReward() => UnclaimedParts.Where(IsDue).Sum(part => part.reward.amount);

    public int GetUpdater() => UnclaimedParts.Any(IsDue) ? 1 : 0;

    /// <summary>What all plans pay on the next day that brings anything.</summary>
    public (int Amount, DateTime Date) GetNextReward() => GetComingDays().FirstOrDefault();

    /// <summary>All that is not due yet, and the day of its last part.</summary>
    public (int Amount, DateTime Date) GetRemainingReward() =>
        (GetComingDays().Sum(day => day.Amount), GetComingDays().LastOrDefault().Date);

    public Payout CollectReward() => Payout.Gems(GetCollectableReward()).Grant(PurchaseSource, mark: MarkDailyCashbacksAsClaimed);

    IEnumerable<(int Amount, DateTime Date)> GetComingDays() => UnclaimedParts.Where(part => !IsDue(part))
        .GroupBy(DateOf, (date, parts) => (Amount: parts.Sum(part => part.reward.amount), Date: date))
        .OrderBy(day => day.Date);

    bool IsDue(DailyCashbackData part) => DateOf(part) <= clock.Now;

    DateTime DateOf(DailyCashbackData part)
    {
        var plan = _data.paidCashbackItems.First(plan => plan.dailyCashbackDataList.Contains(part));
        return Stamps.Planned(part.availabilityDate, plan.dailyCashbackDataList[0].availabilityDate, clock.Now);
    }

    void AddPlan(PurchaseData purchase, int days)
    {
        if (!purchase.Rewards.TryGetRewardAmount(CurrencyType.Gems, out var gems))
            Tessel.LogError($"Can't find any gems in the purchase of <{purchase.ProductID}>, so it has no plan", LogChannel);
        else if (days > 0)
            _data.paidCashbackItems.Add(new(purchase.ProductID, [.. Enumerable.Range(0, days).Select(PartOf)]));

        DailyCashbackData PartOf(int day) => new()
        {
            availabilityDate = clock.Now.Date.AddDays(day),
            reward = new(CurrencyType.Gems, gems / days + (day == 0 ? gems % days : 0)),
        };
    }

    void MarkDailyCashbacksAsClaimed()
    {
        foreach (var part in UnclaimedParts.Where(IsDue))
            part.isClaimed = true;
        _data.paidCashbackItems.RemoveAll(plan => plan.dailyCashbackDataList.TrueForAll(part => part.isClaimed));
    }
}
