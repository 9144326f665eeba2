namespace Velvetine;

/// <summary>The tray after the last line: start over, or on to somebody else.</summary>
public sealed class StoryCompletedWidget : TrayPanel
{
    public StoryCompletedWidget(ChatScreen chat) : base(chat.CharacterInfo, Icons.Heart, "story_end_title", "story_end_body")
    {
        Add(Ui.Row(Look.Gap, [
            Ui.QuietButton("story_end_restart", AskToRestart).Grow(),
            Game.ChatsManager.GetOnlineOrInactiveCharacters().Count > 0 || !Game.SwipesManager.IsAnybodyLeftToMeet()
                ? Ui.Button("story_end_to_chats", () => LeaveFor(Game.MainNavigationBar.ToChats)).Grow()
                : Ui.Button("story_end_to_swipes", () => LeaveFor(Game.MainNavigationBar.ToSwipes)).Grow(),
        ]));

        void AskToRestart() =>
            Game.ScreenManager.Show(new ResetStoryConfirmPopup(chat.CharacterInfo))
                .OnConfirm += Game.ChatsManager.ResetChatHistory;

        static void LeaveFor(Action tab)
        {
            Game.ScreenManager.CloseScreensExceptMain();
            tab();
        }
    }
}
