using Velvetine.Ink;

namespace Velvetine;

/// <summary>The variables through which chats and cutscenes learn the two names.</summary>
public static class ChatInkVariablesKeys
{
    public const string PlayerName = "player_name";
    public const string CharacterName = "character_name";
    public const string CharacterNameShort = "character_name_short";

    public static void SetNames(Story story, CharacterInfo character)
    {
        SetPlayerName(story, Game.Player.Name);
        story.SetVariable(CharacterName, character.CharName);
        story.SetVariable(CharacterNameShort, character.CharNameShort);
    }

    /// <summary>Lines are shown as rich text, and a player's name may hold any sign.</summary>
    public static void SetPlayerName(Story story, string? name)
    {
        if (!name.IsNullOrEmpty())
            story.SetVariable(PlayerName, Markup.Escape(name));
    }
}
