namespace Velvetine;

/// <summary>Keeps its label as wide as the longest time it will show, so that nothing beside it jumps.</summary>
public sealed class TimerWidthSetter(TimeSpan longest) : Component
{
    protected override void OnCreate()
    {
        if (Node is not Text label)
            return;

        var words = label.Value;
        label.Value = General.GetLocalizedTimer(longest, TimerMode.Short, minCounters: 2, maxCounters: 3);
        label.PreferredWidth = label.MinWidth = label.Measure().X;
        label.Value = words;
    }
}
