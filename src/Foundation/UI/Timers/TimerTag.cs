namespace Velvetine;

/// <summary>A tag with a clock that counts down and turns cherry in its last hour.</summary>
public sealed class TimerTag : Tag
{
    readonly LocalizedTimer _timer;
    readonly Tone _calm;

    /// <param name="units">The most that it shows: two for "1 h 20 min".</param>
    public TimerTag(Tone? tone = null, int units = 2) : base("", tone ?? Tone.Butter, Icons.Clock)
    {
        _timer = new(Label) { MaxCounters = units };
        _calm = Tone;
    }

    public TimerTag Launch(Func<TimeSpan> timeLeft, Action? onCompleted = null)
    {
        _timer.Launch(timeLeft, onCompleted, left => Tone = left.TotalHours < 1 ? Tone.Cherry : _calm);
        return this;
    }

    /// <summary>The size for the head of an offer.</summary>
    public TimerTag Large()
    {
        Label.FontSize = 40;
        Icon.Square(46);
        Corners = 26;
        return this.Sized(height: 72);
    }

    /// <summary>Puts words before the time, such as "Ends in".</summary>
    public TimerTag Introduced(string key)
    {
        Label.Parent?.Insert(Label.SiblingIndex, Ui.Words(key, Label.FontSize, Fonts.Bold, 1).OneLine());
        return this;
    }

    public void Stop() => _timer.Stop();
}
