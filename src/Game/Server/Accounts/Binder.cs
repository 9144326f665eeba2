using System.Text;
using Velvetine.Archives;

namespace Velvetine;

/// <summary>Finds out who the player is on one network, and says so in that network's bind request.</summary>
public abstract class Binder(SsaSNType network)
{
    public SsaSNType Network => network;

    /// <summary>An obsolete network is never offered to the player.</summary>
    public virtual bool obsolete => false;

    /// <summary>Null when no account could be had.</summary>
    public abstract Task<BindRequest?> CreateRequest();
}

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

/// <summary>Binds to the advertising id. A desktop has none of its own, so only one given in the settings counts.</summary>
public sealed class GoogleAdvertisementBinder(string? advertisementId) : Binder(SsaSNType.G_ADV)
{
    public override bool obsolete => true;

    public override Task<BindRequest?> CreateRequest() => Task.FromResult<BindRequest?>(
        GetProtectedIdentifier() is { } id ? new BindGoogleAdvRequest { googleAdvId = id } : null);

    // Platforms report nothing but zeros and hyphens when tracking is off.
    string? GetProtectedIdentifier() => advertisementId is { } id && id.Any(letter => letter is not ('0' or '-'))
        ? $"{Crc32.Of(Encoding.ASCII.GetBytes(id))}{id}"
        : null;
}
