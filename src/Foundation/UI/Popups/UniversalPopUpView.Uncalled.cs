namespace Velvetine;

public enum ImageType { None, Background, Foreground }

// Not called by the game itself, but part of what this class promises.
public partial class UniversalPopUpView
{
    public void EnableCloseButton() => SetCloseButton(true);

    public void SetButtonsPanelActive(bool isActive) => _buttons.IsActive = isActive;

    public bool IsButtonsPanelActive() => _buttons.IsActiveInHierarchy;

    /// <summary>The front picture is a figure that steps over the top edge, unless its position is reset to the middle.</summary>
    public void ShowOfferPopup(Sprite? imageFrontSprite, Sprite? imageBackSprite, string bodyText, ButtonType buttonType,
        string buttonText, Action? buttonAction = null, string? headerText = null, bool enableCloseButton = false,
        int buttonPrice = 0, int offerPrice = 0, bool needResetFrontImagePosition = false)
    {
        ShowMessagePopupSingleButton(bodyText, buttonType, buttonText, buttonAction, headerText, enableCloseButton, buttonPrice);
        SetOfferImages(imageFrontSprite, imageBackSprite, needResetFrontImagePosition);
        var amount = Ui.Amount(Art.Gem, Ui.Strong().Showing(offerPrice.Grouped()));
        _price.Children = [Ui.Plate(Tone.Paper2, amount, (28, 10), Look.TabCorner)];
        _price.IsActive = offerPrice != 0;
    }

    /// <summary>On, an offer's picture is shown whole; off, it fills its frame.</summary>
    public void SetPreserveAspectActive(bool value, ImageType imageType)
    {
        var picture = imageType switch
        {
            ImageType.Foreground => _offerFront,
            ImageType.Background => _offerBack,
            _ => null,
        };
        picture?.Fit = value ? ImageFit.Contain : ImageFit.Cover;
    }

    public void SetCloseIcon(CloseIconStyle style)
    {
        _closeIconStyle = style;
        Compose();
    }
}
