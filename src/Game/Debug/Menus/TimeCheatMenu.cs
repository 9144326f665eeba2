namespace Velvetine;

/// <summary>Shows the clock and stores its debug offsets, which the clock doesn't follow.</summary>
public sealed class TimeCheatMenu : CheatMenu
{
    static readonly (string Words, int Seconds)[] Steps = [("+30 s", 30), ("+1 h", 3600), ("+24 h", 24 * 3600)];

    readonly TimeManager _time = Game.TimeManager;

    public TimeCheatMenu() => Children = [
        CheatUi.Words(() =>
            $"UTC: {_time.UtcNow:yyyy.MM.dd HH:mm:ss}\nLocal:{_time.Now:yyyy.MM.dd HH:mm:ss}\nOffset: {_time.DebugOffset}"),
        OffsetButtons(() => _time.DebugOffset, offset => _time.DebugOffset = offset),
        CheatUi.Words(() => $"Next session offset:\n{_time.NextSessionDebugOffset}"),
        OffsetButtons(() => _time.NextSessionDebugOffset, offset => _time.NextSessionDebugOffset = offset),
        CheatUi.Labelled("Keep between launches",
            new Switch(isOn => _time.KeepBetweenLaunches = isOn).With(it => it.SetWithoutNotify(_time.KeepBetweenLaunches))),
        CheatUi.Words("The offsets are only stored. A script's clock step moves the time.").Soft(),
    ];

    static Grid OffsetButtons(Func<TimeSpan> offset, Action<TimeSpan> store) => Ui.Grid(Steps.Length + 1, [
        .. Steps.Select(step => CheatUi.Button(step.Words, () => store(offset() + TimeSpan.FromSeconds(step.Seconds))).Stepping()),
        CheatUi.Button("Reset", () => store(TimeSpan.Zero)),
    ]);
}
