namespace Velvetine;

/// <summary>The list of cheat menus, and the one that is open. The game's counters and toasts stay in view above it.</summary>
public sealed class Cheats : Shape
{
    const float RoomAbove = 300, HeaderHeight = 190;

    static readonly Menu[] Menus = [
        new("Currency", () => OnceStarted(() => new AddCurrencyCheat())),
        new("Characters", () => OnceStarted(() => new CharactersDebug())),
        new("Cards of mechanics", () => OnceStarted(() => new SwipeableCardMechanicsCheat())),
        new("Reminders", () => OnceStarted(() => new ReminderCheats())),
        new("Offers", () => OnceStarted(() => new OffersCheatMenu())),
        new("Time", () => OnceStarted(() => new TimeCheatMenu())),
        new("Info", () => OnceStarted(() => new DebugInfo())),
        new("Pictures in use", () => OnceStarted(() => new CharacterInfoRequestStatusCheat())),
        new("Version and log", () => new VersionCheats()),
        new("App icon", () => new AppIconChangerCheat()),
    ];

    readonly PlateButton _back;
    readonly Text _title;
    readonly Node _page;

    public Cheats(Action close) : base(Look.Night)
    {
        this.Fill(new Insets(Top: RoomAbove));
        Children = [
            Ui.Row(Look.Gap, [_back = Ui.Back(ShowList), _title = Ui.Heading().Grow(), Ui.Close(close)])
                .DockTop(Look.Margin, Look.Margin),
            _page = new Node().Fill(new Insets(Top: HeaderHeight)),
        ];
    }

    public static bool IsGameSessionStarted => Game.GameStateHandler.HasSessionStarted;

    protected override void OnEnable() => ShowList();

    static Redrawn<bool> OnceStarted(Func<Node> create) =>
        new(() => IsGameSessionStarted, isStarted => isStarted ? create() : CheatUi.Words("Game has not been initialized yet"));

    void ShowList()
    {
        var stats = CheatUi.Button("Frame rate and memory", Game.CheatsManager!.Stats.ToggleActive);
        var idle = IdleCheats.All.Select(menu => new Menu(menu.Title, menu.CreatePage));
        Show("Cheats", Ui.Column(Look.Gap, [
            Ui.Grid(2, [.. Menus.Select(ButtonFor), stats]),
            CheatUi.Words("Not connected").Soft(),
            Ui.Grid(2, [.. idle.Select(ButtonFor)]),
        ]));
        _back.IsActive = false;
    }

    PlateButton ButtonFor(Menu menu) => CheatUi.Button(menu.Title, () => Show(menu.Title, menu.CreatePage()));

    void Show(string title, Node page)
    {
        _back.IsActive = true;
        _title.Value = title;
        _page.Children = [Ui.Scroll(0, [page])];
    }

    sealed record Menu(string Title, Func<Node> CreatePage);
}
