namespace Velvetine;

/// <summary>A short ceremony before the first card: faces flip by while a bar fills.</summary>
public sealed class CharacterSelectionScreen : BaseScreen
{
    const float MatchingSeconds = 3.3f, FlipSeconds = 0.16f, FadeSeconds = 0.3f, FadeDelay = 0.3f;

    static readonly string[] Women = ["mei", "amara", "sofia", "zoe", "priya", "hana"];
    static readonly string[] Men = ["leo", "noah", "kenji", "diego", "kwame", "finn"];
    static readonly string[] StatusKeys = ["matcing_progress1", "matcing_progress2", "matcing_progress3"];

    readonly Queue<string> _faces = new(FacesFor(Game.Player.PreferredGender).Shuffle());
    readonly List<Image> _slots = [];
    readonly TextLocalizer _title;
    readonly TextLocalizer _status;
    readonly PercentBar _bar = new();

    public CharacterSelectionScreen() => Children = [
        new Curtain(),
        _title = Ui.Title("matching_title").Centered().DockTop(252, 60),
        Slot(400, -310, 20, 10),
        Slot(400, 310, 20, -10),
        Slot(560, 0, -60, 0),
        Ui.Column(56, [_status = Ui.Heading().Centered(), _bar]).DockBottom(300, 96),
    ];

    public override Moment Moment => Moment.Bound;

    public static bool IsNeedToShow =>
        !Game.Player.IsCharacterSelectionCompleted && Game.GameBalance.Features.IsEnabled(Feature.CharacterSelectionAnimation);

    protected override bool IsFullscreenOpaqueInitialValue => false;

    public override void CloseScreen()
    {
        Game.Player.IsCharacterSelectionCompleted = true;
        base.CloseScreen();
    }

    protected override void OnStart()
    {
        var flipping = StartRoutine(FlipFaces());
        Tween.Value(0, 1, MatchingSeconds, ShowProgress, Ease.Linear).BoundTo(this).OnComplete(() =>
        {
            flipping.Stop();
            HandleAnimationComplete();
        });
    }

    static List<string> FacesFor(Gender preferred) => preferred switch
    {
        Gender.Female => [.. Women],
        Gender.Male => [.. Men],
        _ => [.. Women, .. Men],
    };

    Plate Slot(float side, float x, float y, float tilt)
    {
        _slots.Add(Ui.Photo(NextFace(), Look.Corner));
        var card = Ui.Plate(Tone.Paper, _slots[^1], (16, 16, 16, side / 7), Look.CardCorner)
            .Sized(side, side * 1.2f).Pin(Align.Center, x, y);
        card.Rotation = tilt;
        card.IsCached = true;
        return card;
    }

    Sprite NextFace()
    {
        var face = _faces.Dequeue();
        _faces.Enqueue(face);
        return Art.Face(face);
    }

    IEnumerator FlipFaces()
    {
        for (var turn = 0; ; turn++)
        {
            var photo = _slots[turn % _slots.Count];
            var card = photo.Parent ?? photo;
            yield return card.ScaleTo(new Vector2(0, 1), FlipSeconds, Ease.InQuad)
                .OnComplete(() => photo.Sprite = NextFace())
                .Then(card.ScaleTo(1, FlipSeconds));
        }
    }

    void ShowProgress(float share)
    {
        _bar.Value = share;
        _status.Localize(StatusKeys[Math.Min((int)(share * StatusKeys.Length), StatusKeys.Length - 1)]);
    }

    void HandleAnimationComplete()
    {
        _title.Localize("matcing_progress_result");
        this.Fade(0, FadeSeconds).Delay(FadeDelay).OnComplete(CloseScreen);

        var bar = Game.MainNavigationBar;
        bar.SetActive(true, this, FadeSeconds, FadeDelay);
        bar.SetInteractable(false);
        OnClose += () => bar.SetInteractable(bar.IsShown);
    }
}
