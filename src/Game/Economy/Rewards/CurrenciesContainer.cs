namespace Velvetine;

/// <summary>A list of rewards side by side, on as many rows as their widths need.</summary>
public sealed partial class CurrenciesContainer : Flow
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

    public void SetUp(Payout payout)
    {
        _boosterUnits = payout.BoosterUnits;
        Children = [.. payout.Rewards.Select(CreateItem)];
    }

    CurrencyItem CreateItem(Reward reward) => new(reward, _boosterUnits, _style?.Invoke());
}
