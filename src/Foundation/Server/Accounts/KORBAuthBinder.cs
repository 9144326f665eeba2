namespace Velvetine;

/// <summary>A binder that signs the player in. A session that has gone stale is ended and begun again, once.</summary>
public abstract class KORBAuthBinder(SsaSNType network, Synchronization sync, ISignIn signIn) : Binder(network)
{
    const string LogChannel = "Sync.Binding.KORB";

    public void Logout() => signIn.Logout();

    public override async Task<BindRequest?> CreateRequest() =>
        await SignIn(triedLogOut: false) is { UserIdentifier.Length: > 0 } credential ? CreateRequest(credential) : null;

    protected abstract BindRequest CreateRequest(SignInCredential credential);

    async Task<SignInCredential?> SignIn(bool triedLogOut)
    {
        if (!signIn.IsLoggedIn())
            return await Attempt(signIn.Login, "Login", "error logging in:");

        KORBError? error = null;
        try
        {
            if (await signIn.GetCurrentUser() is { Length: > 0 } user)
                return await Attempt(WithToken(user), "GetAccessToken", "couldn't get access token. Error:");
        }
        catch (KORBError e)
        {
            error = e;
        }

        if (!triedLogOut)
        {
            Logout();
            return await SignIn(triedLogOut: true);
        }

        if (error == null)
            Report("NullUserIdAfterLogout", "auth failed, log out didn't help", null);
        else
            Report("GetCurrentUser", $"couldn't get user. Error: {error.Message}", error);
        return null;
    }

    Func<Task<SignInCredential>> WithToken(string user) => async () => new(user, await signIn.GetAccessToken());

    async Task<SignInCredential?> Attempt(Func<Task<SignInCredential>> step, string location, string failure)
    {
        try
        {
            return await step();
        }
        catch (KORBError e)
        {
            Report(location, $"{failure} {e.Message}", e);
            if (e.IsCancellation)
                throw;
            return null;
        }
    }

    void Report(string location, string failure, KORBError? error)
    {
        Tessel.LogError($"Binder {Network.DisplayName} {failure}", LogChannel);
        sync.Host.OnSendBindErrorAnalytics(Network, location, error);
    }
}

public sealed class FacebookBinder(Synchronization sync) : KORBAuthBinder(SsaSNType.F, sync, Game.Platform.FacebookSignIn)
{
    protected override BindRequest CreateRequest(SignInCredential credential) => new BindFbRequest
    {
        fbLoginParams = new() { facebookAccessToken = credential.AccessToken, faceBookUserId = credential.UserIdentifier },
    };
}

public sealed class GooglePlayGamesBinder(Synchronization sync) : KORBAuthBinder(SsaSNType.G, sync, Game.Platform.GoogleSignIn)
{
    protected override BindRequest CreateRequest(SignInCredential credential) =>
        new BindGoogle2Request { googleId = credential.UserIdentifier };
}
