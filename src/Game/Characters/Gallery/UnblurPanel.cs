namespace Velvetine;

/// <summary>Lies on a blurred photo of the gallery and offers to open it.</summary>
public sealed class UnblurPanel : Column
{
    readonly Image _sign;
    readonly TextLocalizer _words;
    readonly UnlockButtons _buttons;

    public UnblurPanel(Action<PaidMedia, CurrencyType> buy)
    {
        Spacing = 32;
        Children = [
            Ui.CenteredRow(0, [_sign = Ui.Icon(Icons.EyeSlash, 140)]),
            _words = Ui.Heading().Centered(),
            _buttons = new UnlockButtons(buy),
        ];
    }

    public void Show(PaidMedia photo)
    {
        _sign.Sprite = photo.IsHot ? Icons.Fire : Icons.EyeSlash;
        _words.Localize(photo.IsHot ? "chat_photo_hot" : "chat_photo_peek");
        _buttons.Show(photo);
    }
}
