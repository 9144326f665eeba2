namespace Velvetine;

/// <summary>Frosted glass: a blurred view of the picture behind it.</summary>
public sealed class BlurredBackground : MatchBackgroundSprite
{
    const string LogChannel = nameof(BlurredBackground);

    readonly BlurImage _blurred;

    public BlurredBackground(string blurConfigId = BlurConfigIds.UI) : this(new BlurImage(blurConfigId)) { }

    BlurredBackground(BlurImage blurred) : base(blurred) => _blurred = blurred;

    /// <summary>Without one, it is the <see cref="BlurredBackgroundSource"/> that was shown last.</summary>
    public Image? Source { get; init; }

    public void UpdateBlur()
    {
        Background = Source ?? BlurredBackgroundSource.Top;
        _blurred.Show(Background?.Sprite);
        if (Background is null)
            Tessel.LogError("Blurred background source not found", LogChannel);
    }

    protected override void OnStart() => UpdateBlur();
}

/// <summary>Offers its image, while that is shown, to every <see cref="BlurredBackground"/> that has none of its own.</summary>
public sealed class BlurredBackgroundSource : Component
{
    static readonly List<Node> Sources = [];

    public static Image? Top => Sources.OfType<Image>().LastOrDefault();

    protected override void OnEnable() => Sources.Add(Node);

    protected override void OnDisable() => Sources.Remove(Node);
}
