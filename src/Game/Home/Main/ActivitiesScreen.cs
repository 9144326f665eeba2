namespace Velvetine;

/// <summary>The home of games, quests and achievements. Above the navigation bar it needs no way back of its own.</summary>
public sealed class ActivitiesScreen : BaseScreen
{
    const string LogChannel = nameof(ActivitiesScreen);

    readonly TabBarController _toggles = new([]);
    readonly Node _pages = Ui.Stack([Ui.ListFade()]);
    readonly TabToggle? _miniGames;
    readonly TabToggle _quests, _achievements;
    readonly Node _back;

    public ActivitiesScreen()
    {
        var header = Ui.Header("nav_activities", CloseScreen);
        _back = header.Children[0];
        Children = [header, _pages, _toggles.DockTop(Look.TabsTop, Look.Margin)];

        if (Game.MiniGamesManager.IsMiniGamesAvailable)
            _miniGames = AddTab("activities_tab_mini_games", new MiniGamesTab());
        _quests = AddTab("activities_tab_quests", new DailyQuestsTab());
        _achievements = AddTab("activities_tab_achievements", new AchievementsTab());
        _toggles.TabInstances[0].SetWithoutNotify(true);
        this.ShowCounters(CurrencyType.Gems);
    }

    static MainNavigationBar Bar => Game.MainNavigationBar;

    BaseTab? SelectedTab => _toggles.TabInstances.FirstOrDefault(toggle => toggle.IsOn)?.Target as BaseTab;

    /// <summary>The hub that the player is in, or else a new one.</summary>
    public static ActivitiesScreen FindOrOpen() =>
        Game.ScreenManager.Uncover<ActivitiesScreen>() ?? Game.ScreenManager.Show(new ActivitiesScreen());

    public void OpenMiniGames()
    {
        if (_miniGames is null)
            Tessel.LogError("Mini games is unavailable! Can't open mini games.", LogChannel);
        else
            _miniGames.IsOn = true;
    }

    public void OpenQuests() => _quests.IsOn = true;

    public void OpenAchievements() => _achievements.IsOn = true;

    public override void CloseScreen()
    {
        if (IsDestroyed) // the bar and the hub both close it
            return;

        var wasAtTheGames = _miniGames is { IsOn: true };
        base.CloseScreen();
        if (wasAtTheGames)
            Game.TicketsForAdManager.TryShowPopup(Id);
    }

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();
        FocusOn(SelectedTab);
    }

    public override void OnScreenFocusLeave() => FocusOn(null);

    protected override void OnEnable()
    {
        Bar.OnActiveChanged += MakeRoomForBar;
        Bar.OnStateChanged += CloseForOtherTab;
        MakeRoomForBar(Bar.IsShown);
    }

    protected override void OnDisable()
    {
        Bar.OnActiveChanged -= MakeRoomForBar;
        Bar.OnStateChanged -= CloseForOtherTab;
    }

    protected override void OnUpdate()
    {
        ShowCount(_quests, Game.QuestsManager.CountCompletedNotClaimedQuests());
        ShowCount(_achievements, Game.AchievementsManager.GetCompletedNotClaimedAchievementsCount());
    }

    static void ShowCount(TabToggle toggle, int count)
    {
        if (toggle.Badge.Count != count)
            toggle.Badge.Count = count;
    }

    TabToggle AddTab(string key, BaseTab page)
    {
        var toggle = _toggles.CreateItem(Ui.Tab(key, () => Enter(page)));
        toggle.Target = _pages.Insert(0, page);
        return toggle;
    }

    void Enter(BaseTab page)
    {
        page.SlideIn();
        FocusOn(page);
    }

    void FocusOn(BaseTab? focused)
    {
        foreach (var page in _pages.Children.OfType<BaseTab>())
            page.SetFocus(page == focused);
    }

    void CloseForOtherTab(NavigationState state)
    {
        if (state != NavigationState.Activities)
            CloseScreen();
    }

    void MakeRoomForBar(bool isBarShown)
    {
        _back.IsActive = !isBarShown;
        _pages.Fill(new Insets(Top: Look.ContentTop - 6, Bottom: isBarShown ? Look.NavigationHeight : 0));
    }
}
