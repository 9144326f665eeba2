namespace Velvetine;

/// <summary>A backdrop of the loading screen, and the colour of the words on it.</summary>
/// <param name="backgrounPath">A file among the shipped art; the settings spell it this way.</param>
public sealed record InitialScreenStyle(string? backgrounPath, string color, Vector2 pivot);

public sealed record StylizedInitialScreenStyle(string contentStyleId, List<InitialScreenStyle> backgroundStyles);

/// <summary>The backdrops for any content, and those that belong to one content style.</summary>
public sealed record InitialScreenStyles(
    List<InitialScreenStyle> styleSettings, List<StylizedInitialScreenStyle> stylizedContentStyleSettings)
{
    public InitialScreenStyle? Pick(string? contentStyleId) => stylizedContentStyleSettings
        .Where(entry => entry.contentStyleId == contentStyleId)
        .Select(entry => entry.backgroundStyles)
        .Append(styleSettings)
        .Select(styles => styles.GetRandomElement())
        .FirstOrDefault(style => style?.backgrounPath != null);
}

/// <summary>The loading screen. When its bar is full, a player with a profile goes home and anybody else makes one.</summary>
public sealed class InitialScreen : BaseScreen
{
    readonly Image _background = Ui.Photo();
    readonly TipsController _tip = new();
    readonly ProgressLoaderHandler _progress = new();

    public InitialScreen()
    {
        Children = [
            _background,
            Ui.Column(56, [_tip.Sized(height: 150), _progress]).DockBottom(140, 96),
            Ui.Tiny().Showing(ApplicationVersion.Label).Colored(Look.Thread).Pin(Align.Bottom, 0, Look.Margin),
        ];
        _progress.OnCompleted += ShowNextScreen;
    }

    protected override bool SlidesIn => false;

    public static void ShowNextScreen()
    {
        if (Game.Player is { Name.Length: > 0, OnboardingCompleted: true })
        {
            Game.ScreenManager.CreateScreenAndDestroyOthers<MainScreenVN>();
            return;
        }
        Game.Player.StartTutorial();
        Game.ScreenManager.CreateScreenAndDestroyOthers<StartGameScreenVN>();
    }

    protected override void OnCreate()
    {
        var styles = Resources.Load<InitialScreenStyles>("Settings/InitialScreenStyles");
        if (styles.Pick(ContentStyleController.AppliedStyleIdStatic) is not { backgrounPath: { } path } style)
            return;
        _background.Sprite = Art.Named(path);
        _background.Focus = style.pivot;
        _tip.Colored(Color.Hex(style.color).WithAlpha(_tip.Color.A));
    }
}
