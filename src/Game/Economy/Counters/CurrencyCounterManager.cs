namespace Velvetine;

/// <summary>Which plate shows a currency: the global one, under or above the popups, those of one screen, or none.</summary>
public readonly record struct CounterPlace(bool IsGlobal = false, bool IsInFront = false, BaseScreen? LocalOwner = null);

/// <summary>All plates of one currency: what they show, which of them is wanted, and what a click may do.</summary>
public abstract class CurrencyCounterManager(CurrencyType currency, Action placeCounters)
{
    const float SpendHoldSeconds = 1;

    readonly List<CurrencyCounter> _localCounters = [];
    readonly HashSet<BaseScreen> _askingScreens = [];
    readonly Dictionary<BaseScreen, CounterInteractivity> _limits = [];
    readonly Dictionary<object, int> _modifiers = [];
    int _runningTrails;
    Tween? _spendHold;
    BaseScreen? _spendScreen;

    public event Action? OnAddCurrencyAnimationCompleted;

    public CurrencyCounter MainCounter { get; } =
        new(currency) { IsGlobal = true, IsActive = false, Name = $"Global counter for [{currency}]" };

    public CounterInteractivity Interactivity { get; private set; }

    public bool DisplayValueIsInfinity => currency == CurrencyType.Swipes && Reward.AreSwipesUnlimited;

    public string DisplayValue
    {
        get;
        protected set
        {
            field = value;
            RefreshPlates();
        }
    } = "";

    protected CurrencyType Currency => currency;

    /// <summary>What is added to the real balance on the plates.</summary>
    protected int Modification => _modifiers.Values.Sum();

    protected static float CountSeconds => Game.GameBalance.GeneralSettings.WalletPlateAnimDurationSecs;

    bool IsHeldInFront => _runningTrails > 0 || _spendHold != null;

    public abstract void UpdateDisplayValue(bool animate);

    internal void Register(CurrencyCounter counter)
    {
        _localCounters.Add(counter);
        placeCounters();
    }

    internal void Unregister(CurrencyCounter counter)
    {
        _localCounters.Remove(counter);
        placeCounters();
    }

    internal void RequestGlobalCounter(BaseScreen screen, bool enabled)
    {
        if (enabled ? _askingScreens.Add(screen) : _askingScreens.Remove(screen))
            placeCounters();
    }

    internal void RequestInteractivity(BaseScreen screen, CounterInteractivity interactivity)
    {
        if (interactivity > CounterInteractivity.Inherit)
        {
            Tessel.LogError("Inherit in combination with other flags is not supported. Other flags will be ignored. "
                + $"Passed flags: {interactivity}", $"{GetType().Name}_{currency}");
            interactivity = CounterInteractivity.Inherit;
        }
        _limits[screen] = interactivity;
        UpdateInteractivity();
    }

    internal void ModifyDisplayValue(int amount, object link, bool update)
    {
        _modifiers.AddOrIncrease(link, amount);
        if (update)
            UpdateDisplayValue(animate: false);
    }

    internal void ResetModifiedDisplayValue(object link, bool update)
    {
        if (_modifiers.Remove(link) && update)
            UpdateDisplayValue(animate: false);
    }

    internal void AnimateTrail(int amount, Vector2 start, bool darken, Action? onComplete)
    {
        _runningTrails++;
        placeCounters();

        var trail = Game.UILayers.Animation.Add(new FlyingTrail(Art.Of(currency), MainCounter.RewardAnimationTarget));
        Game.AnimationPopupBack.Show(trail, darken);
        var flight = trail.Fly(amount, start, onFirstArrival: () =>
        {
            UiSounds.Play(SoundEffectEnum.AddGems);
            UpdateDisplayValue(animate: true);
        });
        Tween.After(Math.Max(flight, FlyingTrail.FlySeconds + CountSeconds), OnLanded).BoundTo(trail);

        void OnLanded() => Game.LoyaltySystemManager.HugIfNeed(currency, MainCounter, then: () => EndTrail(trail, onComplete));
    }

    internal void AnimateSpend()
    {
        _spendHold?.Kill();
        _spendScreen = Game.ScreenManager.GetTopScreen();
        _spendHold = Tween.After(CountSeconds + SpendHoldSeconds, () =>
        {
            EndSpendHold();
            placeCounters();
        }).BoundTo(Game.UILayers);
        placeCounters();
        UpdateDisplayValue(animate: true);
    }

    /// <summary>Walks down the stack to the first screen that has a plate, asks for one, or hides what lies below it.</summary>
    internal CounterPlace FindPlace()
    {
        ForgetClosedScreens();
        if (IsHeldInFront)
            return new(IsGlobal: true, IsInFront: true);

        var isCovered = false;
        foreach (var screen in Game.ScreenManager.Screens.Reverse())
        {
            if (_localCounters.Exists(counter => counter.Screen == screen))
                return new(LocalOwner: screen);
            if (_askingScreens.Contains(screen))
            {
                var isTopPopup = screen == Game.ScreenManager.GetTopScreen() as PopupScreen;
                return isCovered ? default : new(IsGlobal: true, IsInFront: isTopPopup);
            }
            if (screen.IsFullscreenOpaque)
                break;
            isCovered |= screen is not PopupScreen;
        }
        return default;
    }

    internal void UpdateCounters(BaseScreen? localOwner, bool isAnyGlobalShown)
    {
        foreach (var counter in _localCounters)
            counter.IsVisible = counter.Screen == localOwner && !(counter.HideWhenAnyGlobalCounterIsVisible && isAnyGlobalShown);
        UpdateInteractivity();
    }

    void UpdateInteractivity()
    {
        Interactivity = IsHeldInFront ? CounterInteractivity.BlockAll : Game.ScreenManager.Screens.Reverse()
            .Select(screen => _limits.GetValueOrDefault(screen)).FirstOrDefault(limit => limit != CounterInteractivity.Inherit);
        RefreshPlates();
    }

    void RefreshPlates()
    {
        MainCounter.Refresh(this);
        _localCounters.ForEach(counter => counter.Refresh(this));
    }

    void ForgetClosedScreens()
    {
        _askingScreens.RemoveWhere(screen => !screen.Exists());
        _limits.RemoveWhere(limit => !limit.Key.Exists());
        if (_spendScreen != null && !(Game.ScreenManager.HasScreen(_spendScreen) && _spendScreen.IsVisible))
            EndSpendHold();
    }

    void EndSpendHold()
    {
        _spendHold?.Kill();
        _spendHold = null;
        _spendScreen = null;
    }

    void EndTrail(FlyingTrail trail, Action? onComplete)
    {
        trail.Destroy();
        Game.AnimationPopupBack.Hide(trail);
        _runningTrails--;
        placeCounters();
        Log.Guard(OnAddCurrencyAnimationCompleted);
        onComplete?.Invoke();
    }
}
