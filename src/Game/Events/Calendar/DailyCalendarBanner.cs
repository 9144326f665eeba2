namespace Velvetine;

/// <summary>The picture above the calendar: it tells of the pass, or says that it is active.</summary>
public sealed class DailyCalendarBanner : Node
{
    const float PictureWidth = 460;

    readonly Image _picture;
    readonly Node _words, _seal, _learnMore, _active;

    public DailyCalendarBanner(Action openPass)
    {
        var casting = DailyCalendarMonthlyPassScreen.Casting;
        var multiplier = Game.DailyCalendarManager.GetPassMultiplier();
        var hasPassToShow = DailyCalendarManager.HasActivePass() || Game.DailyCalendarManager.IsPassForSale();
        var (title, line) = hasPassToShow ? (casting.Title, casting.Joke) : ("calendar_title", "calendar_tile_text");
        Children = [
            new Plate(casting.Stock, new Corners(Look.CardCorner, Look.CardCorner, Look.TagCorner, Look.TagCorner)).Holding(
                _words = Ui.Column(14, [
                    Ui.Title(title).OneLine(),
                    Ui.Words(line, 44, Fonts.SemiBold, 1.24f).Filling("num1", multiplier).Soft().Grow(),
                    _learnMore = Ui.MainButton("liveops_learnmore", openPass).Medium(),
                    _active = Ui.Button("calendar_pass_active", openPass, Tone.Mint).Medium().WithIcon(Icons.Check),
                ]).Fill((PictureWidth + 48, 52, 44, 54)),
                _picture = Ui.Photo(casting.Likeness).DockLeft().Sized(PictureWidth))
                .With(plate => plate.ClipsChildren = true),
            _seal = Ui.Seal(Ui.Title().Showing($"×{multiplier}"), 176, Tone.Paper).Pin(Align.TopRight, -16, -108)
                .ShownIf(hasPassToShow),
        ];
    }

    public void UpdateState()
    {
        _active.IsActive = DailyCalendarManager.HasActivePass();
        _learnMore.IsActive = !_active.IsActive && Game.DailyCalendarManager.IsPassForSale();
    }

    /// <summary>Draws the picture across the words, from 0 to 1.</summary>
    public void Unveil(float share)
    {
        _picture.PreferredWidth = float.Lerp(PictureWidth, Look.PageWidth, share);
        _words.Alpha = 1 - share;
        _seal.Alpha = 1 - share;
    }
}
