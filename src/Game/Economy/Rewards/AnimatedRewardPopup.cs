namespace Velvetine;

/// <summary>The big reveal of a single prize.</summary>
public sealed class AnimatedRewardPopup : PopupScreen
{
    Action? _onCompleted;

    /// <param name="onCompleted">Runs once, when the player collects, turns away from the game or is led elsewhere.</param>
    public AnimatedRewardPopup(Payout prize, string winText, Action? onCompleted = null)
    {
        _onCompleted = onCompleted;
        OnClose += HandOver;
        Scrim.Color = Look.Scrim.WithAlpha(0.94f);
        var settings = CurrenciesSettings.Get(prize.Rewards is [var first, ..] ? first.currency : CurrencyType.Gems);
        var sparkles = new ParticleStyle
        {
            Sprites = [Icons.Sparkle],
            Colors = [settings.currencyParticlesType == CurrencyParticlesType.Yellow ? Look.Butter : Look.Paper],
            Burst = 28,
            Seconds = (1, 1.8f),
            Speed = (400, 1200),
        };
        Children = [
            new Rays(settings.RaysColor).Square(1300).Pin(Align.Center, y: -100),
            new Particles(sparkles) { PlaysOnEnable = true }.Square(200).Pin(Align.Center, y: -100),
            Ui.Display().Showing(winText).Centered().OneLine().Pin(Align.Center, y: -520).Sized(Ui.PopupWidth),
            Ui.Icon(settings.BigRewardSprite, 480).Pin(Align.Center, y: -100),
            new CurrencyItem(prize, Ui.Display()).Pin(Align.Center, y: 280),
            Ui.RewardButton("reward_collect", Complete).AsWayOut().Pin(Align.Center, y: 540).Sized(640),
        ];
    }

    // Behind another screen nobody collects, and the counters must not stay short.
    public override void Sleep(bool stayVisible)
    {
        base.Sleep(stayVisible);
        if (!stayVisible)
            HandOver();
    }

    public void Complete()
    {
        HandOver();
        CloseScreen();
    }

    // The prize may only be granted on completion, and the player may not come back.
    protected override void OnFocusChanged(bool hasFocus)
    {
        if (!hasFocus)
            Complete();
    }

    void HandOver()
    {
        var completed = _onCompleted;
        _onCompleted = null;
        Log.Guard(completed);
    }
}
