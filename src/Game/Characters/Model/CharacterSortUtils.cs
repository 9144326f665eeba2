namespace Velvetine;

/// <summary>The orders in which characters are listed.</summary>
public static class CharacterSortUtils
{
    public static void SortByPriority(List<CharacterInfo> characters) => characters.Sort((a, b) => b.Priority.CompareTo(a.Priority));

    // PENDING(ChatsManager): public static void SortForChatsTab(List<CharacterInfo> characters)
}
