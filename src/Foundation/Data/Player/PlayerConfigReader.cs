namespace Velvetine;

/// <summary>The avatars and interests that a player can choose from.</summary>
public sealed partial class PlayerConfigReader
{
    const string PlayerConfigLocalPath = "Settings/PlayerConfigVN";

    readonly PlayerConfig _config = Resources.Load<PlayerConfig>(PlayerConfigLocalPath);

    /// <summary>The ids of the interests, which are also the keys of their texts.</summary>
    public string[] GetPlayerInterests() => [.. _config.PlayerInterestsDatas.Select(interest => interest.InterestID)];

    /// <summary>The emoji's name, as a sprite tag takes it.</summary>
    public string GetEmojiByInterestID(string interest) =>
        _config.PlayerInterestsDatas.Find(data => data.InterestID == interest)?.Emoji
        ?? throw new KeyNotFoundException($"{PlayerConfigLocalPath} lists no interest '{interest}'");

    public PlayerAvatarData? GetAvatarDataByAvatarId(string? avatarId) =>
        _config.PlayerAvatarData.Find(avatar => avatar.AvatarId == avatarId);

    public List<PlayerAvatarData> GetFreeAvatarDataList() => _config.PlayerAvatarData.FindAll(avatar => !avatar.IsPremium);

    public List<PlayerAvatarData> GetPremiumAvatarDataList() => _config.PlayerAvatarData.FindAll(avatar => avatar.IsPremium);
}

public sealed record PlayerConfig(List<PlayerInterestsData> PlayerInterestsDatas, List<PlayerAvatarData> PlayerAvatarData);

public sealed record PlayerInterestsData(string InterestID, string Emoji);

public enum SexTag { None, Male, Female }

/// <param name="Picture">A path among the shipped files.</param>
public sealed record PlayerAvatarData(string AvatarId, SexTag SexTag, bool IsPremium, string Picture)
{
    public Sprite Sprite => Sprite.FromFile(Resources.PathOf(Picture));
}
