namespace Velvetine;

/// <summary>The audio messages of one character in the current language: their kinds and their prices.</summary>
public sealed class AudioMessagesManager(CharacterInfo character)
{
    public List<AudioMessageVO> GetAvailableAudioMessages() => character.AudioMessagesForCurrentLanguage;

    public AudioMessageVO? GetAudioMessageDataById(string id) => GetAvailableAudioMessages().Find(message => message.id == id);

    public bool IsHot(string id) => TypeOf(id) == AudioMessageType.Hot;

    public (AudioMessagePrice Price, AudioMessageType Type) GetAudioMessageInfo(string id, int seconds)
    {
        var type = TypeOf(id);
        return (Game.GameBalance.AudioMessagePricesConfig.GetPrice(type, seconds), type);
    }

    AudioMessageType TypeOf(string id)
    {
        if (GetAudioMessageDataById(id) is { } message)
            return message.type;

        Tessel.LogError($"{character.Id} has no audio message '{id}' in this language, it counts as not hot", "AudioMessages");
        return AudioMessageType.Default;
    }
}
