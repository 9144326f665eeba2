namespace Velvetine;

/// <summary>The hub: builds every manager, publishes them, ticks them once a second and saves.</summary>
public sealed partial class Game
{
    public static PlatformServices Platform
    {
        get => field ?? throw new InvalidOperationException("The game has no platform yet");
        set;
    }
}
