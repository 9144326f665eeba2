namespace Velvetine;

/// <summary>What the game calls itself in requests to the server.</summary>
public sealed class EnvironmentBase
{
    // The server keeps content and purchases per phone platform and knows no desktop.
    public string Platform() => "Android";
}

/// <summary>Holds the one environment of this build.</summary>
public static class AppEnvironment
{
    static readonly EnvironmentBase Environment = new();

    public static EnvironmentBase GetEnvironment() => Environment;
}
