namespace Velvetine;

/// <summary>The booster's sign while one runs. A tap shows or hides its time; the first one in a chat shows it unasked.</summary>
public sealed class BoosterTimer : Row
{
    const float FirstShowAt = 0.5f, FirstHideAt = 10;

    readonly TapButton _sign;
    readonly Text _timeLeft = Ui.Tiny().Soft().Hidden()
        .Showing(() => General.TimeLeftAsStringWithFormatting("time_format", Game.BoosterManager.TimeLeft().GetPositiveOrZero()));

    public BoosterTimer() =>
        Children = [_sign = Ui.Tap(Toggle, Ui.CenteredRow(6, [Ui.Icon(Art.Of(CurrencyType.Booster), 44), _timeLeft])).Hidden()];

    protected override void OnStart()
    {
        _sign.TouchMargin = 26;
        var booster = Game.BoosterManager;
        if (booster.FirstBoosterTimerInChatShown || !booster.HasBooster() || GetInParents<ChatScreen>() is null)
            return;

        booster.FirstBoosterTimerInChatShown = true;
        After(FirstShowAt, () => _timeLeft.IsActive = true);
        After(FirstHideAt, () => _timeLeft.IsActive = false);
    }

    protected override void OnUpdate() => _sign.IsActive = Game.BoosterManager.HasBooster();

    void Toggle()
    {
        StopAllRoutines();
        _timeLeft.IsActive = !_timeLeft.IsActive;
    }
}
