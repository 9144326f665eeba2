namespace Velvetine;

/// <summary>The price of one option: struck through while the other is chosen, and marked when it is a lower one.</summary>
public sealed class EpicPriceLabel : Row
{
    readonly Node _line;
    readonly Image _icon;
    readonly Text _price;

    public EpicPriceLabel()
    {
        Spacing = 10;
        Alignment = Align.Right;
        MinWidth = 240;
        Children = [
            _icon = Ui.Icon(Icons.Crown).Colored(Look.Butter2),
            Ui.Stack([
                _price = Ui.Strong(),
                _line = new Shape(Color.Clear, Corners.Full) { AnchorMin = Align.Left, AnchorMax = Align.Right }
                    .Colored(tone => tone.Soft).Sized(height: 3).Floating(),
            ]),
        ];
    }

    public bool HasLine => _line.IsActive;

    public void Show(string price, bool hasLine, bool isSale)
    {
        _price.Showing(price).Colored(tone => hasLine ? tone.Soft : tone.Text);
        _line.IsActive = hasLine;
        _icon.Sprite = isSale ? Icons.Confetti : Icons.Crown;
        _icon.IsActive = !hasLine && (isSale || EpicCharactersManager.HasVipDiscount);
    }
}
