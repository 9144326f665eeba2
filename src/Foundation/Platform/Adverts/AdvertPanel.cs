namespace Velvetine;

/// <summary>An advert of our own, above the game. A video can be closed at once, an interstitial after a moment.</summary>
public sealed class AdvertPanel : Plate
{
    const float TickSeconds = 0.05f, InterstitialLockSeconds = 3;

    readonly double _start = Time.Now;
    readonly float _seconds;
    readonly Action<bool> _ended;
    readonly float _lockSeconds;
    readonly Node _close;
    readonly Tag _countdown;
    readonly ProgressBar _progress;

    AdvertPanel(AdType type, float seconds, Action<bool> ended) : base(Tone.Night, 0)
    {
        _seconds = seconds;
        _ended = ended;
        _lockSeconds = type == AdType.Interstitial ? InterstitialLockSeconds : 0;
        var hint = type == AdType.Interstitial ? "advert_interstitial_hint" : "advert_hint";
        (string Key, Sprite Icon, Tone Tone)[] spots =
        [
            ("advert_cherries", Icons.Cherries, Tone.Butter),
            ("advert_letters", Icons.EnvelopeSimple, Tone.Lilac),
            ("advert_dancing", Icons.MusicNotes, Tone.Mint),
        ];
        var spot = spots[Rng.Range(0, spots.Length)];
        Children = [
            Ui.Row(Look.Gap, [Ui.Tag("advert_label"), _countdown = Ui.Tag(icon: Icons.Clock)])
                .Pin(Align.TopLeft, Look.Margin, 60),
            _close = Ui.Close(() => End(isWatched: false)).Named("advert_close").InRightCorner().ShownIf(_lockSeconds == 0),
            Ui.Plate(spot.Tone, corner: Look.CardCorner).Fill((Look.Margin, 184, Look.Margin, 240)).Holding(
                Ui.CenteredColumn(Look.Margin, [
                    Ui.Icon(spot.Icon, 480),
                    Ui.Display($"{spot.Key}_title").Centered(),
                    Ui.Speech($"{spot.Key}_body").Centered(),
                ]).Fill(96)),
            Ui.Column(28, [_progress = new(), Ui.Small(hint).Soft().Centered()]).DockBottom(88, Look.Margin),
        ];
    }

    /// <param name="ended">Is told whether the advert ran to its end.</param>
    public static AdvertPanel Show(AdType type, float seconds, Action<bool> ended) =>
        Game.Instance.Node.Add(new AdvertPanel(type, seconds, ended));

    protected override void OnCreate() => Every(TickSeconds, CountDown);

    void CountDown()
    {
        var elapsed = (float)(Time.Now - _start);
        _close.IsActive = elapsed >= _lockSeconds;
        _progress.Value = elapsed / _seconds;
        _countdown.Showing($"{MathF.Ceiling(_seconds - elapsed)}");
        if (elapsed < _seconds)
            return;

        Game.UILayers.SettleIn(); // a press that comes too late for the button is not meant for what lies below
        End(isWatched: true);
    }

    void End(bool isWatched)
    {
        Destroy();
        _ended(isWatched);
    }
}
