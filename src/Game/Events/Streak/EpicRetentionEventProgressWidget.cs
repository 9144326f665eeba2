using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The days of the streak as discs: punched, under way, or still to come.</summary>
public sealed class EpicRetentionEventProgressWidget : Column
{
    const int NormalSizeThreshold = 9, MaxDays = 12;
    const float RingSeconds = 0.4f;

    readonly EpicRetentionEventManager _event;
    readonly float _side;

    public EpicRetentionEventProgressWidget(EpicRetentionEventManager streak)
    {
        _event = streak;
        var days = streak.StateId == State.WaitForMatch ? streak.Data.streak : streak.Config.streakTargetCount;
        var isSmall = days > NormalSizeThreshold;
        _side = isSmall ? 136 : 176;
        Spacing = 16;
        Children = [.. Enumerable.Range(0, Math.Clamp(days, 0, MaxDays)).Select(Day).Chunk(isSmall ? 4 : 3).Select(Linked)];
    }

    static Row Linked(Node[] days) => Ui.CenteredRow(14, [.. days.SelectMany(day => new[] { Dots(), day }).Skip(1)]);

    static Row Dots() =>
        Ui.CenteredRow(13, [.. Enumerable.Range(0, 4).Select(_ => new Shape(Look.Line, Corners.Full).Square(8))]);

    Node Day(int index)
    {
        var isToday = index == _event.Data.streak && _event.StateId != State.Restored;
        var day = index < _event.PunchedDays ? Punched(index) : isToday ? Today() : ToCome(index);
        return day.Square(_side);
    }

    Node Punched(int index)
    {
        var punch = Ui.Icon(Icons.Punched, _side * 1.15f).Colored(Look.Cherry).Floating();
        punch.Rotation = index % 2 * -12;
        if (index == _event.PunchedDays - 1)
            punch.LandLikeAPunch(delay: RingSeconds);
        return new Plate(Tone.Lilac, Corners.Full).Holding(punch).Named("punched");
    }

    Node Today()
    {
        var (done, target) = (_event.Data.questCompleteCount, _event.Data.questTargetCountCached);
        var ring = new ProgressRing(_event.StateId == State.OnHold ? Look.InkSoft : Look.Cherry, thickness: _side / 8);
        ring.Animate(() => 0, done / (float)Math.Max(1, target), RingSeconds, share => ring.Progress = share).BoundTo(ring);
        return Ui.Stack([ring, Ui.Heading().Showing($"{done}/{target}").OneLine().Centered().Fill(_side / 6)]);
    }

    static Node ToCome(int index) => new Plate(Tone.Paper2, Corners.Full)
        .Holding(Ui.Label("epic_retention_day").Filling("dayIndex", index + 1).Soft().OneLine().Centered().Fill(16));
}
