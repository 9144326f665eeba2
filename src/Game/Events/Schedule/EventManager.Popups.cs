using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

// Each event's feature registers its own popup and screen; the schedule decides when they may open.
public sealed partial class EventManager
{
    static readonly string[] NeverAnnounced = [GameEventIds.CashbackLiveOps];

    readonly Dictionary<string, PopupOpener> _popups = [];
    readonly Dictionary<string, Func<BaseScreen?>> _screens = [];

    /// <param name="isWanted">
    /// Asked before the popup comes by itself, also for the announcement: the feature may have nothing to show.
    /// </param>
    public void RegisterPopup<T>(string name, Func<bool>? isWanted = null) where T : BaseEventPopup, new() =>
        _popups.Add(name, new(
            isUpcoming => ShowUnasked<T>(name, isUpcoming), () => Game.ScreenManager.Show(new T()).HideRemindToggle(), isWanted));

    /// <summary>False for a player who already has all that the event would bring.</summary>
    public bool HasAnythingToOffer(string name) => _popups.GetValueOrDefault(name)?.IsWanted?.Invoke() ?? true;

    public void RegisterScreen(string name, Func<BaseScreen?> open) => _screens.Add(name, open);

    /// <summary>Opens the popup by itself. Null when it has nothing to offer, or must wait its turn.</summary>
    public BaseEventPopup? CreateEventPopup(string name, bool isUpcoming = false) =>
        Find(_popups, name)?.ShowUnasked(isUpcoming);

    public BaseScreen? CreateScreen(string name) => Find(_screens, name)?.Invoke();

    /// <summary>An event's step among the start popups: its announcement, its popup, or nothing.</summary>
    public BaseEventPopup? ShowPopupOnStart(string name)
    {
        // Who has just finished the event's own game needs no invitation to it.
        if (Game.StartScreensQueueManager.IsCompleted(name))
            return null;
        return TryShowUpcomingEventPopup(name, out var popup) || TryShowEventPopup(name, out popup) ? popup : null;
    }

    /// <summary>The running events that have yet to greet the player.</summary>
    public IEnumerable<string> FindWaiting() => _popups.Keys.Where(name => MayGreet(name) && HasAnythingToOffer(name));

    /// <summary>For a tap on the event's plate or badge: it opens whatever the player could still get.</summary>
    public void ShowPopupOnRequest(string name) => Find(_popups, name)?.Show();

    public bool TryShowUpcomingEventPopup(string name, [NotNullWhen(true)] out BaseEventPopup? popup)
    {
        popup = IsAboutToStart(name) ? CreateEventPopup(name, isUpcoming: true) : null;
        return popup != null;
    }

    public bool TryShowEventPopup(string name, [NotNullWhen(true)] out BaseEventPopup? popup)
    {
        popup = MayGreet(name) ? CreateEventPopup(name) : null;
        return popup != null;
    }

    /// <param name="dontRemind">The state of the popup's "don't remind today".</param>
    public void SetNeedNotifyToday(string eventId, bool dontRemind)
    {
        if (TryGetEventData(eventId, out var record))
            record.isNeedNotifyToday = !dontRemind;
    }

    void ActualizeNotifyFlag()
    {
        foreach (var record in _records.Values.Where(record => !clock.IsToday(record.popupLastViewedDate)))
            record.isNeedNotifyToday = true;
    }

    bool MayGreet(string name) => IsEventActualNow(name) && _records[name] is { isNeedNotifyToday: true } record
        && !balance.GeneralSettings.IsTooSoonToRemind(record.popupLastViewedDate, clock.Now);

    bool IsAboutToStart(string name)
    {
        if (NeverAnnounced.Contains(name) || !TryGetEventConfig(name, out var config))
            return false;

        var start = GetStartDate(name);
        var hoursLeft = (start - clock.Now).TotalHours;
        return hoursLeft > 0 && hoursLeft <= config.HoursOffsetBeforeStartDateToShowPopup
            && start != _records[name].announcedStartDate
            && config.ExistsIn(CurrentLanguage) && Game.SolvencyCohortManager.IsGameEventAvailable(name);
    }

    static T? Find<T>(Dictionary<string, T> openers, string name) where T : class
    {
        var open = openers.GetValueOrDefault(name);
        if (open is null)
            Tessel.LogError($"Unexpected event with name: [{name}]. Can't create event popup!", LogChannel);
        return open;
    }

    T? ShowUnasked<T>(string name, bool isUpcoming) where T : BaseEventPopup, new()
    {
        return HasAnythingToOffer(name) ? Game.ScreenManager.ShowUnasked(Create, () => HasAnythingToOffer(name)) : null;

        T Create()
        {
            var popup = new T();
            var record = _records[name];
            if (isUpcoming)
            {
                popup.ShowAsUpcoming();
                record.announcedStartDate = GetStartDate(name);
            }
            else
            {
                record.popupLastViewedDate = clock.Now;
            }
            return popup;
        }
    }

    sealed record PopupOpener(Func<bool, BaseEventPopup?> ShowUnasked, Action Show, Func<bool>? IsWanted);
}
