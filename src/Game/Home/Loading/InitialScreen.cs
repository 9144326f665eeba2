namespace Velvetine;

/// <summary>The loading screen. When its bar is full, a player with a profile goes home and anybody else makes one.</summary>
public sealed class InitialScreen : BaseScreen
{
    /// <summary>The top card, and the one that its first drag uncovers.</summary>
    const int CardsInSight = 2;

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
        _progress.OnLastSecond += LoadTopCards;
        _progress.OnCompleted += ShowNextScreen;
    }

    // It takes all popups with it.
    public override Moment Moment => Moment.Busy;

    protected override bool SlidesIn => false;

    static bool HasProfile => Game.Player is { Name.Length: > 0, OnboardingCompleted: true };

    public static void ShowNextScreen()
    {
        if (HasProfile)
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

    /// <summary>Pictures outlast their user for a while, which is long enough for the deck to take these over.</summary>
    void LoadTopCards()
    {
        if (!HasProfile)
            return;

        foreach (var card in Game.SwipesManager.GetCharsInQueue().Take(CardsInSight))
        {
            card.Load(this).Forget();
            Destroyed += () => card.Unload(this);
        }
    }
}
