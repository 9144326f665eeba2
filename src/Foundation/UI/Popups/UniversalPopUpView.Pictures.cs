namespace Velvetine;

// The pictures, and how all parts come together on the paper.
public partial class UniversalPopUpView
{
    const float OfferHeight = 560, FigureRise = 90;

    Node? _sign;
    Node? _portrait;
    Image? _offerBack;
    Image? _offerFront;
    CloseIconStyle _closeIconStyle;

    public enum CloseIconStyle { Default, WhiteWithShadow }

    public void EnableWarningImage() => SetImage(Icons.WarningCircle);

    /// <summary>An icon becomes a sign above the header; a picture stands there as it is.</summary>
    public void SetImage(Sprite? sprite)
    {
        _sign = sprite switch
        {
            null => null,
            { Outline: null } => new Image(sprite).Sized(height: 320),
            _ => Ui.Sign(sprite),
        };
        Compose();
    }

    /// <summary>In place of a sign.</summary>
    public void ShowPortrait(Node photo)
    {
        _portrait = Ui.CenteredRow(0, [photo]).Padded(new Insets(Bottom: 16));
        Compose();
    }

    void SetOfferImages(Sprite? front, Sprite? back, bool isFrontCentered)
    {
        if (back is null && (front is null || front.Outline != null))
        {
            SetImage(front);
            return;
        }

        _offerBack = Ui.Photo(back);
        _offerFront = isFrontCentered
            ? new Image(front).DockTop(Ui.PopupPadding, Ui.PopupPadding).Sized(height: OfferHeight - 2 * Ui.PopupPadding)
            : new Image(front) { Focus = Align.Bottom }.DockTop(-FigureRise).Sized(height: OfferHeight + FigureRise);
        Compose();
    }

    void Compose()
    {
        var picture = _offerBack is null ? null : Ui.Stack([new Curtain(), _offerBack]).Sized(height: OfferHeight);
        var roomForClose = _hasCloseButton && (picture ?? _sign ?? _portrait) is null ? Ui.Space(36) : null;
        Node?[] parts = [roomForClose, _portrait, _sign, _header, _body, _price, Extras, _buttons];
        var paper = Ui.Popup(_hasCloseButton ? CloseScreen : null, [.. parts.OfType<Node>()], picture);
        if (_offerFront != null)
            paper.Insert(1, _offerFront.Floating());
        if (_hasCloseButton && _closeIconStyle == CloseIconStyle.WhiteWithShadow)
            ((PlateButton)paper.Children[^1]).Tone = Tone.Night;
        Children = [paper];
    }
}
