namespace Velvetine;

/// <summary>The gems that are still to be spent, over a bar that moves on by the last spend.</summary>
public sealed class CashbackLiveOpsProgressReminderPlate : ReminderPlate
{
    const float FillDelay = 0.5f, FillSeconds = 0.5f;

    readonly ProgressBar _bar;
    readonly float _progress;

    public CashbackLiveOpsProgressReminderPlate(int before, int now, int goal)
    {
        Frame = Look.Butter;
        _progress = (float)now / goal;
        Children = [
            Toast(Host(CashbackLiveOpsPopup.Casting.Face), [
                Ui.Strong("cashback_push1").Filling("num", (goal - now).Grouped()).OneLine(),
                Ui.Space(8),
                _bar = new ProgressBar { Value = (float)before / goal },
            ], Ui.Icon(CashbackPrize.GiftArt(isOpen: false), 96)),
        ];
    }

    protected override void OnStart() => _bar.FillTo(_progress, FillSeconds).Delay(FillDelay).BoundTo(this);

    protected override void OnTap()
    {
        if (!Game.ScreenManager.HasScreen<WheelScreen>())
            Game.EventManager.CashbackLiveOpsManager.OpenPopup();
        Close();
    }
}

/// <summary>The cashback's goal is reached.</summary>
public sealed class CashbackLiveOpsCompletedReminderPlate : ReminderPlate
{
    public CashbackLiveOpsCompletedReminderPlate()
    {
        Frame = Look.Butter;
        Children = [
            Toast(Host(CashbackLiveOpsPopup.Casting.Face),
                [Ui.Strong("cashback_push2").OneLine(), Ui.Small("cashback_push2_desc").Soft().OneLine()],
                Ui.Button("cashback_push_more", ShowMore).Small()),
        ];
    }

    void ShowMore()
    {
        Game.EventManager.CashbackLiveOpsManager.OpenPopup();
        Close();
    }
}
