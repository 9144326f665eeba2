namespace Velvetine;

/// <summary>Puts an open chat's last message and story state into the saved records, and asks for their upload.</summary>
public sealed class ChatSaveManager(CharacterInfo character, IChatStoryController controller)
{
    /// <summary>For the list of chats; null while nothing new was said.</summary>
    public string? LastMessageText { get; set; }

    /// <summary>Kept in the saved record, so that any save knows whether the message has given its points.</summary>
    public bool IsLastMessageRead
    {
        get => Game.ChatsManager.IsLastMessageRead(character);
        set => Game.ChatsManager.SetNewLastMessage(character, LastMessageText, value);
    }

    /// <summary>Off while a cutscene plays, whose position in the story must not be saved.</summary>
    public bool IsAutoSaveEnabled { get; set; } = true;

    public void SaveData(bool synchronizeImmediately)
    {
        Game.ChatsManager.SetNewLastMessage(character, LastMessageText, IsLastMessageRead);
        if (IsAutoSaveEnabled)
            Game.ChatHistories.For(character).SaveInkState(controller.Story.SaveState(), synchronizeImmediately);
    }

    public void SaveDataAndSynchronize() => SaveData(synchronizeImmediately: true);
}
