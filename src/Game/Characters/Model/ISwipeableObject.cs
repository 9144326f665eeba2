namespace Velvetine;

/// <summary>Anything that can be a card of the deck.</summary>
public interface ISwipeableObject
{
    event Action? OnUpdated;
    event Action? OnIconsUpdated;
    event Action? OnError;

    string Id { get; }
    string CharName { get; }
    string DescShort { get; }
    string DescLong { get; }

    /// <summary>Empty for a card without a story.</summary>
    string GroupId { get; }

    bool IsPlayable { get; }
    bool IsLoaded { get; }
    CharacterType CharacterType { get; }

    /// <summary>The small square picture; null until loaded.</summary>
    Sprite? Icon { get; }

    /// <summary>The card's large picture; null until loaded.</summary>
    Sprite? Avatar { get; }

    /// <summary>Loads texts and pictures and keeps them until the same link is given to <see cref="Unload"/>.</summary>
    Task<bool> Load(object usageLink, bool withAvatar = true);

    void Unload(object usageLink);
}

/// <summary>Questions that can be asked of any card.</summary>
public static class ISwipeableObjectExtension
{
    extension(ISwipeableObject? card)
    {
        public bool IsNotCharacter => card is not CharacterInfo && card?.CharacterType == CharacterType.NotCharacter;
        public bool IsCommon => card is CharacterInfo { IsCommon: true };
        public bool IsHot => card is CharacterInfo { IsHot: true };
        public bool IsPremium => card is CharacterInfo { IsPremium: true };
        public bool IsEpic => card is CharacterInfo { IsEpic: true };
        public bool IsUltimate => card is CharacterInfo { IsUltimate: true };
    }
}
