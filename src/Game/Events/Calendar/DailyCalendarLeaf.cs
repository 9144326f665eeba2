using static Velvetine.DailyCalendarManager;

namespace Velvetine;

/// <summary>A day as it looks in one state: its date, its rewards, and what can be done about them.</summary>
public sealed class DailyCalendarLeaf : Ticket
{
    public static readonly Corners Shape = new(Look.TagCorner, Look.TagCorner, Look.Corner, Look.Corner);

    const float FootHeight = 100, SundayIndent = 36, FallSeconds = 0.36f;

    public DailyCalendarLeaf(CalendarDayState state, bool isJustClaimed)
        : base(ToneOf(state), Shape, state.IsOpen ? FootHeight : 0, StubSide.Bottom, notch: state.Type == ClaimType.Ads ? 14 : 0)
    {
        State = state;
        IsPerforated = state.Type == ClaimType.Ads;
        StubTone = state.Type == ClaimType.Ads ? Tone.Mint : Tone.Butter;
        Body.Children = [Lined(Date()).DockTop(28).Sized(height: 84), Rewards().DockTop(112).Sized(height: 188)];
        if (state.IsOpen)
            Stub.Add(Ui.CenteredRow(8, Status()).Fill((12, 0)));
        else
            Body.Add(Lined(Status()).DockBottom().Sized(height: FootHeight));
        if (state.IsSunday)
            Add(new StreakGift(state).Pin(Align.TopRight));
        if (state.Type == ClaimType.Claimed)
            ShowAsTornOff(isJustClaimed);
    }

    public CalendarDayState State { get; }

    static DailyCalendarManager Calendar => Game.DailyCalendarManager;

    /// <summary>Swings from its corner and falls, in front of the leaves below.</summary>
    public void Fall()
    {
        var (size, center) = (Size, Center);
        Game.UILayers.Animation.Add(this.Sized(size.X, size.Y).Pin(Align.Center)).Center = center;
        Origin = Align.TopLeft;
        BlocksTouches = false;
        this.Rotate(-12, FallSeconds)
            .With(this.MoveY(Y - size.Y, FallSeconds, Ease.InQuad))
            .With(this.Fade(0, FallSeconds, Ease.InCubic))
            .BoundTo(this).OnComplete(Destroy);
    }

    static Tone ToneOf(CalendarDayState state) => state switch
    {
        { IsOpen: true } => Tone.Paper,
        { IsPast: true } => Tone.Night with { Text = Look.Faint },
        { ShowsStreak: true } => Stock.Butter,
        { IsTomorrow: true } => Tone.Seat2,
        _ => state.IsSunday ? Tone.Seat : Tone.Unchosen,
    };

    /// <summary>In the middle, or at the left of the wide Sunday.</summary>
    Row Lined(params Node[] content) =>
        State.IsSunday ? Ui.Row(8, content).Padded((SundayIndent, 0)) : Ui.CenteredRow(8, content).Padded((8, 0));

    Text Date() => Ui.Words("", 84, Fonts.Bold, 1).OneLine().Showing($"{State.Day:dd}<size=36%>{State.Day:'.'MM'.'yy}</size>");

    Node[] Status() => State switch
    {
        { Type: ClaimType.Free } => [Ui.Label("calendar_collect").OneLine()],
        { Type: ClaimType.Ads } => [Ui.Icon(Icons.Play, 42), Ui.Label("calendar_collect").OneLine()],
        { Type: ClaimType.Claimed } => [Ui.Label("calendar_claimed").OneLine()],
        { Type: ClaimType.Missed } => [Ui.Label(Calendar.IsBeforeFirstVisit(State.Day) ? "calendar_past" : "calendar_skipped").OneLine()],
        { IsTomorrow: true } => [Ui.Icon(Icons.Clock, 36), Ui.Tiny().Showing(TimeToGo).OneLine()],
        { IsSunday: true } => [Ui.Label("calendar_super_prize").OneLine()],
        _ => [],
    };

    string TimeToGo() => (State.Day - Game.TimeManager.Now).AsTimeLeft();

    Node Rewards()
    {
        var goods = Calendar.GetRewards(State.Day);
        if (!State.IsSunday)
            return new DailyCalendarReward(goods.Rewards.FirstOrDefault(), State);

        var shown = goods.Times(State.HasStreak ? Calendar.GetStreakMultiplier(State.Day) : 1).Rewards;
        var height = shown.Count > 2 ? 52 : 80;
        return Ui.CenteredColumn(8, [.. shown.Select(reward => Chip(reward).Sized(240, height))])
            .Aligned(Align.Left).Padded((28, 0));
    }

    Plate Chip(Reward reward)
    {
        var amount = new CurrencyItem(reward, BoosterUnits.Minutes, Ui.Strong()) { IsActiveIcon = !State.IsPast };
        return Ui.Plate(Tone.Paper, amount.Aligned(Align.Left), (16, 0, 0, 0), corner: 28).Dressed(leaf => State switch
        {
            { IsPast: true } => Tone.Room with { Text = leaf.Text },
            { IsOpen: false, ShowsStreak: true } => Tone.Paper,
            _ => leaf.Quiet,
        });
    }

    void ShowAsTornOff(bool isJustClaimed)
    {
        Add(new TornEdge().DockTop().Sized(height: 32));
        var punch = Add(Ui.Icon(Icons.Punched, 66).Colored(Look.Soft).Pin(Align.TopRight, 36, 156));
        if (isJustClaimed)
            punch.LandLikeAPunch(delay: FallSeconds);
    }
}
