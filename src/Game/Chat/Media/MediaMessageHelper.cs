namespace Velvetine;

/// <summary>The words that stand for a photo or an audio message as a chat's saved last message.</summary>
public static class MediaMessageHelper
{
    public const string PhotoMessage = "photo";
    public const string HotPhotoMessage = "hot_photo";
    public const string AudioMessage = "audio";
    public const string HotAudioMessage = "hot_audio";

    public static string PreviewOf(ChatHistoryManager.Message media, CharacterInfo sender)
    {
        var id = media.MediaId ?? "";
        if (media.Type == MessageType.Photo)
            return new PhotoManager(sender).IsHot(id) ? HotPhotoMessage : PhotoMessage;
        return new AudioMessagesManager(sender).IsHot(id) ? HotAudioMessage : AudioMessage;
    }

    public static bool IsMediaMessage(string text) => IsPhoto(text) || IsAudio(text);

    public static bool IsPhoto(string text) => text is PhotoMessage or HotPhotoMessage;

    public static bool IsAudio(string text) => text is AudioMessage or HotAudioMessage;

    public static bool IsHot(string text) => text is HotPhotoMessage or HotAudioMessage;
}
