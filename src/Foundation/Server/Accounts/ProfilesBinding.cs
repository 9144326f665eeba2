namespace Velvetine;

public enum BindResult { Success, Failure, Canceled }

/// <summary>Attaches the profile to a social account, so that it can move to another device, and detaches it again.</summary>
public sealed class ProfilesBinding(Synchronization sync)
{
    const string LogChannel = "Sync.Binding";

    // In the order in which the networks are offered.
    readonly Binder[] _binders =
        [new GoogleAdvertisementBinder(sync.Settings.advertisementId), new GooglePlayGamesBinder(sync), new FacebookBinder(sync)];

    public IEnumerable<SsaSNType> GetAvailableSocialNetworks() => _binders
        .Where(binder => !binder.obsolete)
        .Select(binder => binder.Network)
        .Where(sync.Settings.enabledNetworkTypes.Contains);

    public bool IsLoggedIn() => GetAvailableSocialNetworks().Contains(sync.Metadata.socialNetworkType);

    /// <summary>The player's own bind. The server gets the latest state first, since its answer replaces the save.</summary>
    public async Task<BindResult> BindSocialNetwork(SsaSNType network)
    {
        var patience = new Patience(sync.Life);
        return await sync.StateManagement.SendWhileThePlayerWaits()
            ? await Rebind(network, patience: patience)
            : Fail("Partial state before synchronization failed");
    }

    /// <summary>A bind without an upload before it, for flows that have just made one or whose token would be refused.</summary>
    /// <param name="patience">Of the player who waits for it; null in the background.</param>
    public async Task<BindResult> Rebind(SsaSNType network, bool forceResolutionToServer = false, Patience? patience = null)
    {
        if (!sync.Settings.enabledNetworkTypes.Contains(network))
            return Fail($"You're trying to bind to social network that's not enabled: {network}");
        if (FindBinder(network) is not { } binder)
            return Fail($"Cannot find binder for social network type {network}");

        // An upload in between would outdate the choices of a conflict.
        using var block = sync.Blocker.BlockSynchronizationRequests();
        try
        {
            return await Bind(new(binder, forceResolutionToServer, patience));
        }
        catch (KORBError e) when (e.IsCancellation)
        {
            return BindResult.Canceled;
        }
        catch (NetworkException e)
        {
            return Fail($"Something went wrong with Bind request.\nResult: {e.description}");
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            return Fail($"Bind failed with exception:\n{e}");
        }
    }

    public async Task<bool> UnbindSocialNetwork()
    {
        var patience = new Patience(sync.Life);
        if (!await sync.StateManagement.SendWhileThePlayerWaits())
            return false;

        using var block = sync.Blocker.BlockSynchronizationRequests();
        var binder = FindBinder(sync.Metadata.socialNetworkType);
        try
        {
            var reply = await sync.Send(new UnBindSnRequest());
            sync.StoreToken(reply.token);
            sync.StateManagement.AdoptProfile(reply.playerState);
            (binder as KORBAuthBinder)?.Logout();
            await patience.Await(sync.LaunchFlow.SendFullStateAsync(forceServerIfConflict: true));
            return true;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Unbind failed with exception:\n{e}", LogChannel);

            // Only the reply may have got lost. An upload finds out whose profile this is now.
            sync.StateManagement.ResendEverything();
            sync.StateManagement.RequireSynchronization(important: true);
            return false;
        }
    }

    /// <summary>Wins back a profile that an earlier version of the game bound to the advertising id.</summary>
    public async Task BindGoogleAdvIfNeededAsync()
    {
        if (!sync.Settings.enabledNetworkTypes.Contains(SsaSNType.G_ADV) || sync.Metadata.socialNetworkType != SsaSNType.G_ADV)
            return;
        try
        {
            if ((await sync.Send(new GetGAdvStateInfoRequest { googleAdvId = sync.Settings.advertisementId })).isPresent)
                await Rebind(SsaSNType.G_ADV);
        }
        catch (Exception e) when (e is NetworkException or ArgumentNullException)
        {
            // The game starts just as well without.
        }
    }

    Binder? FindBinder(SsaSNType network) => _binders.FirstOrDefault(binder => binder.Network == network);

    async Task<BindResult> Bind(Attempt attempt, string? selectedState = null, bool triedLogOut = false)
    {
        if (await PlayersTurn(attempt, attempt.Binder.CreateRequest()) is not { } request)
            return Fail("binder.IsAvailableAsync returned false");

        request.selectedState = selectedState;
        try
        {
            return await Process(await sync.Send(request));
        }
        catch (NetworkException e) when (triedLogOut)
        {
            return Fail($"Something went wrong with google play games Bind request after logout.\nResult: {e.description}");
        }
        catch (NetworkException e) when (e.code == SynchronizationError.CantLoginUserUsingSN && attempt.Binder is KORBAuthBinder kit)
        {
            kit.Logout();
            return await Bind(attempt, selectedState, triedLogOut: true);
        }

        async Task<BindResult> Process(SsaRestBindResult reply)
        {
            if (reply.ifUpdateToken is { } renewed)
                sync.StoreToken(renewed.token);
            else if (reply.ifBindOk is { } bound)
                await TakeOver(bound, isDevicesOwn: selectedState == null, attempt.Patience);
            else if (reply.ifConflict is { } conflict && selectedState == null)
                return await ResolveBindConflictAsync(attempt, conflict);
            else
                return BindResult.Failure;
            return BindResult.Success;
        }
    }

    async Task TakeOver(SsaRestInstallResult bound, bool isDevicesOwn, Patience? patience)
    {
        sync.StoreToken(bound.token);
        sync.StateManagement.AdoptProfile(bound.playerState);
        if (bound.playerState.playerState.IsEmpty())
        {
            var upload = sync.LaunchFlow.SendFullStateAsync();
            await (patience?.Await(upload) ?? upload);
        }
        if (isDevicesOwn)
            sync.Host.OnCurrentStateBound();
    }

    /// <summary>The account already holds a profile.</summary>
    async Task<BindResult> ResolveBindConflictAsync(Attempt attempt, SsaRestBindConflict conflict)
    {
        var choice = attempt.ForceResolutionToServer || conflict.conflictChoices.Count == 1
            ? ConflictResolutionResult.Server
            : await PlayersTurn(attempt, sync.ConflictsResolution.Decide(conflict, bindConflict: true));
        switch (choice)
        {
            case ConflictResolutionResult.Server:
                return await Bind(attempt, conflict.GetServerKey());
            case ConflictResolutionResult.Local or ConflictResolutionResult.UpToDate:
                var result = await Bind(attempt, conflict.clientStateId);
                if (result == BindResult.Success)
                    sync.Host.OnCurrentStateBound();
                return result;
            default:
                return choice == ConflictResolutionResult.BindCanceled ? BindResult.Canceled : BindResult.Failure;
        }
    }

    static Task<T> PlayersTurn<T>(Attempt attempt, Task<T> decision) => attempt.Patience?.AwaitPlayer(decision) ?? decision;

    static BindResult Fail(string message)
    {
        Tessel.LogError(message, LogChannel);
        return BindResult.Failure;
    }

    sealed record Attempt(Binder Binder, bool ForceResolutionToServer, Patience? Patience);
}
