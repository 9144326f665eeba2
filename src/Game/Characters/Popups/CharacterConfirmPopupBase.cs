namespace Velvetine;

/// <summary>Asks before something is done to a character that can't be undone.</summary>
public abstract class CharacterConfirmPopupBase : PopupScreen
{
    protected CharacterConfirmPopupBase(CharacterInfo character, Text title, string bodyKey, string confirmKey) => Children = [
        Ui.Popup(CloseScreen, [
            Ui.CenteredRow(0, [new LoadableIcon(corner: Look.CardCorner).SetupIcon(character).Square(240)]),
            Ui.Space(4),
            title,
            Ui.PopupBody(bodyKey),
            Ui.Buttons([Ui.QuietButton("cancel_button", CloseScreen), Ui.Button(confirmKey, () => Confirm(character)).Paying()]),
        ]),
    ];

    /// <summary>Gives the character's id, at most once.</summary>
    public event Action<string>? OnConfirm;

    void Confirm(CharacterInfo character)
    {
        CloseScreen();
        OnConfirm?.Invoke(character.Id);
    }
}

public sealed class ResetStoryConfirmPopup(CharacterInfo character)
    : CharacterConfirmPopupBase(character, Ui.PopupTitle("reset_story_title"), "reset_story_text", "reset_story_confirm");

public sealed class UnmatchConfirmPopup(CharacterInfo character)
    : CharacterConfirmPopupBase(character, Ui.PopupTitle().Showing(() => character.CharName), "unmatch_text", "unmatch_confirm");
