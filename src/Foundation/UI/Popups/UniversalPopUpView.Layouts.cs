namespace Velvetine;

// Each layout replaces all of the one before.
public partial class UniversalPopUpView
{
    public void ShowErrorPopup(string bodyText, string buttonText, Action? buttonAction = null,
        string? headerText = null, bool enableCloseButton = false)
    {
        ShowMessagePopupSingleButton(bodyText, ButtonType.YesLong, buttonText, buttonAction, headerText, enableCloseButton);
        EnableWarningImage();
    }

    public void ShowErrorPopupTwoButtons(string bodyText, string noButtonText, Action? noButtonAction,
        string yesButtonText, Action? yesButtonAction, string? headerText = null, bool enableCloseButton = false)
    {
        ShowMessagePopupTwoButtons(bodyText, noButtonText, noButtonAction, yesButtonText, yesButtonAction, headerText,
            enableCloseButton);
        EnableWarningImage();
    }

    public void ShowMessagePopupSingleButton(string bodyText, ButtonType buttonType, string buttonText,
        Action? buttonAction = null, string? headerText = null, bool enableCloseButton = false, int buttonPrice = 0)
    {
        StartLayout(headerText, bodyText);
        ShowSingleButton(buttonType, buttonText, buttonAction, buttonPrice);
        SetCloseButton(enableCloseButton);
    }

    public void ShowMessagePopupTwoButtons(string bodyText, string noButtonText, Action? noButtonAction,
        string yesButtonText, Action? yesButtonAction, string? headerText = null, bool enableCloseButton = false)
    {
        StartLayout(headerText, bodyText);
        ShowTwoShortButtons(noButtonText, yesButtonText, noButtonAction, yesButtonAction);
        SetCloseButton(enableCloseButton);
    }

    public void ShowImageMessagePopup(Sprite? imageSprite, string bodyText, ButtonType buttonType, string buttonText,
        Action? buttonAction = null, string? headerText = null, bool enableCloseButton = false, int buttonPrice = 0)
    {
        ShowMessagePopupSingleButton(bodyText, buttonType, buttonText, buttonAction, headerText, enableCloseButton, buttonPrice);
        SetImage(imageSprite);
    }

    public void ShowImageMessageWithTwoButtons(Sprite? imageFrontSprite, Sprite? imageBackSprite, string bodyText,
        string yesButtonText, Action? yesButtonAction, string noButtonText, Action? noButtonAction,
        string? headerText = null, bool enableCloseButton = false)
    {
        ShowMessagePopupTwoButtons(bodyText, noButtonText, noButtonAction, yesButtonText, yesButtonAction, headerText,
            enableCloseButton);
        SetOfferImages(imageFrontSprite, imageBackSprite, isFrontCentered: true);
    }

    void StartLayout(string? headerText, string bodyText)
    {
        CleanAllInsidePopup();
        SetHeaderText(headerText);
        SetBodyText(bodyText);
    }
}
