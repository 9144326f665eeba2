using static Velvetine.ConflictResolutionResult;

namespace Velvetine;

public enum ConflictResolutionResult { Local, Server, ResolutionNotAvailable, UpToDate, BindCanceled }

/// <summary>The rules that decide which of two saves survives, where the player need not be asked.</summary>
public static class ConflictResolver
{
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

    static (int?, string?) GemsAndName(SsaPublicPlayerState state) =>
        state.GetPlayerData() is { } player ? (player.Gems, player.Name) : default((int?, string?));
}
