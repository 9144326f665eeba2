namespace Velvetine;

/// <summary>The game's side of synchronization: starts it, forwards wishes, and answers with popups and reloads.</summary>
public sealed partial class SynchronizationWrapper(
    Client client, Storage storage, MetadataStorage metadataStorage, RemoteConfigController remoteConfig)
    : ISynchronizationHost, IDisposable
{
    const float DefaultIdempotenceMinutes = 175;

    Synchronization? _synchronization;
    bool _isEligibleForBindReward;

    /// <summary>The player has bound a profile that was bound to no account before.</summary>
    public event Action? onBindRewardCanBeClaimed;

    /// <summary>False while the saved state may be about to be replaced, and once it has been deleted.</summary>
    public bool IsStateSettled => _synchronization is { Life.IsCancellationRequested: false, Blocker.isBlocked: false };

    Synchronization Started => _synchronization ?? throw new InvalidOperationException("Synchronization has not started");

    /// <summary>True when the server knows this device's profile and the game may load; otherwise call again.</summary>
    public async Task<bool> SynchronizeAsync()
    {
        try
        {
            var config = await client.GetConfigServerData();
            _synchronization ??= Create(config);
        }
        catch (NetworkException)
        {
            return false;
        }
        return await _synchronization.LaunchFlow.StartSynchronizationAsync();
    }

    /// <param name="important">Upload in the next frame rather than at the end of the interval.</param>
    /// <param name="keys">The chat histories that changed; all other items are compared anyway.</param>
    public void RequireSynchronization(bool important, params string[] keys) =>
        _synchronization?.StateManagement.RequireSynchronization(important, keys);

    public Task<bool> SendPartialStateImmediatelyAsync() => Started.StateManagement.SendPartialStateImmediatelyAsync();

    /// <summary>
    /// True once the server has accepted the running game's state, so that no conflict that is open now can undo it.
    /// Whoever has granted something paid for waits for this before telling the seller.
    /// </summary>
    /// <param name="isPlayerWaiting">Gives up after a few seconds rather than hours.</param>
    public async Task<bool> TrySecureStateAsync(bool isPlayerWaiting = false)
    {
        var state = Started.StateManagement;
        var upload = isPlayerWaiting ? state.SendWhileThePlayerWaits() : state.SendPartialStateImmediatelyAsync();
        return await upload && !state.IsReloadDue;
    }

    public IEnumerable<SsaSNType> GetAvailableSocialNetworks() => Started.ProfilesBinding.GetAvailableSocialNetworks();

    public bool IsLoggedIn() => Started.ProfilesBinding.IsLoggedIn();

    public Task<BindResult> BindSocialNetwork(SsaSNType network)
    {
        _isEligibleForBindReward = !IsLoggedIn();
        return Started.ProfilesBinding.BindSocialNetwork(network);
    }

    public Task<bool> UnbindSocialNetwork() => Started.ProfilesBinding.UnbindSocialNetwork();

    public Task<bool> DeleteUserDataAsync() => Started.Deletion.DeleteUserDataAsync();

    /// <summary>Follows the server's deletion of the profile: wipes the device, says so, and ends the game.</summary>
    public async Task WipeDeviceAndQuit()
    {
        storage.DeleteData();
        Game.LocalStorage.DeleteData();
        Log.Guard(Game.Platform.Analytics.Clear);
        metadataStorage.DeleteData(); // last: after a kill it brings the next start back here
        Preferences.ResetProfile();

        var farewell = UniversalPopUpView.ShowWarning(
            UniversalPopUpView.NoSubType, "delete_acc_popup_subtitle".Localize(), "delete_acc_popup_title");
        farewell.StaysOnTop = true;
        await farewell.ClosedAsync;
        Stage.Quit();
    }

    /// <summary>Starts the game anew from its save files.</summary>
    public void ReloadGame()
    {
        Dispose();
        Game.Reload();
    }

    public void Dispose() => _synchronization?.Dispose();

    void ISynchronizationHost.UnloadGame()
    {
        storage.Save();
        SyncPopups.Wait(UniversalPopUpView.SyncUnloadGameWaitPopup);
    }

    Task<ConflictResolutionResult> ISynchronizationHost.ResolveConflictAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict) =>
        Game.Instance.ResolveConflictAsync(local, server, bindConflict);

    Task ISynchronizationHost.GameWillReloadAfterErrorPopup() =>
        SyncPopups.Tell(UniversalPopUpView.SyncReloadAfterErrorPopup, "connection_lost_restart".Localize());

    Task ISynchronizationHost.ShowSignOutMessage() => SyncPopups.Tell(
        UniversalPopUpView.SyncConflictError3Popup, "conflict_error3".Localize(), "conflict_warning", enableCloseButton: true);

    Task ISynchronizationHost.ShowLocalProfileMessage(SsaSNType network) => SyncPopups.Tell(
        UniversalPopUpView.ShowLocalProfilePopup, "link_acc_failure_message".Localize("snName", network.DisplayName),
        "conflict_warning", enableCloseButton: true);

    void ISynchronizationHost.OnSendBindErrorAnalytics(SsaSNType network, string errorLocation, KORBError? error) =>
        Game.AnalyticsController.SendEvent(EventNames.BindError,
            (ParameterNames.Type, network),
            (ParameterNames.Location, errorLocation),
            (ParameterNames.Code, error?.Code ?? 0),
            (ParameterNames.Description, error?.Description ?? ""),
            (ParameterNames.Domain, error?.Domain ?? ""));

    void ISynchronizationHost.OnCurrentStateBound()
    {
        if (!_isEligibleForBindReward)
            return;
        _isEligibleForBindReward = false;
        onBindRewardCanBeClaimed.RaiseGuarded();
    }

    void ISynchronizationHost.OnProfileDeleted()
    {
        Game.Instance.CancelAllTasks();
        WipeDeviceAndQuit().Forget();
    }

    void ISynchronizationHost.OnProfileKept() => Game.ScreenManager.ShowUnasked(() =>
    {
        var popup = new UniversalPopUpView();
        popup.ShowErrorPopup(
            "delete_acc_kept".Localize(), "popup_OK_button".Localize(), headerText: "delete_acc_kept_title".Localize());
        return popup;
    });

    Synchronization Create(ConfigServerData config)
    {
        var idempotence = remoteConfig.GetObject<IdempotenceTimeData>(FirebaseNames.IdempotenceTimeData);
        var minutes = idempotence?.timeMinutes ?? DefaultIdempotenceMinutes;
        var settings = new SynchronizationSettings(config.syncApiServerPeriodSec, minutes * 60)
        {
            enabledNetworkTypes = [SsaSNType.G, SsaSNType.F],
        };
        var synchronization = new Synchronization(client, storage, metadataStorage, this, settings);
        Stage.Root.Add(new UpdateSource(synchronization.StateManagement.UploadIfDue));
        return synchronization;
    }

    sealed class UpdateSource(Action onUpdate) : Node
    {
        // Late, so that what this frame's updates have changed goes with it.
        protected override void OnLateUpdate() => onUpdate();
    }
}
