namespace Velvetine;

/// <summary>A feature's card, which the deck holds like a character. It ships with the game, so it is always loaded.</summary>
public sealed class SwipeableMechanicObject(MechanicInfo info) : ISwipeableObject
{
    public event Action? OnUpdated { add { } remove { } }
    public event Action? OnIconsUpdated { add { } remove { } }
    public event Action? OnError { add { } remove { } }

    public MechanicInfo Info => info;
    public string Id => info.id;
    public string CharName => info.analyticsId;
    public string DescShort => "";
    public string DescLong => "";
    public string GroupId => "";
    public bool IsPlayable => false;
    public bool IsLoaded => true;
    public CharacterType CharacterType => CharacterType.NotCharacter;
    public Sprite? Icon => info.swipeBackIcon is { } path ? Art.Named(path) : null;
    public Sprite? Avatar => Icon;

    public Task<bool> Load(object usageLink, bool withAvatar = true) => Task.FromResult(true);

    public void Unload(object usageLink) { }
}
