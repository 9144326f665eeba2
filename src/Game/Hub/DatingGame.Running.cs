namespace Velvetine;

// The one-second tick. Each step is guarded, so that one failure doesn't cost the steps after it.
public sealed partial class DatingGame
{
    protected override void Tick()
    {
        // The day and its waits, then the reminders that come of them
        Log.Guard(SessionTimeHandler.UpdatePlayedTime);
        Log.Guard(Game.QuestsManager.Update);
        Log.Guard(Game.SwipesManager.UpdateTimers);
        Log.Guard(Game.ChatsManager.SlowUpdate);
        Log.Guard(Game.BoosterManager.CheckBoosterTime);
        Log.Guard(ScreenManager.SlowUpdate);
        Log.Guard(Game.ReminderManager.Update);

        // What comes and goes with the clock; the schedule of events goes before those who ask it
        Log.Guard(Game.RewardController.RefreshBonusesStatus);
        Log.Guard(Game.LuckyChanceManager.OnSecondPassed);
        Log.Guard(Game.EventManager.SlowUpdate);
        Log.Guard(Game.CashbackOfferManager.SlowUpdate);
        Log.Guard(Game.DynamicDiscountPaidInteractivesManager.Update);
        Log.Guard(Game.SlotMachineManager.Update);
        Log.Guard(Game.EpicRetentionEventManager.SlowUpdate);
        Log.Guard(Game.CharactersCardsPackManager.SlowUpdate);
        Log.Guard(Game.DatingPassManager.SlowUpdate);
        Log.Guard(Game.TopUpsManager.SlowUpdate);
        Log.Guard(Game.GemsSubscriptionManager.SlowUpdate);

        // The showcase notices what the steps above have changed
        Log.Guard(Game.ShowcaseManager.SlowUpdate);
    }
}
