namespace Velvetine;

/// <summary>What the cashback pays: its gems, and a gift that holds the rest and opens once the goal is reached.</summary>
public sealed class CashbackPrize : Row
{
    const float ShakeSeconds = 2, MinShakeTimeoutSeconds = 2, MaxShakeTimeoutSeconds = 3;

    readonly CashbackLiveOpsManager _cashback = Game.EventManager.CashbackLiveOpsManager;
    readonly Func<Text> _style;

    public CashbackPrize(Func<Text> style)
    {
        _style = style;
        Spacing = 14;
        Alignment = Align.Center;
        Attach(new EventWatcher(Refresh));
    }

    /// <summary>The closed gift rattles now and then.</summary>
    public bool Shakes { get; init; }

    public static Sprite GiftArt(bool isOpen) => Art.Prop(isOpen ? "gift-open" : "gift-closed");

    protected override void OnEnable()
    {
        _cashback.OnProgress += Refresh;
        _cashback.OnAllRewardCollected += Refresh;
    }

    protected override void OnDisable()
    {
        _cashback.OnProgress -= Refresh;
        _cashback.OnAllRewardCollected -= Refresh;
    }

    static IEnumerator Shake(Node box)
    {
        while (true)
        {
            box.ShakeX(10, ShakeSeconds, swings: 10).BoundTo(box);
            yield return Seconds(ShakeSeconds + Rng.Range(MinShakeTimeoutSeconds, MaxShakeTimeoutSeconds));
        }
    }

    void Refresh()
    {
        var (gems, gift) = _cashback.GetRewardsForUI();
        var isReady = _cashback.IsRewardEarned();
        var plus = _style().Showing("+");
        var box = new Image(GiftArt(isReady));
        Children = [
            new CurrencyItem(Payout.Gems(gems), _style()),
            plus.ShownIf(gems > 0 && !gift.IsEmpty),
            Ui.Tap(() => Game.ScreenManager.Show(new CashbackLiveOpsRewardsPopup(gift, isReady)), box)
                .Named("gift").Square(plus.FontSize * 1.55f).ShownIf(!gift.IsEmpty),
        ];

        StopAllRoutines();
        if (Shakes && !isReady && !gift.IsEmpty)
            StartRoutine(Shake(box));
    }
}
