namespace Velvetine;

/// <summary>The day's tickets in a strip that scrolls sideways, with a cursor over the one that is next.</summary>
public sealed class AdCarouselStrip : Node
{
    const float CursorRoom = 56, ScrollSeconds = 0.3f, ArrowFadeSeconds = 0.15f, DeathZone = 0.05f;

    readonly ScrollView _scroll;
    readonly Row _tickets = Ui.Row(0, []).Padded((Look.Margin, CursorRoom, Look.Margin, Look.Gap));
    readonly Node _cursor = Ui.Icon(Icons.Play, 76).Colored(Look.Cherry).Pin(Align.Top, y: -CursorRoom);
    readonly ButtonScrollTo _toStart, _toEnd;
    IReadOnlyList<AdCarouselItemData>? _day;
    AdCarouselItemData? _selected;

    public AdCarouselStrip()
    {
        _scroll = new ScrollView(_tickets, Axis.Horizontal);
        _cursor.Rotation = -90;
        Children = [
            _scroll,
            _toStart = new ButtonScrollTo(_scroll, TypeofScrollTo.ToStart).Pin(Align.Left, -24, 18),
            _toEnd = new ButtonScrollTo(_scroll, TypeofScrollTo.ToEnd).Pin(Align.Right, -24, 18),
        ];
        PreferredHeight = CursorRoom + AdCarouselItem.TicketHeight + Look.Gap;
    }

    static AdCarouselManager Carousel => Game.AdCarouselManager;

    protected override void OnUpdate()
    {
        if (Carousel.GetCarouselItems() != _day)
            BuildRow();
        if (Carousel.GetSelectedCarouselItem() != _selected)
            MoveCursor();

        _cursor.IsActive = Carousel.IsAnyCarouselItemUnclaimed();
        _toStart.SetActive(_scroll.HiddenLength > 0 && _scroll.NormalizedPosition > DeathZone, ArrowFadeSeconds);
        _toEnd.SetActive(_scroll.HiddenLength > 0 && _scroll.NormalizedPosition < 1 - DeathZone, ArrowFadeSeconds);
    }

    void BuildRow()
    {
        _day = Carousel.GetCarouselItems();
        _cursor.RemoveFromParent();
        _tickets.Children = [.. _day.Select(CreatePlace)];
    }

    /// <summary>The row places this and not the ticket, which tears away and is kept as a picture.</summary>
    static Node CreatePlace(AdCarouselItemData item, int index) =>
        Ui.Stack([new AdCarouselItem(item, item.IsFinal ? "carousel_final_title" : Carousel.GetItemTitle(index))]);

    void MoveCursor()
    {
        _selected = Carousel.GetSelectedCarouselItem();
        var place = _tickets.Children.First(child => child.Children[0] is AdCarouselItem ticket && ticket.Item == _selected);
        _cursor.RemoveFromParent();
        place.Add(_cursor.Floating());
        After(AdCarouselItem.TearSeconds, () => _scroll.ScrollToCenter(place, ScrollSeconds));
    }
}
