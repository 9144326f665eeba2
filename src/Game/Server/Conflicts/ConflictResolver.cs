using static Velvetine.ConflictResolutionResult;

namespace Velvetine;

public enum ConflictResolutionResult { Local, Server, ResolutionNotAvailable, UpToDate, BindCanceled }

/// <summary>Decides which of two saves survives, and asks the player when no rule can tell.</summary>
public static class ConflictResolver
{
    public static async Task<ConflictResolutionResult> Resolve(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
    {
        var result = bindConflict ? TryToResolveBindConflict(local, server) : TryToResolveStateConflict(local, server);
        return result == ResolutionNotAvailable ? await ResolveConflictManuallyAsync(local, server, bindConflict) : result;
    }

    public static ConflictResolutionResult TryToResolveStateConflict(SsaRestLongUserState local, SsaRestLongUserState server)
    {
        if (server.stateId == 0)
            return Local;
        if (local.stateId == 0)
            return TryToResolveBindConflict(local, server);

        var (mine, theirs) = (local.playerState, server.playerState);
        if (mine.GetFirstLaunchDate() != theirs.GetFirstLaunchDate())
            return ResolutionNotAvailable; // two installs: the newer save need not be the dearer one
        if (mine.GetLastSaveDate() != theirs.GetLastSaveDate())
            return mine.GetLastSaveDate() < theirs.GetLastSaveDate() ? Server : Local;
        if (GemsAndName(mine) != GemsAndName(theirs))
            return ResolutionNotAvailable;
        if (mine.GetVersion() != theirs.GetVersion())
            return Local;
        return local.stateId == server.stateId ? UpToDate : Server;
    }

    public static ConflictResolutionResult TryToResolveBindConflict(SsaRestLongUserState local, SsaRestLongUserState server)
    {
        if (local.playerState.IsEmpty())
            return Server;
        if (server.playerState.IsEmpty())
            return Local;
        if (local.playerState.IsDefault())
            return Server;
        return server.playerState.IsDefault() ? Local : ResolutionNotAvailable;
    }

    // PENDING(ConflictsResolutionPopup): popup.ShowResolutionUI(local, server, bindConflict)
    static async Task<ConflictResolutionResult> ResolveConflictManuallyAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict) => ResolutionNotAvailable;

    static (int?, string?) GemsAndName(SsaPublicPlayerState state) =>
        state.GetPlayerData() is { } player ? (player.Gems, player.Name) : default((int?, string?));
}
