namespace Velvetine;

/// <summary>What the six kinds of printed matter share: a title and a joke, and places for a countdown and a seal.</summary>
public abstract class Form : Node
{
    const float ScreenMargin = 40;

    Node? _seal;

    protected Form(Casting casting, float width)
    {
        Casting = casting;
        this.Pin(Align.Center).Sized(width);
    }

    public Casting Casting { get; }

    /// <summary>For a name that differs from the casting's, or has placeholders.</summary>
    public abstract TextLocalizer Title { get; }

    public abstract TextLocalizer Joke { get; }

    /// <summary>Shown while there is something to count.</summary>
    protected abstract Node Clock { get; }

    /// <summary>As large as the seal is to be.</summary>
    protected Node SealPlace { get; } = new();

    internal void Count(Func<TimeSpan> timeLeft, Action? ended)
    {
        Clock.IsActive = true;
        LaunchClock(timeLeft, () =>
        {
            Clock.IsActive = false;
            ended?.Invoke();
        });
    }

    internal void Seal(string? words, string? smallPrint)
    {
        _seal?.Destroy();
        if (words.IsNullOrEmpty())
            return;

        var size = SealPlace.Measure().X;
        var share = smallPrint != null ? 0.24f : words.Length > 2 ? 0.27f : 0.4f;
        var text = Ui.Words("", size * share, Fonts.Bold, 0.95f)
            .Showing(smallPrint is null ? words : $"{words}\n<size=62%>{smallPrint}</size>");
        _seal = SealPlace.Add(Ui.Seal(text, size, Casting.Stock.Seal).Pin(Align.Center));
    }

    protected virtual void LaunchClock(Func<TimeSpan> timeLeft, Action? ended) => Clock.Get<TimerTag>()?.Launch(timeLeft, ended);

    // Long contents or a long language must not push the buttons off the screen.
    protected override void OnRectChanged()
    {
        if (Parent is BaseScreen screen && Height > 0)
            Scale = new Vector2(Math.Min(1, (screen.Height - 2 * ScreenMargin) / Height));
    }

    /// <summary>Nothing where there is no way out but an answer.</summary>
    protected static Node CloseButton(Action? close, Tone tone) =>
        close is null ? new Node() : Ui.Close(close).With(button => button.Tone = tone);
}
