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
        (_info, _isBlindDate, IsCached) = (info, isBlindDate, true);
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
        (_spinner.IsActive, _error.IsActive) = (state == LoadingState.Loading, state == LoadingState.Error);
        if (state != LoadingState.Ready)
            return;

        Caption.Refresh();
        _photo.Show(_info.Avatar, isBlurred: _isBlindDate);
        _photo.Focus = _info is CharacterInfo character ? Look.FaceFocus with { X = character.AvatarPivot.X } : Align.Center;
        if (wasWaitedFor)
            _photo.Animate(() => 0, 1, FadeSeconds, alpha => _photo.Alpha = alpha);
    }

    static Shape HotRing() =>
        new Shape(Color.Clear, Look.CardCorner + RingWidth) { StrokeWidth = RingWidth + 1, StrokeColor = Look.Ember }
            .Fill(-RingWidth);
}

/// <summary>The corner of a card that tells its kind: flames for a hot character, a sign that gleams for a special one.</summary>
public sealed class CardBadge : Node
{
    const int Flames = 5;
    const float BadgeHeight = 64;

    public CardBadge(ISwipeableObject? card)
    {
        (IsCached, BlocksTouches) = (true, false);
        if (card is CharacterInfo { IsHot: true } hot)
        {
            var flames = Enumerable.Range(0, Flames)
                .Select(i => Ui.Icon(Icons.Fire, 40).Colored(i < hot.Heatlevel ? Look.Ember : Look.Thread));
            Add(Ui.Plate(Tone.Night, Ui.CenteredRow(2, [.. flames]), (18, 0), Look.TagCorner).Sized(height: BadgeHeight));
        }
        else if (card is CharacterInfo { IsSpecial: true })
        {
            Add(new Shine().Holding(Ui.Tag(card.TypeKey, card.TypeTone, card.TypeIcon).Sized(height: BadgeHeight)).Repeating());
        }
    }
}
