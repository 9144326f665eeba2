namespace Velvetine;

public enum CardChoose { Decline, Approve }

/// <summary>
/// One card of the deck: follows the pointer, and flies off or settles when let go. Its parts are separate cached
/// pictures, so that a drag only moves and fades them.
/// </summary>
public sealed partial class CardSwiper : Node, IDragHandler, IClickHandler
{
    const float ChooseDistance = 100, FullStampDistance = 120, FullTiltDistance = 300, FullTilt = 25;
    const float FlightSeconds = 0.5f, SettleSeconds = 0.3f, FlightMargin = 256, StampSize = 300;

    readonly CardFace _face;
    readonly CardFooter _footer;
    readonly SwipeBackButton _swipeBack = new(side: 120) { Tone = Tone.Night };
    readonly Node _corner, _approveStamp, _declineStamp;
    readonly WayOut _folding = new() { IsOn = false };
    Tween? _motion;
    Vector2 _grip;
    bool _hasComeBack;

    public CardSwiper(ISwipeableObject info)
    {
        Info = info;
        Name = info.Id;
        IsBlindDate = Game.SwipesManager.IsBlindDateByCharId(info.Id);
        var tone = IsBlindDate ? Tone.Seat2 : info.TypeTone;
        Children = [
            _face = new CardFace(info, tone, IsBlindDate),
            _footer = new CardFooter(tone, Price, Choose).DockBottom(32, 32),
            _corner = Ui.Row(Look.Gap, [_swipeBack, Badges(IsBlindDate ? null : info)])
                .Aligned(Align.TopLeft).Pin(Align.TopLeft, 32, 32),
            _approveStamp = Stamp(Ui.Icon(Icons.Punched, StampSize).Colored(Look.Cherry), 16).Pin(Align.TopLeft, 70, 90),
            _declineStamp = Stamp(new Plate(Tone.Ink, Corners.Full).Fill(20).Holding(Ui.Icon(Icons.X, 150)), -16)
                .Pin(Align.TopRight, 70, 90),
        ];
        Attach(_folding);
        info.OnUpdated += ShowIfLoaded;
        Destroyed += () => info.OnUpdated -= ShowIfLoaded;
        LoadInfo().Forget();
    }

    public event Action<CardSwiper>? OnReady;
    public event Action? OnDragBegin;

    public ISwipeableObject Info { get; }
    public bool IsBlindDate { get; }
    public LoadingState State { get; private set; }

    /// <summary>On its way out, or waiting out there for the player's answer.</summary>
    public bool IsChosen { get; private set; }

    public bool IsUnfolded => _face.Caption.IsOpen;

    public bool IsDraggable => State is LoadingState.Ready or LoadingState.Error && !IsChosen && IsInteractableInHierarchy;

    /// <summary>Shows the swipe-back button when there is somebody to bring back.</summary>
    public void ShowSwipeBack() =>
        _swipeBack.UpdateSwipeBackButton(Game.SwipesManager.SwipeBackInfo is { } held && held != Info);

    /// <summary>Brings the card back to its place, from a drag or from its flight.</summary>
    public void ResetCard()
    {
        IsChosen = false;
        _hasComeBack = true;
        _motion?.Kill();
        _motion = Tween.Value(AnchoredPosition, Vector2.Zero, SettleSeconds, UpdateCardPosition, Ease.OutBack).BoundTo(this);
        _footer.Show(true);
    }

    bool IDragHandler.AcceptsDrag(PointerEvent pointer) => IsDraggable && !pointer.IsWheel;

    void IDragHandler.OnBeginDrag(PointerEvent pointer)
    {
        _motion?.Kill();
        _grip = pointer.PressPosition - AnchoredPosition; // a card that is still settling is caught where it is
        _footer.Show(false);
        OnDragBegin?.Invoke();
    }

    void IDragHandler.OnDrag(PointerEvent pointer)
    {
        if (IsDraggable)
            UpdateCardPosition(pointer.Position - _grip);
    }

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        if (IsChosen)
            return;

        // Without the focus, the hand has only been called away.
        if (IsDraggable && State == LoadingState.Ready && Math.Abs(X) >= ChooseDistance && Stage.HasFocus)
        {
            if (X < 0)
                Choose(CardChoose.Decline);
            else if (IsPriceNews)
                ShowPrice();
            else
                Choose(CardChoose.Approve);
            return;
        }
        if (State == LoadingState.Error)
            LoadInfo().Forget();
        ResetCard();
    }

    void IClickHandler.OnClick(PointerEvent pointer)
    {
        _face.Caption.Toggle();
        _folding.IsOn = IsUnfolded;
    }

    static Node Badges(ISwipeableObject? card) => card is CharacterInfo character && CharacterSale.Of(character) != null
        ? Ui.CenteredColumn(16, [new CardBadge(card), new EpicCharacterDiscountView(character)]).Aligned(Align.TopLeft)
        : new CardBadge(card);

    static Node Stamp(Node picture, float degrees) =>
        new Node { IsCached = true, Alpha = 0, Rotation = degrees, BlocksTouches = false }.Square(StampSize).Holding(picture);

    void UpdateCardPosition(Vector2 offset)
    {
        AnchoredPosition = offset;
        Rotation = -FullTilt * Math.Clamp(offset.X / FullTiltDistance, -1, 1);

        var lean = State == LoadingState.Error ? 0 : offset.X / FullStampDistance;
        _approveStamp.Alpha = lean;
        _declineStamp.Alpha = -lean;
        _corner.Alpha = 1 - Math.Abs(lean);
    }

    /// <summary>Cut short, the flight still reports its end: a match must not be lost with its card.</summary>
    Tween FlyOff(CardChoose choose)
    {
        var distance = Size.Length() + FlightMargin - Stage.Size.X / 2;
        var target = AnchoredPosition with { X = choose == CardChoose.Approve ? distance : -distance };
        _motion?.Kill();
        return _motion = Tween.Value(AnchoredPosition, target, FlightSeconds, UpdateCardPosition)
            .BoundTo(this, TweenLink.CompleteOnDestroy);
    }

    async Task LoadInfo()
    {
        SetState(Info.IsLoaded ? LoadingState.Ready : LoadingState.Loading);
        if (Info is not CharacterInfo)
            return;

        var marker = Game.TimeMarkerManager.StartMarkerAtCardSwiper(Info);
        if (await Info.Load(SwipesManager.CharacterUsageReference))
            marker.Finish();
        else
            marker.Cancel();
        if (!IsDestroyed && State == LoadingState.Loading)
            SetState(Info.IsLoaded ? LoadingState.Ready : LoadingState.Error);
    }

    void ShowIfLoaded()
    {
        if (Info.IsLoaded && !IsDestroyed)
            SetState(LoadingState.Ready);
    }

    void SetState(LoadingState state)
    {
        var becomesReady = state == LoadingState.Ready && State != state;
        State = state;
        _face.Show(state);
        if (becomesReady)
            OnReady?.Invoke(this);
    }
}
