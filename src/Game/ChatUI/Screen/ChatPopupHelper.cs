namespace Velvetine;

/// <summary>The chat's own messages to the player.</summary>
public static class ChatPopupHelper
{
    public static void ShowErrorPopup() =>
        UniversalPopUpView.ShowWarning(UniversalPopUpView.ChatErrorPopup, "error_desc".Localize(), "error_title");

    public static UniversalPopUpView ShowChapterResetPopup(CharacterInfo character)
    {
        var popup = UniversalPopUpView.Create(UniversalPopUpView.ChapterResetPopup);
        popup.ShowImageMessagePopup(null, "chat_update_reset".Localize(), ButtonType.YesLong,
            "minigames_gotit".Localize(), headerText: character.CharName, enableCloseButton: true);
        popup.SetupLoadableIcon(character);
        return popup;
    }

    public static void ProposeEnglishIfStoryGoesOn(CharacterInfo character)
    {
        if (Game.LanguageChangeProposalManager.IsPossibleToShowOnCurrentLanguage
            && Game.ChatsManager.ChatContinuationController.IsNextStoryChapterAvailableInEnglish(character))
            Game.ScreenManager.Show(new LanguageChangeProposalPopup(LanguageChangeProposalPopup.PopupType.Story));
    }
}
