namespace Velvetine;

/// <summary>The order in which the chats are listed.</summary>
public static class CharacterSortUtils
{
    public static void SortForChatsTab(List<CharacterInfo> characters)
    {
        var chats = Game.ChatsManager;
        var lastOpened = chats.GetAllChats().MaxBy(chats.GetLastOpenedDate);
        var sorted = characters
            .OrderBy(character => Rank(chats.GetStoryState(character)))
            .ThenBy(character => chats.IsPinned(character) ? chats.GetPinTimeStamp(character) : DateTime.MaxValue)
            .ThenByDescending(character => character.Id == lastOpened?.Id)
            .ThenByDescending(chats.IsBlowKissState)
            .ThenBy(chats.IsLastMessageRead)
            .ThenByDescending(chats.IsNextSessionPaid)
            .ThenByDescending(chats.GetLastOpenedDate)
            .ToList();
        characters.Clear();
        characters.AddRange(sorted);
    }

    static int Rank(StoryState state) => state switch
    {
        StoryState.Unknown => 0,
        StoryState.Completed => 2,
        _ => 1,
    };
}
