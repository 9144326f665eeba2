namespace Velvetine;

/// <summary>The top of a chat: the way back, and the character, whose face leads to the profile.</summary>
public sealed class ChatHeader : Plate
{
    public const float BarHeight = 184;

    readonly CharacterInfo _character;
    readonly OnlineIndicator _online;

    public ChatHeader(ChatScreen screen) : base(Tone.Night, 0)
    {
        _character = screen.CharacterInfo;
        PreferredHeight = BarHeight;
        var face = new GradientTint().Holding(new LoadableIcon(corner: 40).SetupIcon(_character))
            .Themed((tint, theme) => tint.Gradient = theme.ProfilePictureOverlayGradient);
        Children = [
            Ui.Back(screen.Quit).Toned(under => under with { Fill = Color.Clear }).Pin(Align.Left, 16, 4),
            Ui.Tap(screen.OpenCharacterProfile, face).Named("avatar")
                .Square(112).Pin(Align.Left, 124, 4)
                .Holding(_online = new OnlineIndicator())
                .Holding(new CharacterNewContentBadgeView(_character, ChatsManager.DataType.Any)),
            Ui.Column(6, [
                Ui.Row(14, [
                    Ui.Heading().Showing(_character.CharNameShort).Clipped(),
                    new CharacterTypeIcon(height: 48).Show(_character),
                    new GoldenTicketIcon().SetCharacterInfo(_character),
                ]).Aligned(Align.Left).Sized(height: 64),
                Progress = new CharacterProgressChatView(_character),
            ]).Pin(Align.Left, 256, 4).Sized(width: 450),
        ];
    }

    public CharacterProgressChatView Progress { get; }

    protected override void OnUpdate() => _online.UpdateState(_character);
}
