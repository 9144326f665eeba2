namespace Velvetine;

/// <summary>Tells what a spend has done for the cashback, unless its popup is saying so already.</summary>
public abstract class CashbackLiveOpsReminder(ReminderType type) : Reminder(type)
{
    protected static CashbackLiveOpsManager Cashback => Game.EventManager.CashbackLiveOpsManager;

    protected abstract bool IsStillTrue { get; }

    public override bool CanBeAdded(IEnumerable<Reminder> waiting) => !waiting.OfType<CashbackLiveOpsReminder>().Any();

    public override bool CanBeShown() => IsStillTrue && !Game.ScreenManager.HasScreen<CashbackLiveOpsPopup>();
}

public sealed class CashbackLiveOpsProgressReminder(int previousGemsCount, int currentGemsCount, int gemsGoal)
    : CashbackLiveOpsReminder(ReminderType.CashbackLiveOpsProgress)
{
    protected override bool IsStillTrue => Cashback.IsEventActive();

    public override ReminderPlate CreatePlate() =>
        new CashbackLiveOpsProgressReminderPlate(previousGemsCount, currentGemsCount, gemsGoal);
}

public sealed class CashbackLiveOpsCompletedReminder() : CashbackLiveOpsReminder(ReminderType.CashbackLiveOpsCompleted)
{
    protected override bool IsStillTrue => Cashback.IsRewardEarned();

    public override ReminderPlate CreatePlate() => new CashbackLiveOpsCompletedReminderPlate();
}
