namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class CurrenciesContainer
{
    public IEnumerable<CurrencyItem> Items => Children.OfType<CurrencyItem>();

    public void AddCustomItem(Reward reward, Sprite customSprite) =>
        Add(CreateItem(reward)).SetReward(reward, customIcon: customSprite);

    /// <summary>Keeps one item for each currency: a reward that has one already is added to it.</summary>
    public void AddIfNotPresent(Reward reward, bool isAnimate = false)
    {
        var item = Items.FirstOrDefault(item => item.Reward.currency == reward.currency)
            ?? Add(CreateItem(reward with { amount = 0 }));
        item.AddReward(reward, isAnimate);
    }

    public void MultiplyRewards(int multiplier)
    {
        foreach (var item in Items.Where(_ => multiplier > 0))
            item.AddReward(item.Reward with { amount = (multiplier - 1) * item.Reward.amount }, isAnimate: true);
    }

    public void Clear() => Children = [];
}
