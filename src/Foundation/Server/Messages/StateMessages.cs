using Newtonsoft.Json;

namespace Velvetine;

// Requests and replies that keep the player's state on the server. Field names are the backend's keys.

public sealed class InstallRequest() : ClientRequest<SsaRestInstallResult>(Endpoint.Synchronization, "sync/install")
{
    public string? deviceId;
}

public sealed class GetStateRequest() : ClientRequestWithToken<SsaRestInstallResult>(Endpoint.Synchronization, "sync/getState");

public sealed class SetPartialStateRequest()
    : ClientRequestWithToken<SsaRestOkSendState>(Endpoint.Synchronization, "sync/setPartialState")
{
    public SsaPublicPlayerState? state;
    public long lastStateId;
}

public sealed class SetStateGzipRequest()
    : ClientRequestWithToken<SsaRestSetStateResult>(Endpoint.Synchronization, "sync/setStateGzip")
{
    public byte[]? state;
    public long lastStateId;
    [OptionalParameter] public SsaDtoKorbPushInfo? korbPushInfo;
}

public sealed class ResolveStateConflictWithFullStateRequest()
    : ClientRequestWithToken<SsaRestInstallResult>(Endpoint.Synchronization, "sync/resolveStateConflictWithFullState")
{
    public string? selectedStateId;
}

public sealed class ArchiveMeRequest()
    : ClientRequestWithToken<SsaOk>(Endpoint.Synchronization, "sync/archiveMe"), IKeepsPlayerWaiting
{
    [OptionalParameter] public List<string>? snIdsToDelete;
}

public sealed class SetKorbPushInfoRequest() : ClientRequestWithToken<SsaOk>(Endpoint.Synchronization, "sync/setKorbPushInfo")
{
    public SsaDtoKorbPushInfo? korbPushInfo;
}

public sealed class SsaOk;

/// <summary>One profile as the server holds it.</summary>
public sealed class SsaRestLongUserState
{
    public string? userId;

    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public SsaPublicPlayerState playerState = [];

    /// <summary>The version that the server gave the state; 0 while it has none.</summary>
    public long stateId;

    public int unreadMessages;
    public SsaSnInfo? sn;
}

public sealed class SsaRestInstallResult
{
    // Required, because a reply without them would be taken for a profile without progress.
    [JsonRequired] public string token = "";
    [JsonRequired] public SsaRestLongUserState playerState = new();

    public SsaRestOkSendStateAdditional? moreInfo;
}

public sealed class SsaRestOkSendState
{
    [JsonRequired] public long stateId;
    public string? token;
    public SsaRestOkSendStateAdditional? moreInfo;
}

public sealed class SsaRestOkSendStateAdditional
{
    public int ironRewardsLeft;
    public bool personalMessagesEnabled;
}

/// <summary>The answer to a full upload: one of the two fields is set.</summary>
public sealed class SsaRestSetStateResult
{
    public SsaRestOkSendState? ifBindOk;
    public SsaRestBindConflict? ifConflict;
}

public enum SsaSingleConflictType { UNBIND, MANUAL_SET }

/// <summary>The profiles to choose between; the one under <see cref="clientStateId"/> is the device's own.</summary>
public sealed class SsaRestBindConflict
{
    public Dictionary<string, SsaRestLongUserState> conflictChoices = [];
    public string clientStateId = "";
    public SsaSingleConflictType singleConflict;

    /// <summary>The choice that is not the device's own, or the only one there is.</summary>
    public string GetServerKey() =>
        conflictChoices.Keys.LastOrDefault(key => key != clientStateId) ?? conflictChoices.Keys.Single();
}

public sealed class SsaDtoKorbPushInfo
{
    public string? userId;
    public string? deviceId;
    public string? deviceToken;
}
