namespace Velvetine;

/// <summary>One game of the puzzle: the picture is laid, shown and scrambled, and the player slides it back.</summary>
public sealed class SlidePuzzleController : Node
{
    const float AppearanceSpread = 2, AppearanceSeconds = 0.4f;
    const float TurnDelayMin = 0.3f, TurnDelayMax = 0.5f, TurnSeconds = 0.7f;
    const float EntranceSeconds = AppearanceSpread + TurnDelayMax + TurnSeconds;
    const float CaptionFadeSeconds = 0.2f, CaptionAlpha = 0.7f;
    const float ShuffleStepSeconds = 0.25f, ShuffleSeconds = 1, VictorySeconds = 2.5f;

    readonly int _watchSeconds;
    readonly SlideBoard _board;
    readonly Node _plaqueMark;
    readonly Text _progress, _watchClosely;
    readonly WinningHearts _hearts;

    public SlidePuzzleController(SlideField field, Sprite portrait, int watchSeconds)
    {
        _watchSeconds = watchSeconds;
        Children = [
            _board = new SlideBoard(field, portrait, side: 968) { Interactable = false }.At(92, 490),
            GameArt.Piece("puzzle-frame").At(20, 308),
            _plaqueMark = Ui.Icon(Icons.PuzzlePiece, 56).Colored(Look.Ink).Pin(Align.Top, 0, 1500),
            _progress = Ui.Heading().Colored(Look.Ink).Centered().DockTop(1497, 440),
            _watchClosely = Ui.Strong().Centered().DockTop(1596).With(caption => caption.Alpha = 0),
            _hearts = new(),
        ];
        foreach (var tile in _board.Tiles)
            tile.OnTapped += () => Move(tile);
    }

    public event Action<MiniGameState>? OnGameStateChanged;
    public event Action? OnGameResultAnimationCompleted;

    public MiniGameState GameState
    {
        get;
        private set
        {
            field = value;
            _board.Interactable = value == MiniGameState.Started;
            OnGameStateChanged?.Invoke(value);
        }
    }

    SlideField Field => _board.Field;

    public void TimeOut()
    {
        if (GameState != MiniGameState.Started)
            return;
        GameState = MiniGameState.Lost;
        OnGameResultAnimationCompleted?.Invoke();
    }

    protected override void OnStart()
    {
        foreach (var tile in _board.Tiles)
            Enter(tile);
        Tween.Wait(EntranceSeconds)
            .Then(CountDown())
            .Insert(EntranceSeconds - TurnSeconds, GameSound.CardFlip.Play)
            .Insert(EntranceSeconds + _watchSeconds, Shuffle)
            .Insert(EntranceSeconds + _watchSeconds + ShuffleSeconds, () => GameState = MiniGameState.Started)
            .BoundTo(this);
    }

    // In reading order, face down; then all turn over at about the same time.
    void Enter(SlidePuzzleTile tile)
    {
        var (x, y) = Field.PlaceOf(tile.Home);
        var delay = AppearanceSpread * (x + Field.Width * (Field.Height - 1 - y)) / (Field.Width * Field.Height);
        tile.Scale = Vector2.Zero;
        tile.Alpha = 0;
        tile.ScaleTo(1, AppearanceSeconds).With(tile.Fade(1, AppearanceSeconds)).Delay(delay).BoundTo(this);
        tile.Faces.Flip(180, TurnSeconds).Delay(AppearanceSpread + Rng.Range(TurnDelayMin, TurnDelayMax));
    }

    Tween CountDown()
    {
        var countdown = _watchClosely.Fade(CaptionAlpha, CaptionFadeSeconds);
        foreach (var passed in Enumerable.Range(0, Math.Max(0, _watchSeconds)))
            countdown = countdown.Insert(passed, () => ShowCaption(_watchSeconds - passed));
        return countdown.Insert(_watchSeconds, _watchClosely.Fade(0, CaptionFadeSeconds));
    }

    void ShowCaption(int seconds) => _watchClosely.Value = $"{"slide_puzzle_watch".Localize()} {seconds}{"timer_s".Localize()}";

    void Shuffle()
    {
        Field.Scramble();
        GameSound.CardShuffle.Play();
        foreach (var tile in _board.Tiles)
        {
            tile.Move(Vector2.Zero, ShuffleStepSeconds, Ease.Linear)
                .Then(tile.Move(_board.PositionOf(tile), ShuffleStepSeconds, Ease.Linear))
                .BoundTo(this);
        }
    }

    void Move(SlidePuzzleTile tile)
    {
        if (!Field.TryMove(tile.Home))
            return;

        _board.Place(tile);
        GameSound.CardDraw.Play();
        _plaqueMark.IsActive = false;
        _progress.Value = Field.Percent.AsPercent();
        if (Field.IsSolved)
            Win();
    }

    void Win()
    {
        GameState = MiniGameState.Won;
        UiSounds.Play(SoundEffectEnum.PhotoUnblur);
        _board.Reveal()
            .Then(_hearts.Drop)
            .Insert(VictorySeconds, () => OnGameResultAnimationCompleted?.Invoke())
            .BoundTo(this);
    }
}
