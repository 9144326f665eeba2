namespace Velvetine;

/// <summary>Dresses its node in the theme of the story screen round it, whenever it appears or the theme changes.</summary>
public sealed class ChatThemeApplier(Action<ChatThemeConfig> apply) : Component
{
    ChatThemeLocalManager? _theme;

    /// <summary>For a node whose dress also depends on what it shows.</summary>
    public void UpdateTheme()
    {
        if (_theme is not null)
            apply(_theme.GetCurrentTheme());
    }

    protected override void OnEnable()
    {
        _theme = Node.GetInParents<StoryScreen>()?.Theme;
        _theme?.OnThemeChanged += apply;
        UpdateTheme();
    }

    protected override void OnDisable() => _theme?.OnThemeChanged -= apply;
}

/// <summary>Lets a node follow the chat's theme, in the expression that builds it.</summary>
public static class Theming
{
    public static T Themed<T>(this T node, Action<T, ChatThemeConfig> apply) where T : Node =>
        node.With(new ChatThemeApplier(theme => apply(node, theme)));

    public static T Themed<T>(this T plate, Func<ChatThemeConfig, Color> fill) where T : Plate =>
        plate.Themed((_, theme) => plate.Tone = plate.Tone with { Fill = fill(theme) });
}
