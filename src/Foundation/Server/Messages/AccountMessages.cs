using Newtonsoft.Json;

namespace Velvetine;

// Requests and replies that tie a profile to a social account. Field names are the backend's keys.

public enum SsaSNType { NONE, G, I, F, G_ADV, I_S }

/// <summary>The social account that a profile is bound to.</summary>
public sealed class SsaSnInfo
{
    public string? id;
    public SsaSNType type;

    public static string GetSocialNetworkTypeName(SsaSNType type) => type switch
    {
        SsaSNType.NONE => "None",
        SsaSNType.G => "Google Play",
        SsaSNType.I => "Game Center",
        SsaSNType.F => "Facebook",
        SsaSNType.G_ADV => "Google adv",
        SsaSNType.I_S => "Apple",
        _ => "",
    };
}

/// <summary>What the bind requests of all networks end with.</summary>
public abstract class BindRequest(string method)
    : ClientRequestWithToken<SsaRestBindResult>(Endpoint.Synchronization, method), IKeepsPlayerWaiting
{
    /// <summary>The key of the profile to keep, when the bind is repeated after a conflict.</summary>
    [OptionalParameter] public string? selectedState;

    public bool updateToken;
}

public sealed class BindFbRequest() : BindRequest("sync/bindFb")
{
    public SsaFbLoginParam? fbLoginParams;
}

public sealed class BindGoogle2Request() : BindRequest("sync/bindGoogle2")
{
    public string? googleId;
}

public sealed class BindGoogleAdvRequest() : BindRequest("sync/bindGoogleAdv")
{
    public string? googleAdvId;
}

public sealed class UnBindSnRequest()
    : ClientRequestWithToken<SsaRestInstallResult>(Endpoint.Synchronization, "sync/unBindSn"), IKeepsPlayerWaiting;

public sealed class GetGAdvStateInfoRequest()
    : ClientRequest<SsaGAdvSnTypePresentInfo>(Endpoint.Synchronization, "sync/getGAdvStateInfo")
{
    public string? googleAdvId;
}

/// <summary>The answer to a bind: one of the three fields is set.</summary>
public sealed class SsaRestBindResult
{
    public SsaRestInstallResult? ifBindOk;
    public SsaRestBindConflict? ifConflict;
    public SsaRestUpdateTokenResult? ifUpdateToken;
}

public sealed class SsaRestUpdateTokenResult
{
    [JsonRequired] public string token = "";
}

public sealed class SsaGAdvSnTypePresentInfo
{
    public bool isPresent;
}

public sealed class SsaFbLoginParam
{
    public string? facebookAccessToken;
    public string? faceBookUserId;
}

public static class SsaSNTypeExtensions
{
    extension(SsaSNType network)
    {
        public string DisplayName => SsaSnInfo.GetSocialNetworkTypeName(network);
    }
}
