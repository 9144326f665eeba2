namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class PlayerConfigReader
{
    public bool IsPremiumAvatar(string? avatarId) => GetAvatarDataByAvatarId(avatarId) is { IsPremium: true };
}
