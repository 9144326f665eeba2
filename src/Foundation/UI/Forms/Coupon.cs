namespace Velvetine;

public enum CouponState { Open, Locked, Taken }

/// <summary>One pack of a <see cref="CouponBook"/>. All of it is the button, as long as it is open.</summary>
public class Coupon : TapButton
{
    const float TurnSeconds = 0.18f;

    static readonly Tone LockedStub = Tone.Seat2 with { Fill = Look.Thread }, Used = Tone.Night with { Text = Look.Faint };

    readonly Ticket _ticket = new(Tone.Paper, 40, stubSize: 232) { StubTone = Tone.Cherry };
    readonly Image _picture, _lock = Ui.Icon(null, 56).Hidden(), _punch = Ui.Icon(Icons.Punched, 100).Soft().Hidden();
    readonly TextLocalizer _price = Ui.Words("", 50, Fonts.Bold, 1.05f).OneLine().Centered();
    Tone _openStub = Tone.Cherry;
    Tag? _ribbon;

    /// <param name="goods">Lines that name and count them.</param>
    public Coupon(Sprite picture, IReadOnlyList<Node> goods, Action take) : base(take)
    {
        PreferredHeight = 204;
        LooksOnWhenOff = true;
        _picture = Ui.Icon(picture).Sized(196, 164);
        var lines = Ui.CenteredColumn(6, goods).Aligned(Align.Left);
        _ticket.Body.Add(Ui.Row(12, [_picture, lines.Grow()]).Fill((16, 0)));
        _ticket.Stub.Holding(Ui.CenteredColumn(4, [_lock, _price]).Fill((24, 0)), _punch);
        Children = [_ticket];
    }

    public CouponState State { get; private set; }

    public Coupon Priced(string price, string? oldPrice = null) =>
        this.ForMoney().With(_ => _price.Showing(Ui.PriceWords(price, oldPrice)));

    /// <summary>For a stub that takes nothing: mint for free, butter to collect.</summary>
    public Coupon Labelled(string key, Tone stub, params LocPair[] pairs)
    {
        _price.Localize(key, pairs);
        NeedsAim = false;
        _openStub = stub;
        Show(State);
        return this;
    }

    public Coupon WithRibbon(string words, Tone? tone = null)
    {
        _ribbon = Add(Ui.Tag(tone: tone ?? Tone.Butter).Showing(words).Pin(Align.TopRight, 256, -14));
        return this;
    }

    /// <summary>Shows a lock on the stub, open or shut: for coupons that are taken in turn.</summary>
    public Coupon WithLock()
    {
        _lock.Sprite = Icons.LockKeyOpen;
        ShowMarks();
        return this;
    }

    public void Show(CouponState state, bool isAnimated = false)
    {
        var isPunchedNow = isAnimated && state == CouponState.Taken && State != state;
        if (isPunchedNow)
            _ticket.TearOff();
        State = state;
        Interactable = state == CouponState.Open;
        (_ticket.Tone, _ticket.StubTone) = state switch
        {
            CouponState.Open => (Tone.Paper, _openStub),
            CouponState.Locked => (Tone.Seat2, LockedStub),
            _ => (Used, Used),
        };
        ShowMarks();
        if (isPunchedNow)
            _punch.LandLikeAPunch(TornStub.FallSeconds - TurnSeconds);
    }

    void ShowMarks()
    {
        var isTaken = State == CouponState.Taken;
        if (_lock.Sprite != null)
            _lock.Sprite = State == CouponState.Open ? Icons.LockKeyOpen : Icons.LockKey;
        _lock.IsActive = _lock.Sprite != null && !isTaken;
        _picture.Alpha = _price.Alpha = State == CouponState.Open ? 1 : 0.5f;
        _price.IsActive = !isTaken;
        _ribbon?.IsActive = !isTaken;
        _punch.IsActive = isTaken;
    }
}
