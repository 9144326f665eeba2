namespace Velvetine;

/// <summary>The two emojis with which the player may react. It begins as a small sign, and opens by itself.</summary>
public sealed class ChatPlayerEmoji : Shape
{
    const float Side = 112, Overlap = 28, Drop = 24;

    readonly Image _sign;
    readonly Row _options;

    public ChatPlayerEmoji(EmojiOption first, EmojiOption second, Action<EmojiOption> accept) : base(Look.Room, Corners.Full)
    {
        Children = [
            new Plate(Tone.Paper, Corners.Full).Fill(ChatEmoji.Ring).Holding(_sign = Ui.Icon(Icons.Smiley, 56).Soft()),
            _options = Ui.Row(0, [Option(first), Option(second)]).Hidden(),
        ];
        this.Square(Side).Pin(Align.BottomRight);
        Pivot = Align.BottomLeft;
        AnchoredPosition = new Vector2(-Overlap, -Drop);
        ClipsChildren = true;

        TapButton Option(EmojiOption option) =>
            Ui.Tap(() => accept(option), ChatEmoji.Glyph(option.EmojiName, 56)).Square(Side).Named(option.EmojiName);
    }

    protected override void OnEnable() => After(Game.GameBalance.ChatSettings.EmojiAutoOpenDelay, OpenChooseEmojiContainer);

    void OpenChooseEmojiContainer()
    {
        _sign.IsActive = false;
        _options.IsActive = true;
        this.Animate(() => Side, 2 * Side, ChatObject.AppearSeconds, width => PreferredWidth = width);
    }
}
