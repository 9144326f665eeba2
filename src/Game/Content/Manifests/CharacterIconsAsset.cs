namespace Velvetine;

/// <summary>Names the two pictures in a character's icons bundle.</summary>
public sealed class CharacterIconsAsset
{
    public string icon = "";
    public string avatar = "";
    public Vector2 customAvatarPivot = CharacterInfo.DefaultAvatarPivot;
}
