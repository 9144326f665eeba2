namespace Velvetine;

/// <summary>What the plates of the showcase share: a title, a line and a clock. They ask for all that changes.</summary>
public abstract class ShowcasePlate : Node
{
    Func<TimeSpan>? _timeLeft;

    protected ShowcasePlate(Casting casting, TextLocalizer title, Tone clockTone)
    {
        Title = title.OneLine();
        Title.Localize(casting.Title);
        Line = Ui.Small(casting.Joke).Soft().OneLine();
        Clock = new TimerTag(clockTone).Hidden();
    }

    public TextLocalizer Title { get; }

    /// <summary>The joke, unless it is given something else to say.</summary>
    public TextLocalizer Line { get; }

    protected TimerTag Clock { get; }

    /// <summary>The clock hides at zero, and comes back when there is time on it again.</summary>
    public void Count(Func<TimeSpan> timeLeft) => _timeLeft = timeLeft;

    protected override void OnUpdate()
    {
        if (Clock.IsActive || _timeLeft?.Invoke().IsPositive() != true)
            return;
        Clock.IsActive = true;
        Clock.Launch(_timeLeft, () => Clock.IsActive = false);
    }
}

public static class ShowcasePlates
{
    extension<T>(T plate) where T : ShowcasePlate
    {
        public T Counting(Func<TimeSpan> timeLeft) => plate.With(self => self.Count(timeLeft));

        /// <summary>Words in the place of the joke.</summary>
        public T Saying(Func<string> words) => plate.With(self => self.Line.Showing(words));
    }
}
