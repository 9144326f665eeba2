namespace Velvetine;

/// <summary>The booth of the card games: the dealer, the baize and four cards.</summary>
public sealed class CardTable : Node
{
    const float DealGap = 0.11f, GatherGap = 0.05f, FadeSeconds = 0.2f, LockSeconds = 0.3f;

    static readonly Vector2 DealersHand = new(576, 620);
    static readonly Vector2[] CardPlaces = [new(232, 726), new(608, 726), new(232, 1200), new(608, 1200)];

    readonly MetaGame _kind;
    readonly Action<int> _pick;
    readonly Node _dealersPlace, _cloth, _hint, _lock;
    readonly GameBanner _banner;

    /// <param name="pick">Hears the place of the card that was tapped.</param>
    public CardTable(MetaGame kind, Action<int> pick)
    {
        _kind = kind;
        _pick = pick;
        Dealer = new Keeper(kind.Casting.Host, width: 540, cut: 600, kind.Casting.Pose);
        var baize = $"table-{kind.ArtName}-front";
        Children = [
            GameArt.Booth([
                GameArt.Piece($"table-{kind.ArtName}-back").At(0, 130),
                _dealersPlace = Ui.Stack([Dealer]).At(300, 80),
                new Shape(kind.Baize).Sized(Stage.DesignWidth, Stage.DesignHeight).At(0, 1700), // for a taller window
                GameArt.Piece(baize).At(0, 606),
                _cloth = new Node { Interactable = false },
                _lock = Scrim(baize).At(0, 606),
                _hint = Bubble("metagame_hint").At(750, 400),
                _banner = new GameBanner { BlocksTouches = false }.At(96, 1050),
            ]),
        ];
    }

    public Keeper Dealer { get; }

    /// <summary>In the order of their places.</summary>
    public IReadOnlyList<LuckyHandCard> Cards { get; private set; } = [];

    /// <summary>Even so, a card can be picked only once it lies on the table.</summary>
    public bool IsReadyToSelect { set => _cloth.Interactable = value; }

    public Tween Deal(int level)
    {
        Cards = [.. Enumerable.Range(0, CardPlaces.Length).Select(place => CreateCard(place, level))];
        _cloth.Children = Cards;
        return OneByOne(DealGap, card => card.FadeIn());
    }

    public Tween Gather()
    {
        GameSound.CardTurn.Play();
        return OneByOne(GatherGap, card => card.FadeOut()).Then(GameSound.CardShuffle.Play);
    }

    public void ShowHint(bool isShown) => _hint.FadeAnew(isShown ? 1 : 0, FadeSeconds);

    public void ShowDealer(bool isShown) => _dealersPlace.FadeAnew(isShown ? 1 : 0, FadeSeconds);

    public void ShowLock(bool isShown) => _lock.FadeAnew(isShown ? 1 : 0, LockSeconds);

    public Tween ShowLevelIncreaseAnimation(int level)
    {
        const float Rest = 96, Way = 700, CrossSeconds = 0.3f;
        UiSounds.Play(SoundEffectEnum.LevelUp);
        _banner.Saying("metagame_level".Localize("level", level)).X = Rest + Way;
        return _banner.MoveX(Rest, CrossSeconds, Ease.OutCubic).With(_banner.Fade(1, FadeSeconds))
            .ThenWait(GameBanner.StaySeconds)
            .Then(_banner.MoveX(Rest - Way, CrossSeconds, Ease.InCubic))
            .With(_banner.Fade(0, FadeSeconds).Delay(CrossSeconds - FadeSeconds));
    }

    static Plate Bubble(string key) => new(Tone.Paper, new Corners(Look.Corner, Look.Corner, Look.Corner, 12))
    {
        Alpha = 0,
        BlocksTouches = false,
        MaxWidth = 370,
        Children = [Ui.Answer(key).Centered().Fill((36, 26))],
    };

    /// <summary>Has the outline of the table's own picture.</summary>
    static Node Scrim(string baize)
    {
        var shadow = GameArt.Piece(baize);
        shadow.Color = Color.Black.WithAlpha(0.65f); // only black looks the same as a tint and as a fill
        return new Node { Alpha = 0, BlocksTouches = false }.Sized(Stage.DesignWidth, 1140).Holding(
            shadow.At(0, 0),
            new Shape(shadow.Color).Sized(Stage.DesignWidth, Stage.DesignHeight).At(0, 1140),
            Ui.Medal(Icons.LockKey, Tone.Paper, size: 240).Pin(Align.Center));
    }

    LuckyHandCard CreateCard(int place, int level)
    {
        var corner = CardPlaces[place];
        var way = DealersHand - (corner + new Vector2(CardFaces.Width, CardFaces.Height) / 2);
        var card = new LuckyHandCard(_kind.CardBack(level), way with { Y = -way.Y }).Named($"card_{place + 1}");
        card.Clicked += () => _pick(place);
        return card.At(corner.X, corner.Y);
    }

    Tween OneByOne(float gap, Func<LuckyHandCard, Tween> move)
    {
        var all = Tween.Sequence().BoundTo(this);
        foreach (var (index, card) in Cards.Index())
            all.Insert(index * gap, move(card));
        return all;
    }
}
