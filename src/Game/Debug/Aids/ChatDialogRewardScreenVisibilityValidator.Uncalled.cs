namespace Velvetine;

/// <summary>Collects a chat's level rewards as soon as they are shown, for a story that is run through unattended.</summary>
public sealed class ChatDialogRewardScreenVisibilityValidator
{
    public void ValidateChatScreenAndDialogRewardScreenVisibility(ChatScreen currentChat, bool isDialogRewardScreenSetToHidden)
    {
        foreach (var progress in currentChat.GetAll<CharacterProgressChatView>())
        {
            progress.OnShowRewardScreen -= GetDialogScreenAndCollectDiamonds;
            if (isDialogRewardScreenSetToHidden)
                progress.OnShowRewardScreen += GetDialogScreenAndCollectDiamonds;
        }
        Log.Info($"{GetType().Name}\nDialogueRewardScreen will be {(isDialogRewardScreenSetToHidden ? "skipped" : "shown")}");
    }

    static void GetDialogScreenAndCollectDiamonds() => (Game.ScreenManager.GetTopScreen() as DialogRewardScreen)?.CollectReward();
}
