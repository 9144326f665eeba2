namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class CharacterInfo
{
    /// <summary>The running live event that lists this character; empty if there is none.</summary>
    public string EventName => Game.EventManager.IsActualEventCharacter(Id, out var name) ? name : "";
}
