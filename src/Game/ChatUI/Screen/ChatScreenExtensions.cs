using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

public static class ChatScreenExtensions
{
    public static bool TryFindChatScreen(
        this ScreenManager screens, string characterId, [NotNullWhen(true)] out ChatScreen? screen)
    {
        screen = screens.FindScreen<ChatScreen>(chat => chat.CharacterInfo.Id == characterId);
        return screen != null;
    }
}
