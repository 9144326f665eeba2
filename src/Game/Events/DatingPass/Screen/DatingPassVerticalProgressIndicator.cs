namespace Velvetine;

/// <summary>The line behind the levels' numbers, from the middle of the first to the middle of the last.</summary>
public sealed class DatingPassVerticalProgressIndicator : Shape
{
    const float FillSeconds = 0.4f;

    readonly float _levelsGap;
    readonly Shape _fill = new(Look.Cherry, Corners.Full);

    /// <param name="levelsGap">The length of the line between two discs.</param>
    public DatingPassVerticalProgressIndicator(float levelsGap) : base(Look.Seat, Corners.Full)
    {
        _levelsGap = levelsGap;
        PreferredWidth = 16;
        Children = [_fill.DockTop()];
    }

    public float GetFillSize(PassLevel level)
    {
        var onTheWay = level is { IsLast: false, Needed: > 0 } ? _levelsGap * level.Progress / level.Needed : 0;
        return LevelDisc.Diameter / 2 + (LevelDisc.Diameter + _levelsGap) * Math.Max(0, level.Index) + onTheWay;
    }

    public void Show(PassLevel level, bool isAnimated)
    {
        this.KillTweens();
        if (isAnimated)
            this.Animate(() => _fill.Height, GetFillSize(level), FillSeconds, size => _fill.PreferredHeight = size);
        else
            _fill.PreferredHeight = GetFillSize(level);
    }
}
