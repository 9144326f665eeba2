namespace Velvetine;

public enum BundlesLoadingError
{
    None,
    Network,
    DiskStorage,
    MissingContent,
    LoadCancelled,
    Unknown,
}

/// <summary>A bundle is neither in the cache nor offered by the server, although the device is online.</summary>
public sealed class MissingContentException(string message) : Exception(message);

/// <summary>The device has no room for content.</summary>
public sealed class NoDiskSpaceException(string message) : Exception(message);
