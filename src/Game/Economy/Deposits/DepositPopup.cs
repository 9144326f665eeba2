namespace Velvetine;

/// <summary>One kind of deposit: takes the gems, shows them grow, and hands them back.</summary>
public sealed class DepositPopup : PopupScreen, IPurchaseSourceInfoScreen
{
    readonly DepositElementConfig _terms;
    readonly HangTag _tag;
    readonly DepositDirectGemInput _input;
    readonly TextLocalizer _status = Ui.Strong().Centered();
    readonly TimerTag _endsIn = new TimerTag().Large();
    readonly CurrencyItem _return = new(Payout.None, Ui.Title());
    readonly PlateButton _start, _finish, _watch, _store;
    readonly Node _progress, _returnRow, _shut;
    State? _shown;

    public DepositPopup(DepositElementConfig terms)
    {
        _terms = terms;
        Children = [
            _tag = Ui.HangTag(HoneyPot.Casting, CloseScreen, [
                Ui.CenteredRow(12, [
                    Fact(Ui.Tag(icon: Icons.Clock), HoneyPot.Period(terms)),
                    Fact(Ui.Tag(tone: Tone.Butter), "deposit_interest".Localize("percent", HoneyPot.Interest(terms))),
                ]).Padded(new Insets(Bottom: 8)),
                _input = new DepositDirectGemInput(terms),
                _progress = Ui.Plate(Tone.Paper2, Ui.CenteredColumn(16, [_status, _endsIn]), padding: 36),
                _returnRow = Ui.Row(0, [Ui.Strong("deposit_return").Grow(), _return]).Padded((Look.Margin, 0)).Sized(height: 96),
                _shut = Ui.Small("deposit_shut").Soft().Centered(),
                _start = Ui.Button("deposit_start", () => Deposits.TryStartDeposit(terms, _input.GemCount, this)),
                _finish = Ui.RewardButton("reward_collect", () => Leave(Deposits.TryToFinishDeposit(terms.type))),
                _watch = Ui.VideoButton("reward_collect", () => WatchVideo().Forget()),
                _store = Ui.GhostButton("deposit_more_gems", OpenStore),
            ]),
        ];
        this.ShowCounters(CurrencyType.Gems);
    }

    public PurchaseSourceInfo SourceInfo { get; } = DepositManager.SourceInfo;

    static DepositManager Deposits => Game.DepositManager;

    protected override void OnEnable() => Refresh();

    protected override void OnUpdate() => Refresh();

    static Tag Fact(Tag tag, string words)
    {
        tag.Label.FontSize = 40;
        return tag.Showing(words).Sized(height: 72);
    }

    static void OpenStore() => StoreScreen.OpenStore(StoreTabId.Gems);

    async Task WatchVideo() => Leave(await Deposits.TryToWatchAdAndFinishDeposit(_terms.type));

    void Leave(Payout gems)
    {
        if (gems.IsEmpty)
            return;
        gems.Fly();
        CloseScreen();
    }

    void Refresh()
    {
        var type = _terms.type;
        var isActive = Deposits.IsActiveDepositType(type);
        var state = new State(isActive, Deposits.IsDepositReady(type), Deposits.IsClaimedByVideo(type),
            isActive ? Deposits.GetDepositValue(type) : _input.GemCount, Deposits.GetDepositAdViewsInfo(type));

        // A claimed deposit keeps its look while the popup closes.
        if (state != _shown && (isActive || _shown is not { IsActive: true }))
            Show(state);
    }

    void Show(State state)
    {
        _shown = state;
        _tag.Prop.Sprite = HoneyPot.Picture(_terms.type, isOpen: state.IsReady);
        _return.SetReward(new(CurrencyType.Gems, _terms.ReturnOn(state.Gems)));
        _returnRow.Alpha = state.Gems > 0 ? 1 : 0;
        _input.IsActive = !state.IsActive;
        _progress.IsActive = state.IsActive;
        _status.Localize(state.IsReady ? "deposit_ready_body" : "deposit_running_body", "amount", state.Gems.Grouped());
        _endsIn.IsActive = _shut.IsActive = !state.IsReady;
        _endsIn.Launch(() => Deposits.GetCompletionTime(_terms.type));
        ShowButtons(state);
    }

    void ShowButtons(State state)
    {
        _start.IsActive = !state.IsActive;
        _start.Interactable = state.Gems > 0;
        _start.WithStub(Art.Gem, state.Gems > 0 ? state.Gems.Grouped() : "");
        _store.IsActive = !state.IsActive;
        _finish.IsActive = state is { IsReady: true, IsByVideo: false };
        _watch.IsActive = state is { IsReady: true, IsByVideo: true };
        _watch.WithStub(Icons.Play, state.Videos.Required > 1 ? $"{state.Videos.Watched}/{state.Videos.Required}" : "");
    }

    sealed record State(bool IsActive, bool IsReady, bool IsByVideo, int Gems, (int Watched, int Required) Videos);
}
