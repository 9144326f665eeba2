namespace Velvetine;

/// <summary>A list of rewards side by side, on as many rows as their widths need.</summary>
public sealed class CurrenciesContainer : Flow
{
    readonly Func<Text>? _style;
    BoosterUnits _boosterUnits;

    /// <param name="style">Makes the text of each amount, such as <c>() => Ui.Label()</c>.</param>
    public CurrenciesContainer(Payout payout, Func<Text>? style = null)
    {
        _style = style;
        Spacing = 32;
        SetUp(payout);
    }

    public IEnumerable<CurrencyItem> Items => Children.OfType<CurrencyItem>();

    public void SetUp(Payout payout)
    {
        _boosterUnits = payout.BoosterUnits;
        Children = [.. payout.Rewards.Select(CreateItem)];
    }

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

    CurrencyItem CreateItem(Reward reward) => new(reward, _boosterUnits, _style?.Invoke());
}
