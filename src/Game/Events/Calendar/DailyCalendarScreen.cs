namespace Velvetine;

/// <summary>The month as a wall calendar: the pass's banner on top, and under it a leaf for each day.</summary>
public sealed class DailyCalendarScreen : BaseScreen
{
    const float BannerTop = 176, BannerHeight = 500, PadTop = 688, MonthHeight = 148;
    const float WeekGap = 48, OpeningSeconds = 0.5f, TransitionSeconds = 0.2f;

    readonly DailyCalendarManager _calendar = Game.DailyCalendarManager;
    readonly Column _weeks = Ui.Column(WeekGap, []).Padded((Look.Margin, 32, Look.Margin, 64));
    readonly Text _month = Ui.Title().OneLine().Centered();
    readonly DailyCalendarBanner _banner;
    readonly ScrollView _scroll;
    readonly Node _header, _pad;
    readonly UITransitionCircle _opening;
    DateTime _currentDate;
    float _animationProgress;

    public DailyCalendarScreen() => Children = [
        _header = Ui.Header("calendar_title", CloseScreen),
        _banner = new DailyCalendarBanner(GoToPass).DockTop(BannerTop, Look.Margin).Sized(height: BannerHeight),
        _pad = Ui.Stack([
            _scroll = new ScrollView(_weeks).Fill(new Insets(Top: PadTop + MonthHeight)),
            Ui.Plate(Tone.Paper, _month, (Look.Margin, 16, Look.Margin, 0)).DockTop(PadTop, Look.Margin)
                .Sized(height: MonthHeight).With(plate => plate.Corners = DailyCalendarLeaf.Shape),
            Binding().Pin(Align.Top, 0, PadTop - 41),
            Ui.ListFade(),
        ]),
        _opening = new UITransitionCircle().Holding(new Shape(Look.Night) { CatchesTouches = false }),
    ];

    protected override bool SlidesIn => false;

    IEnumerable<DailyCalendarWeekPanel> Weeks => _weeks.Children.OfType<DailyCalendarWeekPanel>();

    public override void WakeUp()
    {
        base.WakeUp();
        if (_animationProgress > 0)
            AnimateTo(0).OnComplete(() => Interactable = true);
    }

    protected override void OnStart() => _opening.FadeOut(OpeningSeconds, () => _opening.IsActive = false);

    protected override void OnEnable()
    {
        _calendar.OnDayStateChanged += RefreshDay;
        Game.BenefitsManager.OnBenefitsChanged += Refresh;
        _calendar.NoteVisit();
        Refresh();
    }

    protected override void OnDisable()
    {
        _calendar.OnDayStateChanged -= RefreshDay;
        Game.BenefitsManager.OnBenefitsChanged -= Refresh;
    }

    protected override void OnUpdate()
    {
        if (_calendar.Today != _currentDate)
            Refresh();
    }

    static Row Binding() => Ui.Row(35.5f, [
        .. Enumerable.Range(0, 17).Select(_ => Ui.Stack([
            new Shape(Look.Night, Corners.Full).Square(22).Pin(Align.Top),
            new Shape(Look.Night, Corners.Full).Square(22).Pin(Align.Bottom),
            new Shape(Look.Faint, Corners.Full).Sized(11, 61).Pin(Align.Center),
        ]).Sized(22, 72)),
    ]);

    void RefreshDay(DateTime day) => Weeks.FirstOrDefault(week => week.Holds(day))?.UpdateState();

    void Refresh()
    {
        var isNewMonth = CalendarDays.GetMonthId(_calendar.Today) != CalendarDays.GetMonthId(_currentDate);
        _currentDate = _calendar.Today;
        _banner.UpdateState();
        if (isNewMonth)
            BuildMonth();
        foreach (var week in Weeks)
            week.UpdateState();
        if (isNewMonth)
            ScrollToThisWeek();
    }

    void BuildMonth()
    {
        var culture = Game.LocalizationManager.CurrentCulture;
        var name = culture.DateTimeFormat.GetMonthName(_currentDate.Month);

        // Greek capitals would keep their accents, which is wrong.
        _month.Value = $"{(culture.TwoLetterISOLanguageName == "el" ? name : name.ToUpper(culture))} {_currentDate.Year}";
        var weeks = CalendarDays.Interval(CalendarDays.GetDisplayDays(_currentDate)).Chunk(DailyCalendarConfig.DaysInWeek);
        _weeks.Children = [.. weeks.Select((days, index) => new DailyCalendarWeekPanel(days, number: index + 1))];
    }

    void ScrollToThisWeek()
    {
        ForceLayout();
        _scroll.ScrollTo(Weeks.TakeWhile(week => !week.Holds(_currentDate)).Sum(week => week.Height + WeekGap));
    }

    void GoToPass()
    {
        Interactable = false;
        AnimateTo(1).OnComplete(() => Game.ScreenManager.CreateScreen<DailyCalendarMonthlyPassScreen>());
    }

    Tween AnimateTo(float progress) => this.Animate(
        () => _animationProgress, progress, TransitionSeconds * Math.Abs(progress - _animationProgress), SetAnimationProgress);

    /// <summary>At 1 the pad has slid off the screen, and the banner's picture has taken the whole banner.</summary>
    void SetAnimationProgress(float progress)
    {
        _animationProgress = progress;
        _header.Alpha = 1 - progress;
        _pad.Y = -(Height - BannerTop - BannerHeight / 2) * progress;
        _banner.Unveil(progress);
    }
}
