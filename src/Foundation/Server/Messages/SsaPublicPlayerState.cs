namespace Velvetine;

/// <summary>The player's state, or a part of it: each save item's key with its compact JSON text.</summary>
public sealed class SsaPublicPlayerState : Dictionary<string, string>
{
    public SsaPublicPlayerState()
    {
    }

    public SsaPublicPlayerState(IEnumerable<KeyValuePair<string, string>> items) : base(items)
    {
    }
}

/// <summary>The entries of a state that are not save items.</summary>
public static class StateKeys
{
    public const string Version = "__version";
    public const string LastSaved = "last_saved";
    public const string UserId = "userId";

    public static bool IsMetadataKey(string key) => key is Version or LastSaved or UserId;
}
