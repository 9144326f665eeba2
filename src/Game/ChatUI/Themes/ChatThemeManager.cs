namespace Velvetine;

/// <summary>The player's themes. Class and field names are keys in the save file.</summary>
public sealed class ChatThemeManagerData
{
    public string? defaultThemeId;
    public Dictionary<string, string> themeIdByCharacterId = [];
    public HashSet<string> purchasedThemes = [];
    public HashSet<string> viewedThemes = [];
    public int themeSelectorViewsCounter;
    public int tutorialViewsCounter;
}

/// <summary>Sells themes, remembers which chat wears which, and lends each chat's theme to the screens that show it.</summary>
public sealed class ChatThemeManager
{
    readonly Dictionary<string, (ChatThemeLocalManager Theme, int Holders)> _held = [];
    readonly Storage _storage;
    readonly ChatThemesRemoteConfig _remote;

    public ChatThemeManager(Storage storage, GameBalance balance)
    {
        _storage = storage;
        _remote = balance.ChatThemesRemoteConfig;
        Data = storage.GetOrNew<ChatThemeManagerData>();
        Config = Resources.Load<ChatThemesConfig>("ChatThemes/ThemesConfigVN");
        Config.Themes = [.. Config.Themes.OrderBy(theme => _remote.PlaceOf(theme.Id))];
    }

    public event Action<ChatThemeConfig>? OnDefaultThemeChanged;
    public event Action<string>? OnThemePurchased;

    public ChatThemeManagerData Data { get; }
    public ChatThemesConfig Config { get; }

    /// <summary>All holders share one, and with it a theme that is only being tried on.</summary>
    public ChatThemeLocalManager Acquire(string characterId)
    {
        var (theme, holders) = _held.TryGetValue(characterId, out var held) ? held : (new(this, characterId), 0);
        _held[characterId] = (theme, holders + 1);
        return theme;
    }

    public void Release(string characterId)
    {
        if (_held.Remove(characterId, out var held) && held.Holders > 1)
            _held[characterId] = (held.Theme, held.Holders - 1);
    }

    public int GetPriceForTheme(ChatThemeConfig theme) => _remote.GetPrice(theme.Id);

    public bool GetIsDefaultTheme(string characterId) => !Data.themeIdByCharacterId.ContainsKey(characterId);

    public void SelectCurrentTheme(string characterId, ChatThemeConfig theme, bool isDefault)
    {
        if (!isDefault)
        {
            Data.themeIdByCharacterId[characterId] = theme.Id;
            return;
        }

        Data.defaultThemeId = theme.Id;
        Data.themeIdByCharacterId.Remove(characterId);
        OnDefaultThemeChanged.RaiseGuarded(theme);
    }

    /// <summary>Buys the theme that the chat is trying on. The player has yet to select it.</summary>
    public void PurchaseCurrentTheme(StoryScreen chat)
    {
        var theme = chat.Theme.GetCurrentTheme();
        var source = PurchaseSourceInfo.For("chat_theme_selector", chat.CharacterInfo);
        source.Type = "chat_theme_unlock";
        using var hold = _storage.HoldSaves();
        if (chat.Theme.CheckIfCurrentThemeIsAvailable() || !Game.Player.TryPurchaseWithGems(
            GetPriceForTheme(theme), GemsSpentReason.ChatThemePurchase, source, chat, [(ParameterNames.ChatThemeId, theme.Id)]))
            return;

        Data.purchasedThemes.Add(theme.Id);
        OnThemePurchased.RaiseGuarded(theme.Id);
    }
}
