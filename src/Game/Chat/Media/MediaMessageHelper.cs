namespace Velvetine;

/// <summary>The words that stand for a photo or an audio message as a chat's saved last message.</summary>
public static class MediaMessageHelper
{
    public const string PhotoMessage = "photo";
    public const string HotPhotoMessage = "hot_photo";
    public const string AudioMessage = "audio";
    public const string HotAudioMessage = "hot_audio";

    /// <summary>Any other message stands for itself.</summary>
    public static string PreviewOf(ChatHistoryManager.Message message, CharacterInfo character) => message.Type switch
    {
        MessageType.Photo => new PhotoManager(character).IsHot(message.MediaId ?? "") ? HotPhotoMessage : PhotoMessage,
        MessageType.Audio => new AudioMessagesManager(character).IsHot(message.MediaId ?? "") ? HotAudioMessage : AudioMessage,
        _ => message.Text,
    };

    public static bool IsMediaMessage(string text) => IsPhoto(text) || IsAudio(text);

    public static bool IsPhoto(string text) => text is PhotoMessage or HotPhotoMessage;

    public static bool IsAudio(string text) => text is AudioMessage or HotAudioMessage;

    public static bool IsHot(string text) => text is HotPhotoMessage or HotAudioMessage;
}
