using static Velvetine.ConflictResolutionResult;

namespace Velvetine;

/// <summary>Asks which of two saves to keep. Only a conflict that the player's own bind brought up can be left open.</summary>
public sealed class ConflictsResolutionPopup : PopupScreen
{
    readonly TaskCompletionSource<ConflictResolutionResult> _answer = new();
    readonly bool _isBindConflict;
    readonly bool _localStateIsAvailableNetwork;
    readonly string _localStateName;
    readonly string _serverStateName;

    ConflictsResolutionPopup(SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
    {
        _isBindConflict = bindConflict;
        _localStateIsAvailableNetwork = IsAvailable(NetworkOf(local));
        _localStateName = NameOf(local, server, "conflict_local");
        _serverStateName = NameOf(server, local, "conflict_server");
        Children = [
            Ui.Popup(bindConflict ? () => Choose(BindCanceled) : null, [
                Ui.PopupTitle("conflict_title"),
                Ui.PopupBody("conflict_body"),
                Ui.Buttons([
                    new ConflictStateView(local.playerState, _localStateName, ResolveInLocal, "local"),
                    new ConflictStateView(server.playerState, _serverStateName, ResolveInServer, "server"),
                ]),
            ]),
        ];
    }

    public override Moment Moment => Moment.Bound;

    public static Task<ConflictResolutionResult> ShowResolutionUI(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict)
    {
        Game.AnalyticsController.SendEvent(EventNames.ConflictUiShown, ParameterNames.BindConflict, bindConflict);
        var popup = Game.ScreenManager.Show(new ConflictsResolutionPopup(local, server, bindConflict));

        // Should something else sweep the popup away, synchronization must not wait for ever.
        popup.OnClose += () => popup._answer.TrySetResult(BindCanceled);
        return popup._answer.Task;
    }

    static SsaSNType NetworkOf(SsaRestLongUserState state) => state.sn?.type ?? SsaSNType.NONE;

    static bool IsAvailable(SsaSNType network) => Game.Synchronization.GetAvailableSocialNetworks().Contains(network);

    // A network's name helps only when it tells the two saves apart.
    static string NameOf(SsaRestLongUserState state, SsaRestLongUserState other, string plainKey) =>
        NetworkOf(state) != NetworkOf(other) && IsAvailable(NetworkOf(state))
            ? NetworkOf(state).DisplayName
            : plainKey.Localize();

    void ResolveInLocal() => Resolve(
        Local, UniversalPopUpView.ConflictResolveLocalPopup,
        "conflict_option4".Localize(new("loadFromNetwork", _localStateName), new("transferToNetwork", _serverStateName)))
        .Forget();

    void ResolveInServer() => Resolve(
        Server, UniversalPopUpView.ConflictResolveServerPopup,
        "conflict_option1".Localize(new("noChangesNetwork", _localStateName), new("loadedFromNetwork", _serverStateName)))
        .Forget();

    async Task Resolve(ConflictResolutionResult choice, string subType, string betweenNetworks)
    {
        var body = _localStateIsAvailableNetwork ? betweenNetworks : "conflict_option2".Localize();
        var question = SyncPopups.Question(subType, body) with { YesKey = "btn_continue_upper", NoKey = "cancel_button" };
        if (!_isBindConflict || await question.Ask())
            Choose(choice);
    }

    void Choose(ConflictResolutionResult result)
    {
        _answer.TrySetResult(result);
        CloseScreen();
    }
}
