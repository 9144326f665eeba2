namespace Velvetine;

/// <summary>Night falls over the chat, and a fortune teller offers one turn of her drum.</summary>
public sealed class LuckyChanceScreen : BaseScreen, IHasMusic
{
    const int FullDrumRotations = 4;
    const float DrumSpinDuration = 7, CheerSeconds = 0.8f, StubHeight = 168;

    readonly NightSky _sky;
    readonly Node _opening, _booth, _back, _goodLuck, _spinButton;
    readonly Keeper _keeper;
    readonly SpinningDrum _drum;
    readonly Lever _lever;
    readonly Ticket _ticket;
    readonly PrizeWell[] _wells;
    readonly WinningHearts _hearts;
    readonly TaskCompletionSource _appeared = new();

    public LuckyChanceScreen(LuckyChanceConfig.SpinGroup group, string price)
    {
        Group = group;
        CatchesTouches = true;
        Sprite[] symbols = [.. Rewards.Select(reward => Art.Of(reward.currency))];
        _drum = new SpinningDrum(DrumShape.Barrel, symbols, blank: GameArt.Named("chance-blank"));
        _wells = [.. Rewards.Select(reward => new PrizeWell(reward).Sized(height: 176))];
        _ticket = new Ticket(Tone.Paper, Look.CardCorner, StubHeight, StubSide.Bottom, notch: 24);
        _ticket.Body.Holding(Ui.Column(16, [
            Ui.Label("lucky_chance_prizes").Soft().Centered(),
            PrizeWell.Shelf(_wells, width: 1008),
        ]).Fill((32, 26, 32, 0)));
        _ticket.Stub.Holding(
            _spinButton = Ui.Tap(Buy, StubWords("lucky_chance_spin").Filling("num", price)).ForMoney(),
            _goodLuck = StubWords("lucky_chance_good_luck"));
        Children = [
            _sky = new NightSky(),
            _opening = Ui.Banner("lucky_chance_title").Sized(Look.PageWidth).Pin(Align.Center),
            _booth = GameArt.Booth([
                GameArt.Headline("lucky_chance_title", "lucky_chance_joke", top: 176),
                GameArt.Piece("chance-back").At(96, 370),
                _keeper = new Keeper("priya", width: 600, cut: 590).At(276, 372),
                _drum.Sized(428, 376).At(362, 982),
                GameArt.Piece("chance-front").At(96, 370),
                _lever = new Lever().At(926, 750),
                _ticket.Sized(Look.PageWidth, 462).At(Look.Margin, 1490),
                _hearts = new WinningHearts(),
            ]),
            _back = Ui.Back(CloseScreen).InLeftCorner(),
        ];
        SetBuyButtonEnabled(true);
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    public LuckyChanceConfig.SpinGroup Group { get; }

    public bool HasSpun { get; private set; }

    public override Moment Moment => Moment.Playing;

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    protected override bool IsFullscreenOpaqueInitialValue => false;

    List<Reward> Rewards => [.. Group.spinRewards.Select(entry => entry.reward)];

    public void SetBuyButtonEnabled(bool isEnabled)
    {
        _spinButton.IsActive = isEnabled && !HasSpun;
        _goodLuck.IsActive = !_spinButton.IsActive;
        _ticket.StubTone = _spinButton.IsActive ? Tone.Cherry : Tone.Paper2;
    }

    /// <summary>Stops the drum on a prize that the player already has, hands it over and closes.</summary>
    public async Task StartSpinAnimation(Reward reward, Action stopped)
    {
        var prize = new Payout(reward, BoosterUnits.Minutes);
        HasSpun = true;
        SetBuyButtonEnabled(false);
        prize.HoldBackWhile(this);
        Game.CountersManager.UpdateDisplayValue(reward.currency);
        await _appeared.Task;

        _back.IsActive = false;
        _lever.Pull();
        GameSound.DuckMusic(DrumSpinDuration + GameSound.LuckyChanceWin.Seconds);
        var target = Math.Max(0, Rewards.IndexOf(reward));
        await _drum.Spin(target, FullDrumRotations, DrumSpinDuration).Then(() => Cheer(target)).ThenWait(CheerSeconds);
        if (!this.Exists())
            return;

        stopped();
        await prize.Celebrate();
        CloseScreen();
    }

    protected override void OnCreate()
    {
        _booth.Alpha = _opening.Alpha = 0;
        _booth.BlocksTouches = false;
        _opening.Scale = new Vector2(0.5f);
        _sky.Fall()
            .Insert(0.75f, _opening.Fade(1, 0.75f).With(_opening.ScaleTo(1, 0.75f)))
            .Insert(3, _opening.Fade(0, 0.6f).With(_booth.Fade(1, 0.6f)))
            .Insert(3.6f, EndAppearance)
            .BoundTo(this);
    }

    static TextLocalizer StubWords(string key) => Ui.Words(key, 60, Fonts.Bold, 1).OneLine().Centered();

    void EndAppearance()
    {
        _booth.BlocksTouches = true;
        _appeared.SetResult();
    }

    void Buy()
    {
        _ticket.TearOff();
        Game.LuckyChanceManager.Buy(Group);
    }

    void Cheer(int won)
    {
        _wells[won].Tone = Tone.Butter;
        _goodLuck.IsActive = false;
        GameSound.LuckyChanceWin.Play();
        _keeper.React(Pose.Happy);
        _hearts.Drop();
    }
}
