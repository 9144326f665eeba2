namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public readonly partial record struct Version
{
    public static bool IsGreaterThanOrEqual(Version baseVersion, Version currentVersion) => currentVersion >= baseVersion;

    public bool IsGreaterThanOrEqual(Version baseVersion) => this >= baseVersion;

    public bool IsGreaterThan(Version compared) => this > compared;
}
