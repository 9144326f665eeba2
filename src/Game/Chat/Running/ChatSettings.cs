namespace Velvetine;

/// <summary>The pace of a chat. Times are in seconds.</summary>
[BalanceConfig(FirebaseNames.ChatConfig)]
public sealed class ChatSettings : ConfigBase
{
    public int MessagesUntilEmojiExpires = 10;
    public float EmojiAutoOpenDelay = 0.5f;
    public float ShowPlayerEmojiDelay = 0.3f;
    public float CharReactionDelaySec = 1;
    public float DelayBetweenTyping = 0.5f;
    public float CharReadingPerSymbolDelay = 0.015f;
    public float ConstantTypingDelayPart = 0.2f;

    /// <summary>For each letter of the message.</summary>
    public float DynamicTypingDelayMultiplier = 0.03f;

    public float DelayBeforePhoto = 0.6f;
    public float DelayBeforeAudioMessage = 0.6f;
    public float DelayBeforeOfflinePopup = 3;
    public float TypingAndClearingAnimationChance = 0.15f;
}
