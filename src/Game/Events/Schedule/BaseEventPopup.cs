namespace Velvetine;

/// <summary>The playbill of a live event. It counts down to the event's end, or as an announcement to its start.</summary>
public abstract class BaseEventPopup : PopupScreen
{
    readonly Column _content;
    readonly Node _okButton, _dontRemind;
    bool _isUpcoming;

    protected BaseEventPopup(string eventId, Casting casting, string factsKey)
    {
        EventId = eventId;
        Children = [
            Bill = Ui.Playbill(casting, CloseScreen, factsKey, [
                _content = Ui.Column(Look.Gap, []),
                _okButton = Ui.MainButton("choices_sale_ok", CloseScreen).Tall().Hidden(),
                _dontRemind = Ui.NotAgain(new Switch(OnDontRemindValueChanged).Named("dont_remind"))
                    .ShownIf(Game.GameBalance.GeneralSettings.DaysBetweenReminders == 0),
            ]),
        ];
        Attach(new FirstFrame(LaunchTimer));
        this.HideCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    public string EventId { get; }

    protected static EventManager Events => Game.EventManager;

    protected Playbill Bill { get; }

    /// <summary>Goods and buttons, for the time that the event runs.</summary>
    protected IReadOnlyList<Node> Content { set => _content.Children = value; }

    /// <summary>For a popup that the player has asked for.</summary>
    public virtual void HideRemindToggle() => _dontRemind.IsActive = false;

    public virtual void ShowAsUpcoming()
    {
        _isUpcoming = true;
        _content.IsActive = false;
        _dontRemind.IsActive = false;
        _okButton.IsActive = true;
        Bill.BeforeItStarts();
    }

    protected virtual void CountDownToEnd() => Bill.Counting(Events.CountdownToEnd(EventId), CloseScreen);

    void LaunchTimer()
    {
        if (_isUpcoming)
            Bill.Counting(Events.CountdownToStart(EventId), CloseScreen);
        else
            CountDownToEnd();
    }

    void OnDontRemindValueChanged(bool dontRemind) => Events.SetNeedNotifyToday(EventId, dontRemind);
}
