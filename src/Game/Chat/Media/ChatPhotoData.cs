using Newtonsoft.Json;

namespace Velvetine;

/// <summary>A photo of a chat and whether the player has opened it. Field names are keys in the save file.</summary>
public sealed class ChatPhotoData
{
    public string name = "";
    public ChatPhotoStatus status;
    public int viewed;

    /// <summary>The manifest says it too, but is read only when the player looks at the character.</summary>
    public bool isHot;

    [JsonIgnore]
    public bool IsOpened => status is ChatPhotoStatus.OpenedPaid or ChatPhotoStatus.OpenedFree;

    [JsonIgnore]
    public bool IsBlurred => status is ChatPhotoStatus.BlurredPaid or ChatPhotoStatus.BlurredFree;

    [JsonIgnore]
    public bool IsBlurredFree => status is ChatPhotoStatus.BlurredFree;
}

public enum ChatPhotoStatus
{
    Unknown,
    BlurredPaid,
    OpenedPaid,
    BlurredFree,
    OpenedFree,
}
