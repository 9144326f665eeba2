namespace Velvetine;

/// <summary>One level of the ladder: punched, broken-hearted, or its number, in ink if it is the next.</summary>
public sealed class MiniGameAttemptCell : Plate
{
    public MiniGameAttemptCell(int number, LevelState state, bool isAvailableToPlay)
        : base(isAvailableToPlay && state == LevelState.None ? Tone.Ink : Tone.Paper2, Look.TabCorner)
    {
        Name = $"level_{number}_{state}".ToLowerInvariant();
        Node mark = state switch
        {
            LevelState.Completed => Ui.Icon(Icons.Punched, 80).Colored(Look.Cherry),
            LevelState.Failed => Ui.Icon(Icons.HeartBreak, 62).Soft(),
            _ => Ui.Heading().Showing($"{number}").Pin(Align.Center).With(text => text.Alpha = isAvailableToPlay ? 1 : 0.5f),
        };
        Children = [mark];
    }
}
