namespace Velvetine;

/// <summary>The audio messages of one character in the current language: their kinds and their prices.</summary>
public sealed class AudioMessagesManager(CharacterInfo character)
{
    public List<AudioMessageVO> GetAvailableAudioMessages() => character.AudioMessagesForCurrentLanguage;

    public AudioMessageVO? GetAudioMessageDataById(string id) => GetAvailableAudioMessages().Find(message => message.id == id);

    public bool IsHot(string id) => TypeOf(id) == AudioMessageType.Hot;

    // PENDING(AudioMessagePricesConfig): public (AudioMessagePrice Price, AudioMessageType Type) GetAudioMessageInfo(string id, int seconds) => (the prices.GetPrice(TypeOf(id), seconds), TypeOf(id));

    AudioMessageType TypeOf(string id)
    {
        if (GetAudioMessageDataById(id) is { } message)
            return message.type;

        Tessel.LogError($"{character.Id} has no audio message '{id}' in this language, it counts as not hot", "AudioMessages");
        return AudioMessageType.Default;
    }
}
