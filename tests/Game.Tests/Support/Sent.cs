namespace Velvetine.Tests;

/// <summary>What the analytics service has received since the game was started.</summary>
static class Sent
{
    public static List<SentEvent> Named(string name) => [.. Game.Platform.Analytics.Events.Where(sent => sent.Name == name)];
}
