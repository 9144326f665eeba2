namespace Velvetine;

/// <summary>A backend call that was refused or never answered.</summary>
public sealed class NetworkException(string? description, string? code = null) : Exception(description ?? "No reply")
{
    public const string NoInternetDescription = "No Internet";

    /// <summary>The backend's error code, the HTTP status of a failed GET, or null.</summary>
    public readonly string? code = code;

    public readonly string? description = description;

    public override string ToString() => $"NetworkException:\n{description}";
}

public static class SynchronizationError
{
    public const string WrongToken = "WRONG_TOKEN";
    public const string WrongVersion = "WRONG_VERSION";
    public const string OldToken = "OLD_TOKEN";
    public const string CantLoginUserUsingSN = "CANT_LOGIN_USER_USING_SN";
    public const string StateConflict = "STATE_CONFLICT";
    public const string NoConflict = "NO_CONFLICT";
    public const string UnknownUser = "UNKNOWN_USER";
    public const string WrongStateVersion = "WRONG_STATE_VERSION";
    public const string AggIdNotFound = "AGG_ID_NOT_FOUND";
}
