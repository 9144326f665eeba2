namespace Velvetine;

/// <summary>The order in which special characters are offered, highest priority first.</summary>
public sealed class CharacterPriorities
{
    public List<string> premiumCharacterPriorities = [];

    /// <summary>Ranks the ultimate characters too.</summary>
    public List<string> epicCharacterPriorities = [];
}
