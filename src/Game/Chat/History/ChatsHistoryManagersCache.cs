namespace Velvetine;

/// <summary>Keeps one history manager for each character, so that the screen, the chats and the loaders share it.</summary>
public sealed class ChatsHistoryManagersCache(Storage storage, ChatSettings settings)
{
    readonly Dictionary<string, ChatHistoryManager> _managers = [];

    public ChatHistoryManager For(CharacterInfo character)
    {
        if (!_managers.TryGetValue(character.Id, out var manager))
            _managers[character.Id] = manager = new ChatHistoryManager(character.Id, storage, settings);
        return manager;
    }

    /// <summary>The saved item stays, without chapters.</summary>
    public void RemoveChatHistory(CharacterInfo character)
    {
        For(character).Data.DeleteSaves();
        _managers.Remove(character.Id);
    }
}
