namespace Velvetine;

public enum FetchStatus { Success, Pending, Throttled, Error, UnknownFailure }

/// <summary>Holds one JSON text for each configuration key, which the operators change without a new build.</summary>
public interface IRemoteConfigService
{
    /// <summary>Values younger than <paramref name="cacheExpiration"/> need no new request.</summary>
    Task<FetchStatus> Fetch(TimeSpan cacheExpiration, TimeSpan timeout);

    /// <summary>Puts the fetched values into use, also for later runs whose fetch fails.</summary>
    void Activate();

    /// <summary>The empty text for an unknown key.</summary>
    string GetValue(string key);

    /// <summary>By id and token an operator addresses values to a single tester. Null where the service has none.</summary>
    Task<string?> GetInstallationId();

    Task<string?> GetInstallationToken();
}
