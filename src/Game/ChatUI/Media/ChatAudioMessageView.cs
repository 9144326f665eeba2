using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>A voice message as a row of the chat.</summary>
public sealed class ChatAudioMessageView : ChatObject
{
    readonly CharacterInfo _character;
    readonly VoiceMessage _voice;

    public ChatAudioMessageView(ChatScreen chat) : base(Align.BottomLeft)
    {
        _character = chat.CharacterInfo;
        _voice = new VoiceMessage(_character, chat.Voices, () => chat.SourceInfo) { Corners = InCorners };
        Children = [_voice.Sized(width: 700).Themed((voice, theme) => voice.Dress(theme))];
    }

    public override void OnRelease()
    {
        base.OnRelease();
        _voice.Show(null);
    }

    protected override void Fill(Message message)
    {
        Game.ChatsManager.AddNewNotBoughtAudioMessage(_character, message.MediaId ?? "");
        Game.ChatsManager.ContentViewsController.SetAudioMessageViewed(_character, message.MediaId ?? "");
        _voice.Show(message.MediaId);
    }

    protected override void OnUpdate() => ShowsEmoji = _voice.IsBought;
}
