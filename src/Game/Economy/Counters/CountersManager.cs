namespace Velvetine;

/// <summary>The counters at the top right. Screens only ask for them; the stack of screens decides which are shown.</summary>
public sealed partial class CountersManager
{
    const string LogChannel = nameof(CountersManager);
    const float Spacing = 150;

    readonly OrderedDictionary<CurrencyType, CurrencyCounterManager> _managers = [];

    public CountersManager()
    {
        foreach (var currency in Order)
        {
            _managers[currency] = currency == CurrencyType.Booster
                ? new BoosterCounterManager(PlaceCounters)
                : new IntegerCurrencyCounterManager(currency, PlaceCounters);
        }
        Game.ScreenManager.OnScreensStackChanged += PlaceCounters;
    }

    /// <summary>From the top down.</summary>
    public static IReadOnlyList<CurrencyType> Order { get; } =
    [
        CurrencyType.Gems, CurrencyType.Booster, CurrencyType.Swipes, CurrencyType.VoiceTickets, CurrencyType.HotVoiceTickets,
        CurrencyType.PhotoTickets, CurrencyType.HotPhotoTickets, CurrencyType.BlowAKissTickets, CurrencyType.LuckyToken,
        CurrencyType.RiskFreeLuckyToken, CurrencyType.GoldenTicketTier1, CurrencyType.GoldenTicketTier2,
    ];

    /// <summary>Once the wallet exists: shows the balances and starts the booster's clock.</summary>
    public void InitCounters()
    {
        Game.Player.OnGemsSpent += (_, _) => UpdateDisplayValue(CurrencyType.Gems, animateCounterValue: true);
        Game.UnlimitedSwipesManager.OnUnlimitedSwipesPurchased += () => UpdateDisplayValue(CurrencyType.Swipes);
        UpdateDisplayValues();
        Game.Instance.OnSlowUpdate += () => UpdateDisplayValue(CurrencyType.Booster);
    }

    public CurrencyCounterManager GetCounterManager(CurrencyType currency) => _managers[currency];

    /// <summary>The request ends with its screen.</summary>
    public void RequestGlobalCounter(CurrencyType currency, BaseScreen screen, bool enabled = true) =>
        _managers[currency].RequestGlobalCounter(screen, enabled);

    public void RequestInteractivityForAllCurrencies(BaseScreen screen, CounterInteractivity interactivity) =>
        ForAll(manager => manager.RequestInteractivity(screen, interactivity));

    public void UpdateDisplayValues() => ForAll(manager => manager.UpdateDisplayValue(animate: false));

    public void UpdateDisplayValue(CurrencyType currency, bool animateCounterValue = false) =>
        _managers[currency].UpdateDisplayValue(animateCounterValue);

    /// <summary>One trail for each reward, all at once; calls back when the last has ended.</summary>
    public void AnimateTrails(IEnumerable<Reward> rewards, Action? onComplete = null,
        BoosterUnits boosterUnits = BoosterUnits.Hours, Vector2? start = null, bool darken = true)
    {
        var running = 1;
        foreach (var (currency, amount) in rewards)
        {
            running++;
            AnimateTrail(currency, amount, EndOne, boosterUnits, start, darken);
        }
        EndOne();

        void EndOne()
        {
            if (--running == 0)
                onComplete?.Invoke();
        }
    }

    /// <summary>Shows a gain that is already in the wallet. Calls back exactly once, at once if nothing flies.</summary>
    /// <param name="start">On the canvas; its middle if left out.</param>
    public void AnimateTrail(CurrencyType currency, int amount, Action? onComplete = null,
        BoosterUnits boosterUnits = BoosterUnits.Hours, Vector2? start = null, bool darken = true)
    {
        if (amount > 0)
        {
            var items = currency == CurrencyType.Booster && boosterUnits == BoosterUnits.Minutes ? (amount - 1) / 60 + 1 : amount;
            _managers[currency].AnimateTrail(items, start ?? Stage.Size / 2, darken, onComplete);
            return;
        }

        if (amount < 0)
        {
            UpdateDisplayValue(currency);
            Tessel.LogError($"Amount is negative. Type = {currency}, amount = {amount}", LogChannel);
        }
        onComplete?.Invoke();
    }

    public void AnimateSpend(CurrencyType currency) => _managers[currency].AnimateSpend();

    /// <summary>Shifts the amount shown until the link is reset, so that a gain can be revealed later.</summary>
    public void ModifyDisplayValue(CurrencyType currency, int amount, object modifierLink,
        BoosterUnits boosterUnits = BoosterUnits.Hours, bool updateDisplayValue = true)
    {
        var isInHours = currency == CurrencyType.Booster && boosterUnits != BoosterUnits.Minutes;
        _managers[currency].ModifyDisplayValue(isInHours ? amount * 60 : amount, modifierLink, updateDisplayValue);
    }

    public void SubstractDisplayValues(IEnumerable<Reward> rewards, object modifierLink,
        BoosterUnits boosterUnits = BoosterUnits.Hours, bool updateDisplayValue = true)
    {
        foreach (var (currency, amount) in rewards)
            ModifyDisplayValue(currency, -amount, modifierLink, boosterUnits, updateDisplayValue);
    }

    public void ResetModifiedDisplayValues(object modifierLink, bool updateDisplayValue) =>
        ForAll(manager => manager.ResetModifiedDisplayValue(modifierLink, updateDisplayValue));

    void ForAll(Action<CurrencyCounterManager> action)
    {
        foreach (var manager in _managers.Values)
            action(manager);
    }

    /// <summary>While any counter stands above the popups, those that would lie beneath them step aside.</summary>
    void PlaceCounters()
    {
        if (!Game.UILayers.Exists())
            return;

        var wishes = _managers.Values.Select(manager => (Manager: manager, Place: manager.FindPlace())).ToList();
        var isAnyInFront = wishes.Exists(wish => wish.Place.IsInFront);
        var isAnyShown = wishes.Exists(wish => wish.Place.IsGlobal);
        var opaque = Game.ScreenManager.Screens.LastOrDefault(screen => screen.IsFullscreenOpaque);
        var isOnCurtain = opaque?.Children is [Curtain, ..];
        var slot = 0;
        foreach (var (manager, place) in wishes)
        {
            var counter = manager.MainCounter;
            var layer = place.IsInFront ? Game.UILayers.CurrencyCountersFront : Game.UILayers.CurrencyCountersDefault;
            var isShown = place.IsGlobal && place.IsInFront == isAnyInFront;
            if (isShown && !counter.IsActive)
                counter.SettleIn();
            counter.IsActive = isShown;
            counter.Interactable = place.IsInFront || !Game.ScreenManager.HasActivePopups();
            counter.Tone = isOnCurtain ? Tone.Night : Tone.Seat;
            if (counter.Parent != layer)
                layer.Add(counter);
            if (counter.IsActive)
                counter.Pin(Align.TopRight, Look.Margin, Look.Margin + Spacing * slot++);
            manager.UpdateCounters(place.LocalOwner, isAnyShown);
        }
    }
}
