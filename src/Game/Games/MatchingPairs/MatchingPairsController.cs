namespace Velvetine;

/// <summary>The board of pairs: two cards a turn. A pair leaves, and two that differ turn back.</summary>
public sealed class MatchingPairsController : Node
{
    public const float ConstCellSize = 230;

    static readonly Vector2 Room = new(980, 1230);

    readonly List<MatchingPairsTile> _tileInstances;
    readonly List<MatchingPairsTile> _turn = [];

    public MatchingPairsController(MatchingPairsConfig.LevelConfig level, IReadOnlyList<Sprite> pictures)
    {
        var side = GetCellSize(level.gameFieldWidth, level.gameFieldHeight);
        _tileInstances = [.. pictures.Concat(pictures).Select(picture => new MatchingPairsTile(picture, side))];
        foreach (var tile in _tileInstances.Shuffle())
        {
            tile.TouchMargin = Look.Gap / 2;
            tile.OnTapped += () => Select(tile);
        }
        this.Sized(Room.X, Room.Y).Children = [Ui.Grid(level.gameFieldWidth, [.. _tileInstances]).Pin(Align.Center)];
    }

    public event Action<MiniGameState>? OnGameStateChanged;

    public MiniGameState State
    {
        get;
        private set
        {
            field = value;
            OnGameStateChanged?.Invoke(value);
        }
    }

    public int MatchedPairsAmount { get; private set; }

    public void EndGame()
    {
        Interactable = false;
        if (State == MiniGameState.Started)
            State = _tileInstances is [] ? MiniGameState.Won : MiniGameState.Lost;
    }

    static float GetCellSize(int columns, int rows)
    {
        var cell = (Room + new Vector2(Look.Gap)) / new Vector2(columns, rows) - new Vector2(Look.Gap);
        return Math.Min(ConstCellSize, Math.Min(cell.X, cell.Y));
    }

    void Select(MatchingPairsTile tile)
    {
        if (tile.State != FlipState.None || _turn.Count == 2)
            return;

        _turn.Add(tile);
        tile.Flip(CompareWhenBothAreUp);
        GameSound.CardFlip.Play();
        if (State == MiniGameState.None)
            State = MiniGameState.Started;
    }

    void CompareWhenBothAreUp()
    {
        if (_turn is not [{ State: FlipState.Done } first, { State: FlipState.Done } second])
            return;

        if (first.StoredSprite == second.StoredSprite)
            TakePair();
        else
            TurnBack();
        _turn.Clear();
        if (_tileInstances is [])
            EndGame();
    }

    void TakePair()
    {
        _turn.ForEach(tile => tile.MarkAsMatched());
        _tileInstances.RemoveAll(_turn.Contains);
        MatchedPairsAmount++;
        UiSounds.Play(SoundEffectEnum.EmojiAppear);
    }

    void TurnBack()
    {
        _turn.ForEach(tile => tile.FlipBack());
        GameSound.CardTurn.Play();
    }
}
