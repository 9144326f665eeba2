namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class SwipesCurrencyData
{
    public int swipesAmount;
}

/// <summary>Keeps the swipes that rewards bring, each good for one more card.</summary>
public sealed class SwipesCurrencyManager(Storage storage)
{
    readonly SwipesCurrencyData _data = storage.GetOrNew<SwipesCurrencyData>();

    public event Action? OnSwipesCurrencyAmountChanged;

    public int SwipesCount => _data.swipesAmount;

    /// <summary>Without a source analytics hears nothing of it.</summary>
    public void AddSwipes(int amount, string? source)
    {
        if (amount == 0)
            return;

        _data.swipesAmount = int.CreateSaturating((long)SwipesCount + amount);
        if (!source.IsNullOrEmpty())
            Report(EventNames.SwipesGet, source, amount);
        OnSwipesCurrencyAmountChanged.RaiseGuarded();
    }

    public bool TrySpendSwipes(int amount, string source)
    {
        if (amount > SwipesCount || !Pointer.MayTake())
            return false;

        _data.swipesAmount -= amount;
        Report(EventNames.SwipeSpent, source, amount);
        Game.CountersManager.UpdateDisplayValue(CurrencyType.Swipes, true);
        OnSwipesCurrencyAmountChanged.RaiseGuarded();
        return true;
    }

    static void Report(string eventName, string source, int amount) =>
        Game.AnalyticsController.SendEvent(eventName, (ParameterNames.Source, source), (ParameterNames.Amount, amount));
}
