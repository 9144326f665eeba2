namespace Velvetine;

/// <summary>Uploads the save items that differ from the server's copy, and applies states that come from the server.</summary>
public sealed class StateManagement(Synchronization sync, Storage storage)
{
    const string LogChannel = "Sync.State";

    readonly HashSet<string> _partialStateKeys = [];
    bool _isEnabled;
    bool _isImportant;
    bool _serverMayLackItems;
    double _lastSynchronizationTime;

    /// <summary>The state last known to be on the server; before the first upload, the one about to be sent.</summary>
    public SsaPublicPlayerState localState
    {
        get => field ??= storage.GetFullState();
        set;
    }

    /// <summary>The running game's managers hold objects of a save that was replaced under them.</summary>
    public bool IsReloadDue { get; private set; }

    MetadataStorage Metadata => sync.Metadata;

    Patience FewSeconds => new(sync.Life, Client.PatienceSeconds);

    public void RequireSynchronization(bool important, params IEnumerable<string?> keys)
    {
        _isImportant |= important;
        _partialStateKeys.UnionWith(keys.OfType<string>().Where(key => key != ""));
        if (important)
            Stage.RequestFrame();
    }

    public void EnableSendPartialState()
    {
        _isEnabled = true;
        _lastSynchronizationTime = Time.Real;
    }

    /// <summary>After a full upload that did not arrive, no item may be taken to be on the server.</summary>
    public void ResendEverything() => _serverMayLackItems = true;

    /// <summary>Runs in every frame.</summary>
    public void UploadIfDue()
    {
        if (!_isEnabled || sync.Blocker.isBlocked || sync.Life.IsCancellationRequested)
            return;
        if (_isImportant || Time.Real > _lastSynchronizationTime + sync.Settings.synchronizationRequestInterval)
            SendPartialState().Forget();
    }

    /// <summary>True once the server has everything, however long that takes.</summary>
    public async Task<bool> SendPartialStateImmediatelyAsync() =>
        // A first try may be used up by mending a token or a state id.
        await SendWhenUnblocked() || await SendWhenUnblocked();

    public Task<bool> SendWhileThePlayerWaits() => FewSeconds.Await(SendPartialStateImmediatelyAsync());

    /// <summary>False when another request is still under way after a few seconds.</summary>
    public Task<bool> WaitForTurnWhileThePlayerWaits() => FewSeconds.Await(WaitUntilUnblocked());

    public void ApplyState(SsaRestLongUserState state)
    {
        var replaced = ReplaceUnreadableItems(state);
        storage.SaveStateToFileSystem(state);
        IsReloadDue |= sync.IsGameLoaded;
        ApplyMetadata(state);
        localState = new(storage.GetFullState().ExceptBy(replaced, item => item.Key));
        RequireSynchronization(important: false, replaced);
    }

    /// <summary>The server has accepted this state of the device. What changed since follows as a partial upload.</summary>
    public void KeepDeviceState(SsaRestLongUserState accepted)
    {
        localState = accepted.playerState;
        ApplyMetadata(accepted);
        RequireSynchronization(important: true);
    }

    /// <summary>Makes the save as it is now the one that the next full upload or conflict speaks for.</summary>
    public void PresentCurrentState()
    {
        localState = storage.GetFullState();
        Metadata.UpdateLastSavedDate();
    }

    /// <summary>Takes a profile over. Its items replace the device's only if they are news to the device.</summary>
    public void AdoptProfile(SsaRestLongUserState profile)
    {
        var isKnown = profile.userId == Metadata.userId && profile.stateId == Metadata.stateId;
        if (!isKnown && !profile.playerState.IsEmpty())
        {
            ApplyState(profile);
            return;
        }

        storage.Save(); // the reload that follows reads the file
        ApplyMetadata(profile);
        if (!isKnown)
            localState = storage.GetFullState();
    }

    // Refusing the whole state for one item would keep the player out of the game for good.
    List<string> ReplaceUnreadableItems(SsaRestLongUserState state)
    {
        var items = state.playerState;
        var unreadable = items.Keys.Where(key => !StateKeys.IsMetadataKey(key) && !Json.IsValid(items[key])).ToList();
        foreach (var key in unreadable)
        {
            Tessel.LogError($"The server's {key} can't be read, setting it aside in {storage.UnreadablePath}", LogChannel);
            storage.SetAside(key, Json.Write(items[key]));
            if (state.userId == Metadata.userId && storage.GetFullState().TryGetValue(key, out var own))
                items[key] = own;
            else
                items.Remove(key);
        }
        return unreadable;
    }

    void ApplyMetadata(SsaRestLongUserState state)
    {
        Metadata.userId = state.userId ?? Metadata.userId;
        Metadata.ApplyMetadataFromState(state);
    }

    async Task<bool> WaitUntilUnblocked()
    {
        while (sync.Blocker.isBlocked)
            await sync.Blocker.WaitForSyncronizationRequestsUnblock();
        sync.Life.ThrowIfCancellationRequested();
        return true;
    }

    async Task<bool> SendWhenUnblocked()
    {
        await WaitUntilUnblocked();
        _isImportant = true;
        return await SendPartialState();
    }

    /// <summary>True when the server accepted the changes or there were none.</summary>
    async Task<bool> SendPartialState()
    {
        using var block = sync.Blocker.BlockSynchronizationRequests();
        var isImportant = _isImportant;
        var keys = _partialStateKeys.ToArray();
        _isImportant = false;
        _lastSynchronizationTime = Time.Real;
        _partialStateKeys.Clear();
        try
        {
            var items = _serverMayLackItems ? storage.GetFullState() : storage.GetPartialState(keys);
            var changes = _serverMayLackItems ? items : new(localState.CompareWith(items));
            var ignorable = isImportant ? [] : sync.Settings.ignoreInNotImportantPartialRequests;
            if (changes.Keys.All(ignorable.Contains))
            {
                _partialStateKeys.UnionWith(keys.Where(changes.ContainsKey));
                return true;
            }

            var accepted = await SendUntilAnswered(changes);
            if (!accepted)
                RequireSynchronization(important: true, keys);
            return accepted;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError(
                "Unexpected exception in synchronization. This is not a normal behaviour, if you see this you should "
                + $"investigate immediately! Exception:\n{e}", LogChannel);
            RequireSynchronization(important: false, keys);
            return false;
        }
        finally
        {
            if (_isImportant)
                Stage.RequestFrame();
        }
    }

    /// <summary>Repeats one request for as long as the server recognises a repetition. False asks for a fresh one.</summary>
    async Task<bool> SendUntilAnswered(SsaPublicPlayerState changes)
    {
        Metadata.UpdateLastSavedDate();
        var request = new SetPartialStateRequest
        {
            lastStateId = Metadata.stateId,
            state = Metadata.GetStateCopyWithMetadata(changes),
        };

        for (var start = Time.Real; Time.Real - start <= sync.Settings.idempotenceTimeSeconds; await sync.PauseBeforeRetry())
        {
            try
            {
                if (await sync.TokenErrors.SendOnce(request) is { } reply)
                {
                    Accept(changes, reply.stateId);
                    return true;
                }

                Tessel.LogError(
                    "SetPartial request result is null. This is not a normal behaviour, if you see this you should "
                    + "investigate immediately!", LogChannel);
                await sync.PauseBeforeRetry();
                return false;
            }
            catch (NetworkException e) when (IsStateConflict(e))
            {
                Tessel.LogError(
                    $"Exception during setPartial request, code: {e.code}. "
                    + $"State conflict here means that client sends a wrong state id for some reason.\n{e}", LogChannel);
                await SendFullStateUntilSuccess();
                return false;
            }
            catch (NetworkException)
            {
                // Being offline is no error: try again.
            }
        }

        Tessel.LogError("Didn't have connection for idempotence period, switching to get state requests", LogChannel);
        if (await HasServerMovedOn(request.lastStateId))
            await SendFullStateUntilSuccess();
        return false;
    }

    void Accept(SsaPublicPlayerState changes, long stateId)
    {
        localState = new(localState.MergeWith(changes));
        _serverMayLackItems = false;
        Metadata.stateId = stateId;
        Metadata.Save();
    }

    async Task<bool> HasServerMovedOn(long lastStateId)
    {
        while (true)
        {
            try
            {
                return (await sync.Send(new GetStateRequest())).playerState.stateId != lastStateId;
            }
            catch (NetworkException e) when (IsStateConflict(e))
            {
                return true;
            }
            catch (NetworkException e) when (TokenErrorsHandler.IsTokenError(e))
            {
                return false; // a fresh upload mends it; asking again would not
            }
            catch (NetworkException)
            {
                await sync.PauseBeforeRetry();
            }
        }
    }

    async Task SendFullStateUntilSuccess()
    {
        while (!await sync.LaunchFlow.SendFullStateAsync(forceReloadIfResolvedToServer: true))
            await sync.PauseBeforeRetry();
    }

    static bool IsStateConflict(NetworkException e) =>
        e.code is SynchronizationError.StateConflict or SynchronizationError.WrongStateVersion;
}
