namespace Velvetine;

/// <summary>A row of the chat list. Its face slides aside to uncover a pin button or an unmatch button.</summary>
public sealed class OpenChatButton : Node, IDragHandler
{
    public const float RowHeight = 176;

    const float OpenX = 268, OpenThreshold = 150, SwitchSeconds = 0.5f, HorizontalRatio = 1.5f;

    readonly ChatRowFace _face;
    readonly Node _slider, _pinSide, _unmatchSide;
    readonly Image _pinIcon = Ui.Icon(Icons.PushPin, 56);
    readonly TextLocalizer _pinLabel = Ui.Label();
    float _xAtDragStart;

    public OpenChatButton()
    {
        _face = new ChatRowFace(onIconClick: () => Raise(OnIconClick));
        Children = [
            _pinSide = Side(Tone.Butter, _pinIcon, _pinLabel, Align.Left, () => Choose(OnPinToggleRequest)),
            _unmatchSide = Side(Tone.Cherry, Ui.Icon(Icons.HeartBreak, 56), Ui.Label("chats_unmatch"), Align.Right,
                () => Choose(OnUnmatchRequest)),
            _slider = Ui.Tap(() => Raise(OnClick), _face),
        ];
    }

    public enum ButtonState { Normal, Pin, Unmatch }

    public event Action<CharacterInfo>? OnClick, OnIconClick, OnPinToggleRequest, OnUnmatchRequest;

    /// <summary>A sideways drag has ended.</summary>
    public event Action? OnStateChange;

    public CharacterInfo? Character { get; private set; }

    public float FaceX
    {
        get => _slider.X;
        private set
        {
            _slider.X = value;
            _pinSide.IsActive = value > 0;
            _unmatchSide.IsActive = value < 0;
        }
    }

    public bool IsOpen => FaceX != 0;

    public OpenChatButton SetupChatButton(CharacterInfo character)
    {
        Character = character;
        Name = $"chat {character.Id}";
        _face.Show(character);
        var isPinned = Game.ChatsManager.IsPinned(character);
        _pinIcon.Sprite = isPinned ? Icons.PushPinSlash : Icons.PushPin;
        _pinLabel.Localize(isPinned ? "chats_unpin" : "chats_pin");
        ResetState();
        return this;
    }

    public Tween SwitchState(ButtonState state, float seconds = SwitchSeconds)
    {
        this.KillTweens();
        var x = state switch { ButtonState.Pin => OpenX, ButtonState.Unmatch => -OpenX, _ => 0 };
        return this.Animate(() => FaceX, x, seconds, to => FaceX = to);
    }

    bool IDragHandler.AcceptsDrag(PointerEvent pointer) =>
        !pointer.IsWheel && Math.Abs(pointer.Travel.X) > HorizontalRatio * Math.Abs(pointer.Travel.Y);

    void IDragHandler.OnBeginDrag(PointerEvent pointer)
    {
        this.KillTweens();
        _xAtDragStart = FaceX;
    }

    void IDragHandler.OnDrag(PointerEvent pointer) => FaceX = Math.Clamp(_xAtDragStart + pointer.Travel.X, -OpenX, OpenX);

    void IDragHandler.OnEndDrag(PointerEvent pointer)
    {
        SwitchState(FaceX switch
        {
            > OpenThreshold => ButtonState.Pin,
            < -OpenThreshold => ButtonState.Unmatch,
            _ => ButtonState.Normal,
        });
        OnStateChange?.Invoke();
    }

    // The plate reaches under the face, so that the room doesn't show at the face's round corners.
    static Plate Side(Tone tone, Image icon, Text label, Vector2 edge, Action action) => Ui.Plate(tone)
        .Holding(Ui.Tap(action, Ui.CenteredColumn(8, [icon, label.OneLine().Centered()])).Pin(edge).Sized(OpenX, RowHeight))
        .Hidden();

    void ResetState()
    {
        this.KillTweens();
        FaceX = 0;
    }

    void Choose(Action<CharacterInfo>? request)
    {
        ResetState();
        Raise(request);
    }

    void Raise(Action<CharacterInfo>? request)
    {
        if (Character is { } character)
            request?.Invoke(character);
    }
}
