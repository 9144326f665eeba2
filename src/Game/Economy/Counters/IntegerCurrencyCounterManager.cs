namespace Velvetine;

/// <summary>Plates that show a number and count to the next.</summary>
public sealed class IntegerCurrencyCounterManager(CurrencyType currency, Action placeCounters)
    : CurrencyCounterManager(currency, placeCounters)
{
    Tween? _count;

    public int IntegerDisplayValue { get; private set; }

    public bool DisplayValueAnimationInProgress => _count is { IsActive: true };

    /// <summary>A count that is under way never jumps: it turns towards the new amount.</summary>
    public override void UpdateDisplayValue(bool animate)
    {
        var target = Math.Max(0, Game.CurrenciesManager.GetAmount(Currency) + Modification); // held goods may be spent already
        animate |= DisplayValueAnimationInProgress;
        _count?.Kill();
        if (animate)
            _count = Tween.Count(IntegerDisplayValue, target, CountSeconds, Show, Ease.Linear).BoundTo(Game.UILayers);
        else
            Show(target);
    }

    void Show(long amount)
    {
        IntegerDisplayValue = (int)amount;
        DisplayValue = $"{amount}";
    }
}
