namespace Velvetine;

/// <summary>The tray while the character is away: the clock, the kiss, and a video that shortens the wait.</summary>
public sealed class BlowKissPopover : Column
{
    readonly BlowKissController _kiss;
    readonly TextLocalizer _title = Ui.Strong(), _hint = Ui.Small().Soft();
    readonly Image _clock = new Image(Icons.Heart) { Color = Look.Kiss, FillDirection = FillDirection.Up };
    readonly PlateButton _blow;
    readonly Row _paidOrWatchAd;
    (BlowKissPurchaseType? FreeBy, bool CanWatchAd, CurrencyType Currency, int Price)? _shown;

    public BlowKissPopover(BlowKissController kiss)
    {
        _kiss = kiss;
        Spacing = 28;
        const float TimeWidth = 300; // for "59 Min. 59 Sek.": with a second line, the whole chat would jump
        var timeLeft = Ui.Label().Centered();
        Children = [
            Ui.Row(32, [
                Ui.CenteredColumn(0, [Ui.Stack([new Image(Icons.Heart) { Color = Look.Seat2 }, _clock]).Square(112), timeLeft])
                    .Sized(width: TimeWidth),
                Ui.Column(6, [_title, _hint]).Grow(),
            ]).Padded((0, 12)),
            _blow = Ui.Button("blow_kiss_button", () => kiss.BlowKiss(kiss.Currency)).WithIcon(Icons.Lips),
            _paidOrWatchAd = Ui.Row(Look.Gap, [
                Ui.VideoButton("", () => kiss.WatchAd().Forget())
                    .With(button => button.Label.Showing(() => $"−{kiss.SavedByVideo.AsDuration()}"))
                    .Named("watch_ad").Grow(),
                Ui.Button("blow_kiss_button", () => Game.ScreenManager.Show(new BlowKissScreen(kiss)))
                    .WithIcon(Icons.Lips).Grow(),
            ]),
        ];
        new LocalizedTimer(timeLeft).Launch(() => kiss.TimeLeft, () => kiss.Expire(), _ => _clock.FillAmount = kiss.ShareLeft);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var offer = (_kiss.FreeBy, _kiss.CanWatchAd, _kiss.Currency, Price: _kiss.PriceIn(_kiss.Currency));
        if (offer == _shown)
            return;

        _shown = offer;
        _blow.IsActive = !offer.CanWatchAd;
        _paidOrWatchAd.IsActive = offer.CanWatchAd;
        var (title, name, hint) = offer.CanWatchAd
            ? ("chat_char_offline", "name", "blowkiss_desc")
            : ("blow_kiss_desc01", "char_name", "blow_kiss_desc02");
        _title.Localize(title, name, _kiss.Character.CharNameShort);
        _hint.Localize(hint);
        if (offer.FreeBy is not { } reason)
            _blow.Costing(offer.Price, offer.Currency);
        else if (reason == BlowKissPurchaseType.GoldenTicket)
            _blow.ForFree();
        else if (reason == BlowKissPurchaseType.LiveOps)
            _blow.WithStub(Art.Of(offer.Currency), Ui.PriceWords("ui_free".Localize(), offer.Price.Grouped()), Tone.Mint);
        else
            _blow.WithStub(null, "ui_free".Localize(), Tone.Mint);
    }
}
