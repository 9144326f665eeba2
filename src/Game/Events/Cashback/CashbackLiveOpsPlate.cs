namespace Velvetine;

/// <summary>The cashback's poster in the showcase. It stays after the event for as long as a reward waits.</summary>
public static class CashbackLiveOpsPlate
{
    public static void Register(CashbackLiveOpsManager cashback) => Game.ShowcaseManager.Register(
        new(StoreAndShowcaseItemNames.CashbackLiveOpsPlate, () => cashback.ShouldDisplayPlate() ? () => Create(cashback) : null)
        {
            Timer = cashback,
            Updater = cashback,
        });

    static PosterPlate Create(CashbackLiveOpsManager cashback) =>
        new PosterPlate(CashbackLiveOpsPopup.Casting, cashback.OpenPopup, new CashbackPrize(() => Ui.Strong()))
        {
            Progress = () => cashback.Progress,
            CanClaim = cashback.HasUnclaimedReward,
        }.Counting(cashback.GetTimer)
        .Saying(() => DescriptionKey(cashback).Localize("num", cashback.GetGemsGoalForUI().Grouped()));

    static string DescriptionKey(CashbackLiveOpsManager cashback) =>
        cashback.IsRewardEarned() ? "cashback_subtitle3"
        : cashback.GemsSpent > 0 ? "cashback_subtitle2"
        : "cashback_subtitle1";
}
