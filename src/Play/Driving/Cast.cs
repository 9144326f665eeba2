namespace Velvetine.Play;

/// <summary>The characters of the running game, for tests and samples that know whom they want.</summary>
public static class Cast
{
    public static CharacterInfo Character(string id) =>
        Game.GameBalance.Characters.GetCharInfoById(id) ?? throw new PlayException($"Nobody is called {id}");

    /// <summary>Begins their chat and pauses it, as the end of a session would.</summary>
    public static void SendAway(string id, DateTime until, ChatState state = ChatState.Inactive)
    {
        Game.ChatsManager.InitChat(id);
        Game.ChatsManager.SetNewChatStatus(Character(id), state);
        Game.ChatsManager.SetWait(Character(id), until);
    }
}
