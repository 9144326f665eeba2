namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class CountersManager
{
    public void RequestInteractivity(CurrencyType currency, BaseScreen screen, CounterInteractivity interactivity) =>
        _managers[currency].RequestInteractivity(screen, interactivity);

    public void AnimateTrail(Reward reward, Action? onComplete = null, BoosterUnits boosterUnits = BoosterUnits.Hours) =>
        AnimateTrail(reward.currency, reward.amount, onComplete, boosterUnits);

    public void SubstractDisplayValues(IReadOnlyDictionary<CurrencyType, int> rewards, object modifierLink,
        BoosterUnits boosterUnits = BoosterUnits.Hours, bool updateDisplayValue = true) =>
        SubstractDisplayValues(
            rewards.Select(pair => new Reward(pair.Key, pair.Value)), modifierLink, boosterUnits, updateDisplayValue);

    public void ResetModifiedDisplayValue(CurrencyType currency, object modifierLink, bool updateDisplayValue) =>
        _managers[currency].ResetModifiedDisplayValue(modifierLink, updateDisplayValue);
}
