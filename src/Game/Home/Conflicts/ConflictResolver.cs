using static Velvetine.ConflictResolutionResult;

namespace Velvetine;

/// <summary>Decides which of two saves survives, and asks the player where its rules can't tell.</summary>
public static class ConflictResolver
{
    public static async Task<ConflictResolutionResult> ResolveConflictAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
    {
        var result = bindConflict ? TryToResolveBindConflict(local, server) : TryToResolveStateConflict(local, server);
        return result == ResolutionNotAvailable
            ? await ConflictsResolutionPopup.ShowResolutionUI(local, server, bindConflict)
            : result;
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

    static (int?, string?) GemsAndName(SsaPublicPlayerState state) =>
        state.GetPlayerData() is { } player ? (player.Gems, player.Name) : default((int?, string?));

    extension(SsaPublicPlayerState state)
    {
        /// <summary>Nothing was done that the player would miss. An unreadable item may tell of anything.</summary>
        bool IsDefault() =>
            !state.ContainsKey(nameof(PlayerData))
            || (state.GetPlayerData() is { FirstChatStarted: false, HasBoughtSomething: false } && !state.HasBegunChat());

        // The player's flag tells only of chats that began on a match screen.
        bool HasBegunChat() =>
            state.ContainsKey(nameof(ChatsManagerData))
            && (state.GetObject<ChatsManagerData>() is not { } chats
                || chats.chatStates.Concat(chats.unmatchedStates).Any(chat => chat.Value.LastOpenedTime > DateTime.MinValue));
    }
}
