namespace Velvetine;

/// <summary>One kind of deposit on the showcase's plate: free, barred by the others, running or ready.</summary>
public sealed class DepositElementView : Plate
{
    const float InactiveAlpha = 0.5f;

    readonly DepositElementConfig _terms;
    readonly Image _picture;
    readonly PlateButton _button;
    State? _shown;

    public DepositElementView(DepositElementConfig terms) : base(Tone.Paper2, 28)
    {
        _terms = terms;
        Name = $"deposit_{terms.type}";
        PreferredHeight = 292;
        Children = [
            _picture = Ui.Icon(null).Sized(154, 128).Pin(Align.Top, -10, 8),
            Ui.Tiny().Showing(Status).OneLine().Centered().DockTop(142, 8).Sized(height: 38),
            _button = Ui.Button("", () => Deposits.OpenDepositPopup(terms.type)).Small().DockBottom(10, 10),
            Ui.Tag(tone: Tone.Butter).Showing(HoneyPot.Interest(terms)).Sized(height: 48).Pin(Align.TopRight, 4, -14),
        ];
    }

    enum State { Free, Unavailable, Running, Ready, ReadyAfterVideo }

    static DepositManager Deposits => Game.DepositManager;

    protected override void OnEnable() => Refresh();

    protected override void OnUpdate()
    {
        Refresh();
        IsActive = Deposits.FindTerms(_terms.type) != null; // a kind that is no longer on offer goes with its last deposit
    }

    State FindState()
    {
        if (!Deposits.IsActiveDepositType(_terms.type))
            return Deposits.IsMaximumDepositActive ? State.Unavailable : State.Free;
        if (!Deposits.IsDepositReady(_terms.type))
            return State.Running;
        return Deposits.IsClaimedByVideo(_terms.type) ? State.ReadyAfterVideo : State.Ready;
    }

    string Status() => _shown switch
    {
        State.Running => Deposits.GetCompletionTime(_terms.type).AsTimeLeft(),
        State.Ready or State.ReadyAfterVideo => "deposit_ready".Localize(),
        _ => HoneyPot.Period(_terms),
    };

    void Refresh()
    {
        var state = FindState();
        if (state == _shown)
            return;

        _shown = state;
        var (key, tone) = state switch
        {
            State.Free => ("deposit_start", Tone.Ink),
            State.Unavailable => ("deposit_unavailable", Tone.Ghost),
            State.Running => ("deposit_peek", Tone.Paper),
            State.Ready => ("reward_collect", Tone.Butter),
            _ => ("reward_collect", Tone.Mint),
        };
        _button.Label.Localize(key);
        _button.Tone = tone;
        _button.LooksOnWhenOff = true;
        _button.Interactable = state != State.Unavailable;
        _picture.Sprite = HoneyPot.Picture(_terms.type, isOpen: state is State.Ready or State.ReadyAfterVideo);
        Alpha = state == State.Unavailable ? InactiveAlpha : 1;
    }
}
