namespace Velvetine;

/// <summary>The game's clock, for those who only read it.</summary>
public interface ITimeManager
{
    DateTime UtcNow { get; }
    DateTime Now { get; }
}
