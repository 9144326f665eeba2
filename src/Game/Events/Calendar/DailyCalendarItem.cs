namespace Velvetine;

/// <summary>The store's tile of the calendar. Its stub leads to the pass.</summary>
public sealed class DailyCalendarItem : StoreItem
{
    readonly DailyCalendarManager _calendar = Game.DailyCalendarManager;
    readonly Tag _waiting = Ui.Tag("calendar_tile_waiting", Tone.Cherry);
    bool? _hasPass;

    public DailyCalendarItem() : base(StoreItemBackroundSize.Big)
    {
        Picture.Holding(new Scenery(DailyCalendarMonthlyPassScreen.Casting, Look.TabCorner));
        Title.Localize("calendar_title");
        ShowRibbon(_waiting);
    }

    protected override void Activate() => Game.ScreenManager.CreateScreen<DailyCalendarScreen>();

    protected override void OnEnable() => Refresh();

    protected override void OnUpdate() => Refresh();

    static void OpenPass() => Game.ScreenManager.CreateScreen<DailyCalendarMonthlyPassScreen>();

    void Refresh()
    {
        _waiting.IsActive = _calendar.HasDayToClaim();
        var hasPass = DailyCalendarManager.HasActivePass();
        if (hasPass == _hasPass)
            return;

        _hasPass = hasPass;
        Describe(hasPass ? "calendar_benefit_videos" : "calendar_tile_text");
        if (!hasPass && !_calendar.IsPassForSale())
        {
            ShowStub(Tone.Butter, Ui.Label("more_btn").OneLine().Centered());
            return;
        }

        ShowStub(hasPass ? Tone.Mint : Tone.Butter, Ui.Tap(OpenPass, Ui.CenteredColumn(4, [
            Ui.Title().Showing($"×{_calendar.GetPassMultiplier()}"),
            Ui.Label(hasPass ? "calendar_pass_active" : "calendar_tile_pass").OneLine().Centered(),
        ])).Sized(226, 280).Named("pass"));
    }
}
