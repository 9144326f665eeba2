namespace Velvetine;

/// <summary>The price of one option: struck through while the other is chosen, and crowned when it is the VIP price.</summary>
public sealed class EpicPriceLabel : Row
{
    readonly Node _crown, _line;
    readonly Text _price;

    public EpicPriceLabel()
    {
        Spacing = 10;
        Alignment = Align.Right;
        MinWidth = 240;
        Children = [
            _crown = Ui.Icon(Icons.Crown).Colored(Look.Butter2),
            Ui.Stack([
                _price = Ui.Strong(),
                _line = new Shape(Color.Clear, Corners.Full) { AnchorMin = Align.Left, AnchorMax = Align.Right }
                    .Colored(tone => tone.Soft).Sized(height: 3).Floating(),
            ]),
        ];
    }

    public bool HasLine => _line.IsActive;

    public void Show(string price, bool hasLine)
    {
        _price.Showing(price).Colored(tone => hasLine ? tone.Soft : tone.Text);
        _line.IsActive = hasLine;
        _crown.IsActive = !hasLine && EpicCharactersManager.HasVipDiscount;
    }
}
