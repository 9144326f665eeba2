namespace Velvetine;

/// <summary>An icon and a word in place of a chat's last message, when that is a photo or a voice message.</summary>
public sealed class ChatMediaMessageView : Row
{
    readonly Image _kind = Ui.Icon(Icons.Camera, 42).Soft();
    readonly Image _flame = Ui.Icon(Icons.Fire, 42).Colored(Look.Ember);

    public ChatMediaMessageView()
    {
        Spacing = 10;
        Alignment = Align.Left;
        Children = [_kind, _flame, Label];
    }

    public TextLocalizer Label { get; } = Ui.Small().Soft().Clipped();

    public void Init(string lastMessage)
    {
        var isKnown = MediaMessageHelper.IsMediaMessage(lastMessage);
        if (!isKnown)
            Tessel.LogError("Unsupported media message, lastMessage = " + lastMessage, nameof(ChatMediaMessageView));

        _kind.Sprite = MediaMessageHelper.IsAudio(lastMessage) ? Icons.Microphone : Icons.Camera;
        _flame.IsActive = MediaMessageHelper.IsHot(lastMessage);
        Label.Localize(isKnown ? "chat_preview_" + lastMessage : "");
    }
}
