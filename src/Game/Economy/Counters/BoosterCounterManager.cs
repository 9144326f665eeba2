namespace Velvetine;

/// <summary>Plates that show the booster's time left. Its modifiers are minutes.</summary>
public sealed class BoosterCounterManager(Action placeCounters)
    : CurrencyCounterManager(CurrencyType.Booster, placeCounters)
{
    public override void UpdateDisplayValue(bool animate)
    {
        Game.BoosterManager.TryGetTimeLeft(out var left);
        var shown = (left + TimeSpan.FromMinutes(Modification)).GetPositiveOrZero();
        DisplayValue = shown.AsTimeLeft();
    }
}
