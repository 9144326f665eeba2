using System.Text.RegularExpressions;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>The words of the character or of the player. An answer that was paid for keeps a butter outline and shine.</summary>
public sealed partial class ChatBubble : ChatObject
{
    /// <summary>0.692 of the list's width.</summary>
    public const float MaxBubbleWidth = 742;

    const float PremiumStroke = 6;

    // The band of light stands still, near the right end: the words on it are being read.
    const float ShineAt = 0.3f, NoShine = -1;

    readonly bool _isPlayers;
    readonly Text _text;
    readonly Shape _background;
    readonly GradientTint _tint = new();
    readonly Shine _shine = new() { Color = Look.Butter.WithAlpha(0.5f) };
    readonly ChatThemeApplier _theme;

    public ChatBubble(bool isPlayers) : base(isPlayers ? Align.BottomRight : Align.BottomLeft)
    {
        _isPlayers = isPlayers;
        Children = [
            new Node
            {
                MaxWidth = MaxBubbleWidth,
                IsCached = true,
                Children = [
                    _shine.Holding(_tint.Holding(_background = new Shape(Color.Clear, isPlayers ? OutCorners : InCorners))),
                    _text = Ui.Message().Colored(Look.Text).Fill((36, 28)),
                ],
            },
        ];
        _text.IsRich = true;
        _background.StrokeColor = Look.Butter;
        _theme = Attach(new ChatThemeApplier(Dress));
    }

    public bool IsPremium => Message?.SelectedChoice?.IsPremium ?? false;

    protected override void Fill(Message message)
    {
        _text.Value = SpriteTag.Replace(message.Text, "<size=120%>$1<size=100%>");
        _background.StrokeWidth = IsPremium ? PremiumStroke : 0;
        _shine.Location = IsPremium ? ShineAt : NoShine;
        _theme.UpdateTheme();
    }

    void Dress(ChatThemeConfig theme)
    {
        var style = IsPremium ? theme.OutBubblePremiumStyle : theme.OutBubbleStyle;
        _background.Color = _isPlayers ? style.BackgroundColor : theme.InBubbleBackgroundColor;
        _text.Color = _isPlayers ? style.TextColor : theme.InBubbleTextColor;
        _tint.Gradient = _isPlayers ? style.BackgroundGradient : null;
    }

    [GeneratedRegex("""(<sprite\s*name=[_a-zA-Z"]+>)""")]
    static partial Regex SpriteTag { get; }
}
