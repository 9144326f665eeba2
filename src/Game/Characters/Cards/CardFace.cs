namespace Velvetine;

/// <summary>The photo and the caption of a card, or what stands in for them while they load.</summary>
public sealed class CardFace : Node
{
    const float FadeSeconds = 0.3f, RingWidth = 8;

    readonly ISwipeableObject _info;
    readonly bool _isBlindDate;
    readonly BlurImage _photo;
    readonly Node _spinner, _error;

    public CardFace(ISwipeableObject info, Tone tone, bool isBlindDate)
    {
        _info = info;
        _isBlindDate = isBlindDate;
        IsCached = true;
        var top = new Corners(Look.CardCorner, Look.CardCorner);
        var aboveCaption = new Insets(Bottom: CardCaption.FoldedHeight - 1);
        _photo = new BlurImage(BlurConfigIds.Photo) { Corners = top };
        _photo.Fit = info.IsNotCharacter ? ImageFit.Contain : ImageFit.Cover;
        Children = [
            // A picture of its own, so that unfolding the caption draws neither shadow nor photo anew.
            new Node { IsCached = true }.Holding(
                new Shape(tone.Fill, Look.CardCorner) { Shadow = Look.Lift },
                new Plate(Tone.Seat, top).Fill(aboveCaption).Holding(_photo)),
            Ui.Stack([
                _spinner = new Spinner().Hidden(),
                _error = Ui.EmptyState(Ui.Icon(Icons.WifiSlash, 140).Soft(), "card_error_title", "card_error_text").Hidden(),
            ]).Fill(aboveCaption),
            Caption = new CardCaption(info, tone, isBlindDate).DockBottom(),
        ];
        if (info.IsHot && !isBlindDate)
            Add(HotRing());
    }

    public CardCaption Caption { get; }

    public void Show(LoadingState state)
    {
        var wasWaitedFor = _spinner.IsActive && IsActiveInHierarchy;
        _spinner.IsActive = state == LoadingState.Loading;
        _error.IsActive = state == LoadingState.Error;
        if (state != LoadingState.Ready)
            return;

        Caption.Refresh();
        _photo.Show(_info.Avatar, isBlurred: _isBlindDate);
        _photo.Focus = _info is CharacterInfo character ? Look.FaceFocus with { X = character.AvatarPivot.X } : Align.Center;
        if (wasWaitedFor)
            _photo.Animate(() => 0, 1, FadeSeconds, alpha => _photo.Alpha = alpha);
    }

    static Shape HotRing() =>
        new(Color.Clear, Look.CardCorner) { StrokeWidth = RingWidth, StrokeColor = Look.Ember };
}
