namespace Velvetine;

/// <summary>An audio message of a chat and whether the player has bought it. Field names are keys in the save file.</summary>
public sealed class AudioMessageData
{
    public string id = "";
    public AudioMessageStatus status;
    public int viewed;
}

public enum AudioMessageStatus
{
    Unknown,
    NotBought,
    Bought,
}
