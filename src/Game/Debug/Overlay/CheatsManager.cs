namespace Velvetine;

/// <summary>The testers' overlay: a button at the edge of the screen, and the menu that it opens.</summary>
public sealed class CheatsManager : Node
{
    readonly PlateButton _cheatButton;
    readonly Cheats _cheatMenu;

    CheatsManager() => Children = [
        new ServerEnvironmentIndicator(),
        _cheatButton = Ui.IconButton(Icons.Sparkle, Open).OverPicture().AsIcon(72, Look.TagCorner).Pin(Align.Left, y: -320),
        _cheatMenu = new Cheats(Close).Hidden(),
        Stats.Pin(Align.Top),
    ];

    public static event Action<bool>? OnDebugVisibilityChanged;

    public static bool IsDebugVisible
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnDebugVisibilityChanged.RaiseGuarded(value);
        }
    } = true;

    public StatsController Stats { get; } = new();

    /// <summary>Lays the overlay over a tester's scene. A player's game gets none.</summary>
    public static CheatsManager? Init(Node scene) => Game.Platform.Debug.HasCheats ? scene.Add(new CheatsManager()) : null;

    void Open() => ShowMenu(true);

    void Close() => ShowMenu(false);

    void ShowMenu(bool isShown)
    {
        _cheatMenu.IsActive = isShown;
        _cheatButton.IsActive = !isShown;
    }
}
