namespace Velvetine;

/// <summary>The top of a chat: the way back, and the character, whose face leads to the profile.</summary>
public sealed class ChatHeader : Plate
{
    readonly ChatScreen _screen;
    readonly Shape _onlineDot;
    readonly Image _goldenTicket;

    public ChatHeader(ChatScreen screen) : base(Tone.Night, 0)
    {
        var character = screen.CharacterInfo;
        (_screen, PreferredHeight) = (screen, 184);
        Children = [
            Ui.Back(screen.Quit).Toned(under => under with { Fill = Color.Clear }).Pin(Align.Left, 16, 4),
            Ui.Tap(screen.OpenCharacterProfile, new LoadableIcon(corner: 40).SetupIcon(character)).Named("avatar")
                .Square(112).Pin(Align.Left, 124, 4)
                // PENDING(NewContentBadge): also holding the character's badge for DataType.Any, at the top right
                .Holding(_onlineDot = new Shape(Look.Mint, Corners.Full) { StrokeWidth = 7, StrokeColor = Look.Night }),
            Ui.Column(6, [
                Ui.Row(14, [
                    Ui.Heading().Showing(character.CharNameShort).Clipped(),
                    new CharacterTypeIcon(height: 48).Show(character),
                    _goldenTicket = Ui.Icon(Art.Of(CurrencyType.GoldenTicketTier1), 60),
                ]).Aligned(Align.Left),
                // PENDING(CharacterProgressView): the relationship bar with the booster's clock, as the second line
            ]).Pin(Align.Left, 256, 4).Sized(width: 490),
        ];
        _onlineDot.Square(42).Pin(Align.BottomRight, -13, -9);
    }

    protected override void OnUpdate()
    {
        _onlineDot.Color = _screen.ChatState == ChatState.Online ? Look.Mint : Look.Thread;
        _goldenTicket.IsActive = Game.ChatsManager.IsGoldenTicketPurchased(_screen.CharacterInfo);
    }
}
