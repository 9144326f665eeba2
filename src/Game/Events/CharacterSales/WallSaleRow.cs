namespace Velvetine;

/// <summary>The line above the epic wall that says who is on sale, and for how much longer.</summary>
public sealed class WallSaleRow : Plate
{
    readonly TextLocalizer _facts;
    readonly TimerTag _timer;

    public WallSaleRow() : base(Tone.Butter, Look.Corner) => Children = [
        Ui.Row(Look.Gap, [_facts = Ui.Strong().OneLine().Grow(), _timer = new TimerTag(Tone.Paper)]).Fill((36, 0)),
    ];

    public WallSaleRow Show(CharacterSale sale)
    {
        _facts.Localize(sale.FactsKey, "coefficient", sale.Discount);
        _timer.Launch(sale.GetTimeLeft);
        return this;
    }
}
