namespace Velvetine;

/// <summary>Lists everybody who is not matched yet; a click puts one on top of the deck.</summary>
public sealed class CharactersDebug : CheatMenu
{
    readonly SwipesManager _deck = Game.SwipesManager;
    readonly Field _search = Ui.Field();
    readonly Column _rows;

    public CharactersDebug() => Children = [
        CheatUi.Words(() => $"Queue: {_deck.GetCharactersInQueueCount()}"),
        Ui.Grid(3, [
            CheatUi.Button("Like the first", LikeCurrentCharacter),
            CheatUi.Button("Like all", LikeAllCharactersInQueue),
            CheatUi.Button("Queue all", AddAllCharactersToQueue),
        ]),
        CheatUi.Input("Search", _search),
        _rows = Ui.Column(12, []),
    ];

    /// <summary>The deck refuses a match and a hidden twin.</summary>
    IEnumerable<CharacterInfo> Unmatched => Game.GameBalance.Characters.AllCharInfos()
        .Where(it => !_deck.IsMatched(it) && !_deck.IsMatchCompleted(it) && !_deck.ShouldCharacterBeHidden(it));

    protected override void OnCreate()
    {
        _search.ValueChanged += _ => Filter();
        FillList();
    }

    void FillList()
    {
        _rows.Children = [.. Unmatched.OrderBy(it => it.Id).Select(it => new CharacterDebugComponent(it))];
        if (_rows.Children is [])
            Log.Warning("Can't get list of characters");
        Filter();
    }

    void Filter()
    {
        foreach (var row in _rows.Children.OfType<CharacterDebugComponent>())
            row.IsActive = row.Matches(_search.Value);
    }

    void LikeCurrentCharacter()
    {
        _deck.DebugTryLikeCurrentCharacter();
        FillList();
    }

    /// <summary>Before the first chat the game leads the player to a single match.</summary>
    void LikeAllCharactersInQueue()
    {
        for (var tries = _deck.GetCharactersInQueueCount(); tries > 0; tries--)
        {
            if (_deck.DebugTryLikeCurrentCharacter() && !Game.Player.FirstChatStarted)
                break;
        }
        FillList();
    }

    void AddAllCharactersToQueue()
    {
        foreach (var character in Unmatched.Where(it => !_deck.IsCharacterInQueue(it)))
            _deck.AddCharacterToQueue(character);
    }
}
