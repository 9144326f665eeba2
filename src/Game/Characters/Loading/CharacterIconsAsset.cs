namespace Velvetine;

/// <summary>Names the two pictures in a character's icons bundle.</summary>
public sealed class CharacterIconsAsset
{
    public static readonly Vector2 DefaultAvatarPivot = new(0.5f, 0.5f);

    public string icon = "";
    public string avatar = "";
    public Vector2 customAvatarPivot = DefaultAvatarPivot;
}
