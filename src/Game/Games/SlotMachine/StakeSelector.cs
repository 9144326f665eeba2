namespace Velvetine;

/// <summary>A stake in gems: typed, or counted by minus and plus, faster the longer they are held.</summary>
public sealed class StakeSelector : Row
{
    const float InitialDelay = 0.5f, DelayDecayMultiplier = 0.95f, LockedAlpha = 0.3f;
    const int MaxChangePerFrame = 3;

    readonly PurchaseSourceInfo _source;
    readonly HoldableButton _minus, _plus;
    readonly TextField _entry;
    readonly Node _label, _lock;
    Routine? _repeat;
    Task? _offer;

    /// <param name="source">For the mini-store, which opens for a stake that the player can't pay.</param>
    public StakeSelector(PurchaseSourceInfo source)
    {
        _source = source;
        Spacing = 16;
        _entry = new TextField(Ui.Heading())
        {
            CharacterLimit = 6,
            Accepts = char.IsAsciiDigit,
            SelectsAllAtFirst = true,
            EscapeTakesBack = true,
            CaretColor = Look.Cherry,
        };
        _entry.ValueChanged += typed => Stake = int.TryParse(typed, out var stake) ? Math.Max(1, stake) : Stake;
        _entry.EndEdit += _ => SetStake(Stake, checkIfPlayerHasGems: true);
        Children = [
            _minus = StepButton(Icons.Minus, direction: -1),
            Ui.Plate(Tone.Paper, corner: Look.IconCorner).Grow().Sized(height: 104).Holding(
                _label = Ui.Label("luckyslots_stake").Soft().OneLine().Sized(116).Pin(Align.Left, 20),
                _lock = Ui.Icon(Icons.LockKey, 56).Pin(Align.Left, 50).Hidden(),
                Ui.Icon(Art.Gem, 60).Pin(Align.Left, 140),
                _entry.With(entry => entry.Padding = new Insets(Left: 208, Right: 8))),
            _plus = StepButton(Icons.Plus, direction: 1),
        ];
    }

    public event Action? OnValueChanged;

    /// <summary>Follows every digit that is typed, so that nobody pays what they haven't seen.</summary>
    public int Stake
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            _minus.Interactable = value > 1;
            OnValueChanged?.Invoke();
        }
    }

    /// <summary>A free spin is played at the stake that won it.</summary>
    public void SetLocked(bool isLocked)
    {
        _label.IsActive = !isLocked;
        _lock.IsActive = isLocked;
        _plus.Children[0].Alpha = _minus.Children[0].Alpha = isLocked ? LockedAlpha : 1;
        _minus.LooksOnWhenOff = isLocked;
    }

    /// <summary>Takes what is being typed as the stake.</summary>
    public void EndEditing() => _entry.Unfocus();

    public void SetStake(int stake, bool checkIfPlayerHasGems)
    {
        if (!checkIfPlayerHasGems || stake <= Math.Max(1, Game.Player.Gems))
            Show(Math.Max(1, stake));
        else if (_offer is not { IsCompleted: false })
            (_offer = OfferMissingGems(stake)).Forget();
    }

    async Task OfferMissingGems(int stake)
    {
        _minus.ForceRelease();
        _plus.ForceRelease();
        MinistorePopup.ShowShortfall(CurrencyType.Gems, stake - Game.Player.Gems, _source);
        while (this.Exists() && Game.ScreenManager.GetTopScreen() is { } top and (MinistorePopup or StoreScreen))
            await top.ClosedAsync;
        if (this.Exists())
            Show(Math.Clamp(Game.Player.Gems, 1, stake));
    }

    void Show(int stake)
    {
        Stake = stake;
        _entry.SetWithoutNotify($"{stake}");
    }

    HoldableButton StepButton(Sprite icon, int direction)
    {
        var button = new HoldableButton().Sized(108, 104).Named(icon.Name)
            .Holding(Ui.Plate(Tone.Paper2, corner: Look.IconCorner).Holding(Ui.Icon(icon, 54)));
        button.OnStartedHolding += () => _repeat = StartRoutine(Repeat(button, direction));
        button.OnFinishedHolding += () => _repeat?.Stop();
        return button;
    }

    IEnumerator Repeat(HoldableButton button, int direction)
    {
        EndEditing();
        for (var delay = InitialDelay; button.IsHeld; delay *= DelayDecayMultiplier)
        {
            var step = (int)Math.Clamp(MathF.Round(Time.FrameSeconds / delay), 1, MaxChangePerFrame);
            SetStake(Stake + direction * step, checkIfPlayerHasGems: true);
            yield return Seconds(delay);
        }
    }
}
