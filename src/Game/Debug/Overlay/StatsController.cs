namespace Velvetine;

/// <summary>Frame rate and memory, at the top of the screen. A game at rest needs only a few frames a second.</summary>
public sealed class StatsController : Tag
{
    const int Megabyte = 1 << 20;

    /// <summary>Outlasts a reload, as the tester's wish does.</summary>
    static bool _isWanted;

    (long Frames, double Seconds) _last;

    public StatsController() : base(tone: Tone.Night)
    {
        IsActive = _isWanted;
        BlocksTouches = false;
    }

    public void ToggleActive() => IsActive = _isWanted = !_isWanted;

    protected override void OnEnable()
    {
        _last = (Time.FrameCount, Time.Real);
        Every(1, Measure);
    }

    void Measure()
    {
        var rate = (Time.FrameCount - _last.Frames) / Math.Max(1, Time.Real - _last.Seconds);
        _last = (Time.FrameCount, Time.Real);
        Showing($"{rate:0} fps · heap {GC.GetTotalMemory(false) / Megabyte} MB · process {Environment.WorkingSet / Megabyte} MB");
    }
}
