namespace Velvetine;

/// <summary>
/// The plate of one currency: its plus leads to the store, its arrow to all counters.
/// A screen that holds one of its own shows that in place of the global one.
/// </summary>
public class CurrencyCounter : Node
{
    public const float PlateHeight = 104, ArrowWidth = 64;
    const float IdleAlpha = 0.5f;

    readonly Ticket _plate = new(Tone.Seat, Look.IconCorner, notch: 12) { IsPerforated = false };
    readonly Text _value;
    readonly Node _infinity;
    readonly Node _plus;
    CurrencyCounterManager? _manager;

    /// <param name="isNamed">Makes it a larger tile that also says what the currency is called.</param>
    public CurrencyCounter(CurrencyType currency, bool isNamed = false)
    {
        Currency = currency;
        PreferredHeight = isNamed ? 156 : PlateHeight;
        _value = (isNamed ? Ui.Heading() : Ui.Strong()).With(text => text.Wraps = false);
        _infinity = Ui.Icon(Icons.Infinity, 56).Hidden();
        var amount = Ui.Row(0, [_value, _infinity]);
        var name = CurrenciesSettings.Get(currency).nameKey;
        _plate.Body.Children = [
            Ui.Row(isNamed ? 18 : 12, [
                RewardAnimationTarget = Ui.Icon(Art.Of(currency), isNamed ? 100 : 64),
                isNamed ? Ui.Column(0, [amount, Ui.Tiny(name).Soft().OneLine()]).Grow() : amount,
                _plus = Ui.Plate(Tone.Cherry, corner: 22).Square(44).Holding(Ui.Icon(Icons.Plus, 26)),
            ]).Padded((16, 0, 22, 0)),
        ];
        _plate.Stub.Children = [
            new Button(() => Click(prefersPanel: true)).Named("all_counters").Holding(Ui.Icon(Icons.CaretDown, 30).Soft()),
        ];
        Children = [new Button(() => Click(prefersPanel: false)).Holding(_plate)];
    }

    public CurrencyType Currency { get; }

    public bool IsGlobal { get; internal init; }

    /// <summary>Gives a screen's own plate the arrow, too.</summary>
    public bool ForceShowArrow { get; init; }

    public bool HideWhenAnyGlobalCounterIsVisible { get; init; }

    /// <summary>Null for a global plate.</summary>
    public BaseScreen? Screen => GetInParents<BaseScreen>();

    public Node RewardAnimationTarget { get; }

    public Tone Tone { get => _plate.Tone; set => _plate.Tone = value; }

    /// <summary>A screen's own plate keeps its room while another one shows the currency.</summary>
    public bool IsVisible
    {
        get => IsActiveInHierarchy && Alpha == 1;
        internal set
        {
            Alpha = value ? 1 : 0;
            BlocksTouches = value;
        }
    }

    protected virtual bool LeftActionIsAvailable => _plus.IsActive;

    bool RightActionIsAvailable => _plate.StubSize > 0;

    /// <summary>The only swipes that the store sells are the unlimited ones.</summary>
    protected virtual bool ShowsPlus => Currency != CurrencyType.Swipes
        || Game.Find<UnlimitedSwipesManager>()?.AreUnlimitedSwipesAvailableForPurchase() == true;

    bool IsIdleBooster => Currency == CurrencyType.Booster && Game.Find<BoosterManager>()?.HasBooster() != true;

    internal void Refresh(CurrencyCounterManager manager)
    {
        _value.Value = (manager as IntegerCurrencyCounterManager)?.IntegerDisplayValue.Grouped() ?? manager.DisplayValue;
        _value.IsActive = !manager.DisplayValueIsInfinity;
        _infinity.IsActive = manager.DisplayValueIsInfinity;
        _plate.Body.Alpha = IsIdleBooster ? IdleAlpha : 1;
        _plus.IsActive = ShowsPlus && !manager.Interactivity.HasFlag(CounterInteractivity.BlockScreenChanges);
        var hasArrow = (IsGlobal || ForceShowArrow) && !manager.Interactivity.HasFlag(CounterInteractivity.BlockCountersPanel);
        if (hasArrow != RightActionIsAvailable)
            _plate.StubSize = hasArrow ? ArrowWidth : 0;
    }

    protected override void OnEnable()
    {
        if (!IsGlobal)
            _manager = Game.CountersManager.GetCounterManager(Currency);
        _manager?.Register(this);
    }

    protected override void OnDisable() => _manager?.Unregister(this);

    protected virtual void LeftSideClickAction() =>
        StoreScreen.OpenStore(Game.GameBalance.StorePopupConfig.GetPopupSettings(Currency).Tab);

    /// <summary>A side whose own action is blocked does the other side's.</summary>
    void Click(bool prefersPanel)
    {
        if (!LeftActionIsAvailable && !RightActionIsAvailable)
            return;

        UiSounds.Click();
        if (LeftActionIsAvailable && !(prefersPanel && RightActionIsAvailable))
            LeftSideClickAction();
        else if (!Game.ScreenManager.HasScreen<CurrencyCountersPanel>())
            Game.ScreenManager.Show(new CurrencyCountersPanel(Currency));
    }
}
