using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>The head of a pass's tab: host, time left and the way to buy it, with the level on its stub.</summary>
public sealed class DatingPassTicket : Ticket
{
    public const float TicketHeight = 632;

    readonly DatingPassManager _passes = Game.DatingPassManager;
    readonly PassType _pass;
    readonly TimerTag _timer;
    readonly Node _activate, _active;
    readonly LevelDisc _level = new(96), _nextLevel = new(96);
    readonly TextLocalizer _caption = Ui.Label().Soft().OneLine();
    readonly Text _points = Ui.Label().OneLine();
    readonly MinFillValueProgressBar _bar;

    public DatingPassTicket(PassType pass) : base(pass.Casting.Stock, Look.CardCorner, stubSize: 176, StubSide.Bottom, notch: 26)
    {
        _pass = pass;
        PreferredHeight = TicketHeight;
        StubTone = Tone.Paper;
        Body.Children = [
            Ui.Photo(pass.Casting.Likeness, 28).DockLeft(28, 28).Sized(372),
            Ui.Column(0, [
                Ui.Row(Look.Gap, [
                    _timer = new TimerTag(Tone.Sunk).Introduced("ui_ends_in"),
                    Ui.Spring(),
                    Ui.IconButton(Icons.Info, OpenPurchasePopup).AsIcon(96, Look.TabCorner).Toned(under => under.Sunk),
                ]),
                Ui.Words(pass.Casting.Title, 96, Fonts.Bold, 1).OneLine(),
                Ui.Small(pass.Casting.Joke).Soft().OneLine().Grow(),
                _activate = Ui.MainButton("pass_activate", OpenPurchasePopup).Medium(),
                _active = new Plate(Tone.Mint, Look.IconCorner).Sized(height: 112)
                    .Holding(Ui.CenteredRow(16, [Ui.Icon(Icons.Check), Ui.Strong("pass_active")])),
            ]).Fill((436, 28, 32, 28)),
        ];
        Stub.Children = [
            Ui.Row(24, [
                _level,
                Ui.Column(12, [Ui.Row(Look.Gap, [_caption.Grow(), _points]), _bar = new(label: _points)]).Grow(),
                _nextLevel,
            ]).Fill((48, 0)),
        ];
    }

    public void UpdateState()
    {
        _active.IsActive = _passes.IsPurchased(_pass);
        _activate.IsActive = !_active.IsActive;
        _timer.Launch(() => _passes.GetTimeLeft(_pass));

        var level = _passes.GetLevel(_pass);
        _level.Show(level.Index + 1, Tone.Cherry);
        _nextLevel.Show(level.Index + 2, Tone.Paper2).ShownIf(!level.IsLast);
        _caption.Localize(level.IsLast ? "completed_title" : "pass_to_next_level");
        _points.IsActive = !level.IsLast;
        _bar.SetValues(level.Progress, level.Needed);
    }

    void OpenPurchasePopup() => Game.ScreenManager.Show(new DatingPassPurchasePopup(_pass));
}
