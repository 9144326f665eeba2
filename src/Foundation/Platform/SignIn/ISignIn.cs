namespace Velvetine;

/// <summary>Signing in with one social network. Its tasks fail with a <see cref="KORBError"/>.</summary>
public interface ISignIn
{
    bool IsLoggedIn();

    /// <summary>Shows the network's sign-in.</summary>
    Task<SignInCredential> Login();

    /// <summary>The id of the account that is signed in.</summary>
    Task<string?> GetCurrentUser();

    Task<string> GetAccessToken();
    void Logout();
}

public sealed record SignInCredential(string UserIdentifier, string AccessToken)
{
    /// <summary>Keeps the token out of logs.</summary>
    public override string ToString() => UserIdentifier;
}

/// <summary>A failure of the publisher's services kit.</summary>
public sealed class KORBError(int code, string description, string domain) : Exception($"{description} ({domain} {code})")
{
    public int Code => code;
    public string Description => description;
    public string Domain => domain;

    /// <summary>The player thought better of it.</summary>
    public bool IsCancellation { get; init; }
}
