namespace Velvetine;

// What the game never sends, or is never told. Field names are the backend's keys.

public sealed class BindGoogleRequest() : BindRequest("sync/bindGoogle")
{
    public string? googleToken;
}

public sealed class BindGenericRequest() : BindRequest("sync/bindGeneric")
{
    public string? genericId;
    public SsaSNType genericSnType;
}

public sealed class BindGenericIosFixRequest() : BindRequest("sync/bindGenericIosFix")
{
    public string? genericIdNew;
    public string? genericIdOld;
    public SsaSNType genericSnType;
}

public sealed class BindIosRequest() : BindRequest("sync/bindIos")
{
    public SsaIosLoginParams? iosLoginParams;
}

public sealed class BindIosAppleSignInRequest() : BindRequest("sync/bindIosAppleSignIn")
{
    public SsaIosSignInParam? iosSignInParam;
}

public sealed class SsaIosLoginParams
{
    public string? publicKeyUrl;
    public string? signature;
    public string? salt;
    public string? timestamp;
    public string? gameCenterPlayerId;
    public string? name;
}

public sealed class SsaIosSignInParam
{
    public string? identityToken;
    public string? authorizationCode;
}
