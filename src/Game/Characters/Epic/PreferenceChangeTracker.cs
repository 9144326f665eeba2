namespace Velvetine;

/// <summary>One signal for all that can change which characters suit the player and are still to be had.</summary>
public static class PreferenceChangeTracker
{
    /// <summary>For managers only: it listens for as long as the game runs.</summary>
    public static void Subscribe(Action changed)
    {
        Game.Player.OnPreferredGenderChanged += _ => changed();
        Game.Player.OnLgbtStatusChanged += changed;
        Game.GameBalance.Characters.OnCharactersListChanged += changed;
        Game.SwipesManager.OnAnyCharacterMatched += _ => changed();
        Game.ChatsManager.OnChatStarted += changed;
    }
}
