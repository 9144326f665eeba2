namespace Velvetine;

/// <summary>Something that a kill can interrupt, and that the next start lets the player finish first.</summary>
public interface IStartGameProcess
{
    string Id { get; }

    bool IsNeedToAwait { get; }

    /// <summary>Ends when the player has finished it.</summary>
    Task StartProcess();
}
