namespace Velvetine.Tests;

public sealed class BinderTests
{
    [TestCase("nobody", false, null)]
    [TestCase("error", false, null)]
    [TestCase("nobody", true, "NullUserIdAfterLogout")]
    [TestCase("error", true, "GetCurrentUser")]
    [TestCase("no token", false, "GetAccessToken")]
    public void A_stale_session_is_ended_and_begun_again_once(string session, bool outlivesLogout, string? failure)
    {
        using var game = TestGame.Start();
        game.ExpectError("[Sync.Binding.KORB]");
        using var sync = SecondSynchronization();

        var request = game.Await(new TestBinder(sync, new StaleSignIn(session, outlivesLogout)).CreateRequest());
        Assert.That((request as BindGoogle2Request)?.googleId, Is.EqualTo(failure == null ? "fresh" : null));
        Assert.That(Sent.Named(EventNames.BindError).SingleOrDefault()?["location"], Is.EqualTo(failure));
    }

    [TestCase("0000-0001", BindResult.Success, 2)]
    [TestCase("0000-0000", BindResult.Failure, 0)]
    public void The_advertising_id_is_never_offered_but_wins_its_profile_back(string id, BindResult result, int binds)
    {
        using var game = TestGame.Start();
        game.ExpectError("binder.IsAvailableAsync returned false");
        using var sync = SecondSynchronization(id);

        Assert.That(game.Await(sync.ProfilesBinding.Rebind(SsaSNType.G_ADV)), Is.EqualTo(result));
        game.Await(sync.ProfilesBinding.BindGoogleAdvIfNeededAsync());
        Assert.That(game.CountRequests("bindGoogleAdv"), Is.EqualTo(binds));
        Assert.That(sync.ProfilesBinding.IsLoggedIn(), Is.False);
    }

    static Synchronization SecondSynchronization(string? advertisementId = null) => new(
        Game.Client, Game.Storage, Game.MetadataStorage, Game.Synchronization,
        new(10, 60) { enabledNetworkTypes = [SsaSNType.G_ADV], advertisementId = advertisementId });

    sealed class TestBinder(Synchronization sync, ISignIn signIn) : KORBAuthBinder(SsaSNType.G, sync, signIn)
    {
        protected override BindRequest CreateRequest(SignInCredential credential) =>
            new BindGoogle2Request { googleId = credential.UserIdentifier };
    }

    sealed class StaleSignIn(string session, bool outlivesLogout) : ISignIn
    {
        bool _isLoggedIn = true;

        public bool IsLoggedIn() => _isLoggedIn;

        public Task<SignInCredential> Login() => Task.FromResult(new SignInCredential("fresh", "token"));

        public Task<string?> GetCurrentUser() => session == "error"
            ? throw new KORBError(1, "expired", "test")
            : Task.FromResult(session == "nobody" ? null : "stale");

        public Task<string> GetAccessToken() => throw new KORBError(2, "expired", "test");

        public void Logout() => _isLoggedIn = outlivesLogout;
    }
}
