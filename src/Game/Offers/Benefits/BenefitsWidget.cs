namespace Velvetine;

/// <summary>Lists what a pass brings, on as many pages as the lines need at the widget's size.</summary>
public sealed class BenefitsWidget : Node
{
    const float Spacing = 24, DotsHeight = 44;

    readonly Carousel _carousel = Ui.Carousel();
    readonly string[] _keys;
    readonly Tone _metal;
    readonly LocPair[] _pairs;
    Vector2 _pagedSize;

    public BenefitsWidget() : this(Game.GameBalance.SubscriptionBenefitsConfig.Benefits, Tone.Butter) { }

    public BenefitsWidget(string[] keys, Tone metal, params LocPair[] pairs)
    {
        _pairs = pairs;
        _keys = keys;
        _metal = metal;
        Children = [
            _carousel.Fill(new Insets(Bottom: DotsHeight)),
            _carousel.Pagination.DockBottom().Sized(height: DotsHeight),
        ];
    }

    /// <summary>Writes one benefit, with its numbers.</summary>
    public static TextLocalizer Describe(string key, TextLocalizer words, params LocPair[] pairs)
    {
        var bonus = Game.GameBalance.SubscriptionsBonusConfig;
        words.Localize(key,
            [new("coefficient", bonus.DailyBonusCoefficient), new("hours", bonus.EverydayBoostHours), .. pairs]);
        return words;
    }

    protected override void OnEnable() => _carousel.StartAutoSwipe();

    protected override void OnLateUpdate()
    {
        if (Size != _pagedSize)
            Rebuild();
    }

    void Rebuild()
    {
        _pagedSize = Size;
        foreach (var old in _carousel.Panels.ToArray())
        {
            _carousel.RemovePanel(old);
            old.Destroy();
        }

        Column? page = null;
        var room = 0f;
        foreach (var line in _keys.Select(Line))
        {
            var height = line.Measure(Size.X).Y;
            if (page is null || height > room)
            {
                page = _carousel.AddPanel(Ui.Column(Spacing, []).Aligned(Align.Center));
                room = Size.Y - DotsHeight;
            }
            page.Add(line);
            room -= height + Spacing;
        }
        _carousel.Pagination.IsActive = _carousel.Panels.Count > 1;
    }

    Row Line(string key) => Ui.Row(24, [Ui.Medal(Icons.Check, _metal, 56), Describe(key, Ui.Body(), _pairs).Grow()]);
}
