namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public readonly partial struct MessageMetadata
{
    public bool HasDynamicStatus => ContainsTag(PlayerEmoji) || ContainsTag(CharEmoji);
}
