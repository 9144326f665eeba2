namespace Velvetine;

/// <summary>Tells that English has more people or more chapters, and leads to the language picker.</summary>
public sealed class LanguageChangeProposalPopup : PopupScreen
{
    public enum PopupType { Swipes, Story }

    public LanguageChangeProposalPopup(PopupType type)
    {
        var isStory = type == PopupType.Story;
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.Sign(isStory ? Icons.ChatsCircle : Icons.Cards),
                Ui.PopupTitle("language_switch_title"),
                Ui.PopupBody(isStory ? "language_switch_updates" : "language_switch_matches"),
                .. isStory ? new[] { DontShowAgainRow() } : [],
                Ui.Buttons([Ui.QuietButton("language_switch_no", CloseScreen), Ui.Button("language_switch_yes", Accept)]),
            ]),
        ];
    }

    protected override void OnStart() => Game.LanguageChangeProposalManager.SendWindowOpenedAnalytics();

    static Row DontShowAgainRow() => Ui.CenteredRow(Look.Gap, [
        Ui.Small("language_switch_never").Soft(),
        new Switch(isOn => Game.LanguageChangeProposalManager.DontShowAgain = isOn).Named("dont_show_again"),
    ]).Padded(new Insets(Top: Look.Gap));

    void Accept()
    {
        CloseScreen();
        Game.ScreenManager.CloseScreenIfExists<ChatScreen>();
        ProfileTab.Open()?.OpenLanguagesScreen();
    }
}
