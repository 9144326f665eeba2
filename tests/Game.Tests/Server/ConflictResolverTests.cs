using static Velvetine.ConflictResolutionResult;

namespace Velvetine.Tests;

public sealed class ConflictResolverTests
{
    public sealed record Save(long Id = 1, int Installed = 1, int Saved = 1, int Gems = 0, bool Played = true)
    {
        public string Version { get; init; } = "0.0.1";
        public bool HasPlayer { get; init; } = true;
        public string? Chats { get; init; }
        public bool HasPaid { get; init; }
        public bool HasRestored { get; init; }

        public SsaRestLongUserState ToState()
        {
            var state = new SsaPublicPlayerState { ["__version"] = Version, ["last_saved"] = $"2027-03-0{Saved}T00:00:00Z" };
            var player = new
            {
                UserId = "u",
                InstallDate = new DateTime(2027, 1, Installed),
                Gems,
                FirstChatStarted = Played,
                HasBoughtSomething = HasPaid,
                HasRestoredPurchase = HasRestored,
            };
            if (HasPlayer)
                state["PlayerData"] = Json.Write(player);
            if (Chats != null)
                state["ChatsManagerData"] = Chats;
            return new() { stateId = Id, playerState = state };
        }
    }

    static readonly (Save, Save, ConflictResolutionResult)[] Conflicts =
    [
        (new(Id: 0, Played: false), new(Id: 0), Local),
        (new(Id: 0, Played: false), new(Played: false), Server),
        (new(Id: 0) { Version = "0.0.0" }, new(), Server),
        (new(Id: 0, Played: false), new() { Version = "0.0.0" }, Local),
        (new(Id: 0), new(Played: false), Local),
        (new(Id: 0), new(), ResolutionNotAvailable),
        (new(Id: 0, Played: false) { Chats = """{"chatStates":{"mei":{"State":0}}}""" }, new(), Server),
        (new(Id: 0, Played: false) { Chats = """{"chatStates":{"mei":{"LastOpenedTime":"2027-03-01"}}}""" }, new(),
            ResolutionNotAvailable),
        (new(Id: 0, Played: false) { Chats = """{"unmatchedStates":{"mei":{"LastOpenedTime":"2027-03-01"}}}""" }, new(),
            ResolutionNotAvailable),
        (new(Id: 0, Played: false) { HasPaid = true }, new(), ResolutionNotAvailable),
        (new(Id: 0, Played: false) { HasRestored = true }, new(), Server),
        (new(Saved: 9), new(Installed: 2), ResolutionNotAvailable),
        (new(), new() { HasPlayer = false }, ResolutionNotAvailable),
        (new(Saved: 2), new(Id: 2, Gems: 5), Local),
        (new(Gems: 5), new(Saved: 2), Server),
        (new(Gems: 5), new() { Version = "0.0.2" }, ResolutionNotAvailable),
        (new(), new(Id: 2) { Version = "0.0.2" }, Local),
        (new(), new(Id: 2), Server),
        (new() { HasPlayer = false }, new() { HasPlayer = false }, UpToDate),
    ];

    [TestCaseSource(nameof(Conflicts))]
    public void The_first_rule_that_fits_decides((Save Local, Save Server, ConflictResolutionResult Result) conflict) =>
        Assert.That(
            ConflictResolver.TryToResolveStateConflict(conflict.Local.ToState(), conflict.Server.ToState()),
            Is.EqualTo(conflict.Result));
}
