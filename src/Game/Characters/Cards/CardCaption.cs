namespace Velvetine;

/// <summary>Name, sign and description under a card's photo. It unfolds upwards to show the long description.</summary>
public sealed class CardCaption : Plate
{
    public const float FoldedHeight = 476;
    const float MaxHeight = 1355, TextTop = 122, FooterHeight = 208, UnfoldSeconds = 0.3f;

    public static readonly Corners Outline = new(0, 0, Look.CardCorner, Look.CardCorner);

    readonly ISwipeableObject _info;
    readonly bool _isBlindDate;
    readonly TextLocalizer _name, _short, _long;
    readonly Tag _zodiac;
    readonly Image _caret;
    Tween? _unfolding;

    public CardCaption(ISwipeableObject info, Tone tone, bool isBlindDate) : base(tone, Outline)
    {
        _info = info;
        _isBlindDate = isBlindDate;
        PreferredHeight = FoldedHeight;
        var tagTone = tone == Tone.Paper ? Tone.Paper2 : tone.IsLight ? Tone.Paper : Tone.Seat;
        Children = [
            Ui.Row(Look.Gap, [
                _name = Ui.Title().Clipped(),
                _zodiac = Ui.Tag(tone: tagTone, icon: Icons.Star).Hidden(),
                Ui.Spring(),
                _caret = Ui.Icon(Icons.CaretUp, 48).Soft().Hidden(),
            ]).DockTop(30, Look.Margin).Sized(height: 84),
            new Node { ClipsChildren = true }.Fill((Look.Margin, TextTop, Look.Margin, FooterHeight)).Holding(
                _short = Ui.Body().Soft().Clipped(2).DockTop(),
                _long = Ui.Body().Soft().DockTop().With(text => text.Alpha = 0)),
        ];
        _zodiac.Icon.Colored(tone.IsLight ? Look.Cherry : Look.Soft);
    }

    public bool IsOpen { get; private set; }

    public void Refresh()
    {
        if (_info is SwipeableMechanicObject mechanic)
        {
            _name.Localize(mechanic.Info.tutorialHeaderKey);
            _short.Localize(mechanic.Info.tutorialDescriptionKey);
        }
        else if (_isBlindDate)
        {
            _name.Localize("blind_date_name");
            _short.Localize("card_blind_date_text");
        }
        else
        {
            _name.Showing(_info.CharName);
            _short.Showing(_info.DescShort);
            _long.Showing(_info.DescLong);
            _caret.IsActive = true;
        }

        if (_info is CharacterInfo { Zodiac: { } sign } character)
        {
            _zodiac.IsActive = true;
            _zodiac.Icon.Sprite = sign.Icon;
            _zodiac.Showing(ZodiacLine.Words(sign, character.IsLgbt));
        }
    }

    public void Toggle()
    {
        if (!_caret.IsActive || _unfolding?.IsActive == true)
            return;

        IsOpen = !IsOpen;
        var unfolded = Math.Clamp(TextTop + _long.Height + FooterHeight, FoldedHeight, MaxHeight);
        _unfolding = this.Animate(() => IsOpen ? 0 : 1, IsOpen ? 1 : 0, UnfoldSeconds, share =>
        {
            PreferredHeight = float.Lerp(FoldedHeight, unfolded, share);
            _short.Alpha = 1 - 2 * share;
            _long.Alpha = 2 * share - 1;
            _caret.Rotation = 180 * (IsOpen ? share : 2 - share); // always the same way round
        });
        if (IsOpen)
        {
            Game.AnalyticsController.SendEvent(
                EventNames.CharacterInfo, AnalyticsController.CreateCharacterEventParameters(_info));
        }
    }
}
