namespace Velvetine;

/// <summary>How a game is played: a picture and a few points.</summary>
public class MiniGameTutorialPopup : PopupScreen
{
    const float HeaderHeight = 630;

    public override Moment Moment => Moment.Bound;

    public void Setup(MiniGameSettings settings) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle(settings.gameNameLocalizationKey),
            .. settings.tutorialLocalizationKeys.Select(key => new TextWithPoint(Ui.Body(key).Soft())),
            Ui.Buttons([Ui.Button("minigames_gotit", CloseScreen)]),
        ], picture: CreateHeader(settings).Sized(height: HeaderHeight)),
    ];

    protected virtual Node CreateHeader(MiniGameSettings settings) => settings.CreateCover();
}
