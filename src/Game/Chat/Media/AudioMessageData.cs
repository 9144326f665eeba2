namespace Velvetine;

/// <summary>An audio message of a chat and whether the player has bought it. Field names are keys in the save file.</summary>
public sealed class AudioMessageData
{
    public string id = "";
    public AudioMessageStatus status;
    public int viewed;

    /// <summary>The manifest says it too, but is read only when the player looks at the character.</summary>
    public bool isHot;
}

public enum AudioMessageStatus
{
    Unknown,
    NotBought,
    Bought,
}
