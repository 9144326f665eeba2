namespace Velvetine;

/// <summary>Shows how far the player is from the cashback. Closing it, in whichever way, pays a reward that is waiting.</summary>
public sealed class CashbackLiveOpsPopup : BaseEventPopup
{
    public static readonly Casting Casting =
        new("cashback_title", "cashback_joke", Stock.Butter, "viktor", Pose.Smile, Backdrop.Place("gallery"))
        {
            Window = BillWindow.Frame,
        };

    public CashbackLiveOpsPopup() : base(GameEventIds.CashbackLiveOps, Casting, "cashback_subtitle3") =>
        Attach(new EventWatcher(Refresh));

    static CashbackLiveOpsManager Cashback => Events.CashbackLiveOpsManager;

    static string DescriptionKey =>
        !Cashback.IsEventActive() ? "cashback_subtitle3"
        : Cashback.HasUnclaimedReward() ? "cashback_popup_subtitle4"
        : Cashback.GemsSpent == 0 ? "cashback_popup_subtitle1"
        : Cashback.IsGoalReached() ? "cashback_popup_subtitle3"
        : "cashback_popup_subtitle2";

    static string ButtonKey =>
        !Cashback.HasUnclaimedReward() ? "popup_OK_button"
        : Cashback.IsEventActive() ? "cashback_button_awesome"
        : "daily_claim";

    public override void CloseScreen()
    {
        base.CloseScreen();
        Cashback.ClaimReward().Fly();
    }

    protected override void OnScreenShowed() => Cashback.TrySendFirstShowAnalytics();

    // Its end is no reason to close: there may be a reward to show.
    protected override void CountDownToEnd()
    {
    }

    void Refresh()
    {
        if (!Cashback.ShouldDisplayPlate())
        {
            CloseScreen();
            return;
        }

        Content = [
            new ProgressBar { Value = Cashback.Progress },
            Ui.Tray(new CashbackPrize(() => Ui.Title()) { Shakes = true }).Sized(height: 144),
            Ui.MainButton(ButtonKey, CloseScreen).Tall().ShownIf(Cashback.HasUnclaimedReward() || !Cashback.IsGoalReached()),
        ];
        Bill.Facts.Localize(DescriptionKey, "num", Cashback.GetGemsGoalForUI().Grouped());
        if (Cashback.IsCounting())
        {
            Bill.Counting(Cashback.GetTimer);
            return;
        }
        Bill.HideClock();
        HideRemindToggle();
    }
}
