namespace Velvetine;

/// <summary>A theme in the selector: its picture, its name, a lock while it isn't the player's, and an icon that waves.</summary>
public sealed class ChatThemeCover : TapButton
{
    public const float CoverHeight = 396;

    const float FrameWidth = 10, FrameSeconds = 0.3f, IconRise = 84, MoveSeconds = 0.2f, SwingSeconds = 1 / 6f;

    readonly Shape _frame = new(Look.Paper, Look.Corner + FrameWidth) { Alpha = 0 };
    readonly Shape _shade = new(Look.Night, Look.Corner) { Alpha = 0 };
    readonly Node _lock, _icon;
    Tween? _waving;

    public ChatThemeCover(ChatThemeConfig theme, Action<ChatThemeConfig> chosen) : base(() => chosen(theme))
    {
        Theme = theme;
        _icon = Ui.Plate(theme.OutBubbleStyle.ToTone(), corner: Look.Corner).Square(88)
            .Holding(Ui.Icon(ChatThemeConfig.Picture(theme.Icon), 52));
        _lock = Ui.Plate(Tone.Night, corner: Look.TagCorner).Square(60).Holding(Ui.Icon(Icons.LockKey, 38)).Named("lock");
        this.Sized(236, CoverHeight).Children = [
            Ui.Stack([
                _frame.Fill(-FrameWidth),
                Ui.Photo(ChatThemeConfig.Picture(theme.Cover), Look.Corner),
                _shade,
                _lock.Pin(Align.TopRight, 16, 16),
                Ui.Stack([_icon.Pin(Align.Center)]).DockBottom(24).Sized(height: 88),
            ]).Fill((FrameWidth, FrameWidth, FrameWidth, 76)),
            Ui.Label($"theme_{theme.Id}").OneLine().Centered().DockBottom().Sized(height: 56),
        ];
    }

    public ChatThemeConfig Theme { get; }

    public bool IsLocked { get => _lock.IsActive; set => _lock.IsActive = value; }

    public void SelectTheme(bool isSelected, bool withAnimation)
    {
        _frame.FadeAnew(isSelected ? 1 : 0, withAnimation ? FrameSeconds : 0);
        _waving?.Kill();
        _waving = (isSelected && withAnimation ? Wave() : Rest(withAnimation ? MoveSeconds : 0)).BoundTo(this);
    }

    Tween Wave() => _icon.ScaleTo(2.2f, MoveSeconds, Ease.OutCubic)
        .Insert(0, _icon.MoveY(IconRise, MoveSeconds, Ease.OutCubic))
        .Insert(0, _shade.Fade(0.2f, 0.25f))
        .Insert(MoveSeconds, _icon.ScaleTo(2, 0.05f, Ease.InCubic))
        .Then(_icon.Rotate(10, SwingSeconds, Ease.Linear))
        .Then(_icon.Rotate(-10, SwingSeconds, Ease.Linear))
        .Then(_icon.Rotate(0, SwingSeconds, Ease.Linear))
        .Then(Rest(MoveSeconds));

    Tween Rest(float seconds) => _icon.ScaleTo(1, seconds, Ease.OutCubic)
        .With(_icon.MoveY(0, seconds, Ease.OutCubic))
        .With(_icon.Rotate(0, seconds, Ease.OutCubic))
        .With(_shade.Fade(0, seconds, Ease.OutCubic));
}
