namespace Velvetine;

/// <summary>A bar with its "3/10" beside it.</summary>
public sealed class GoalBar : Row
{
    readonly ProgressBar _bar;
    readonly Text _count;

    public GoalBar()
    {
        Spacing = 16;
        Children = [_bar = new ProgressBar().Grow(), _count = Ui.Label().Soft()];
        _count.Wraps = false;
    }

    /// <summary>Only whole steps are written, so that the count never looks full before the goal is reached.</summary>
    public void Show(float progress, float goal)
    {
        var wholeGoal = (int)MathF.Ceiling(goal);
        _bar.Value = goal > 0 ? progress / goal : 1;
        _count.Value = $"{(progress < goal ? (int)progress : wholeGoal)}/{wholeGoal}";
    }
}
