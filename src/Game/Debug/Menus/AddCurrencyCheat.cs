namespace Velvetine;

/// <summary>Adds any currency for nothing; booster time in minutes.</summary>
public sealed class AddCurrencyCheat : CheatMenu
{
    readonly Field _amount = Ui.Field();
    CurrencyType _currency = CurrencyType.Gems;

    public AddCurrencyCheat() => Children = [
        CheatUi.Choices(Enum.GetValues<CurrencyType>().Where(CurrenciesSettings.Has), _currency, it => _currency = it, LabelOf),
        CheatUi.Input("Amount", _amount),
        CheatUi.Button("Add", AddAmount),
    ];

    static Row LabelOf(CurrencyType currency) => Ui.Amount(Art.Of(currency), Ui.Label().Showing($"{currency}"));

    void AddAmount()
    {
        if (int.TryParse(_amount.Value, out var amount))
            new Payout(new Reward(_currency, amount), BoosterUnits.Minutes).Grant("cheats").Fly();
    }
}
