namespace Velvetine;

/// <summary>The theme that one chat shows: its saved one, or one that the player is trying on.</summary>
public sealed class ChatThemeLocalManager
{
    readonly ChatThemeManager _manager;
    readonly ChatThemeManagerData _data;
    readonly string _characterId;
    ChatThemeConfig _current;

    public ChatThemeLocalManager(ChatThemeManager manager, string characterId)
    {
        _manager = manager;
        _data = manager.Data;
        _characterId = characterId;
        _current = SavedTheme;
    }

    public event Action<ChatThemeConfig>? OnThemeChanged;

    public ChatThemeConfig GeneralTheme => _manager.Config.GeneralTheme;
    public IReadOnlyList<ChatThemeConfig> Themes => _manager.Config.Themes;
    public bool ThemeSelectorHasBeenViewed => _data.themeSelectorViewsCounter > 0;
    public bool TutorialHasBeenViewed => _data.tutorialViewsCounter > 0;

    // A choice that is no longer available stays stored, for the day that the subscription is renewed.
    ChatThemeConfig SavedTheme => CheckIfThemeIsAvailable(GetSavedThemeId()) ? GetThemeById(GetSavedThemeId()) : GeneralTheme;

    public ChatThemeConfig GetCurrentTheme() => _current;

    public void SetCurrentTheme(ChatThemeConfig theme)
    {
        if (theme == _current)
            return;

        _current = theme;
        OnThemeChanged.RaiseGuarded(theme);
    }

    public void SetSavedTheme() => SetCurrentTheme(SavedTheme);

    public string? GetSavedThemeId() => _data.themeIdByCharacterId.GetValueOrDefault(_characterId) ?? _data.defaultThemeId;

    public ChatThemeConfig GetThemeById(string? id) => Themes.FirstOrDefault(theme => theme.Id == id) ?? GeneralTheme;

    public bool CheckIfThemeIsAvailable(string? themeId) =>
        GetThemeById(themeId) == GeneralTheme || _data.purchasedThemes.Contains(themeId ?? "")
        || Game.BenefitsManager.HasPerk(VipPerk.Themes);

    public bool CheckIfCurrentThemeIsAvailable() => CheckIfThemeIsAvailable(_current.Id);

    public bool GetIsDefaultTheme() => _manager.GetIsDefaultTheme(_characterId);

    public bool CheckIfThemeChanged() => SavedTheme != _current;

    public bool CheckIfChanged(bool isDefault) => CheckIfThemeChanged() || isDefault != GetIsDefaultTheme();

    public void SelectCurrentTheme(bool isDefault) => _manager.SelectCurrentTheme(_characterId, _current, isDefault);

    public bool CheckIfHasNewTheme() => Themes.Any(theme => !_data.viewedThemes.Contains(theme.Id));

    public void MarkThemeSelectorAsViewed()
    {
        _data.themeSelectorViewsCounter++;
        _data.viewedThemes = [.. Themes.Select(theme => theme.Id)];
    }

    public void MarkTutorialAsViewed() => _data.tutorialViewsCounter++;
}
