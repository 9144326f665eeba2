namespace Velvetine;

/// <summary>The prices and relationship points that stories name by key.</summary>
[BalanceConfig(FirebaseNames.ChatBalanceConfig)]
public sealed class ChatBalance : ConfigBase
{
    public const string BlowAKissKey = "blow_a_kiss";
    public const string BlowAKissTicketsKey = "blow_a_kiss_tickets";
    public const string CharacterEmojiProgressKey = "emoji_char";
    public const string OpenPhotoProgressKey = "open_photo_progress";
    public const string OpenAudioMessageProgressKey = "open_audio_message";
    public const string PlayerEmojiProgressOverrideKey = "player_emoji_progress_override";
    public const string PaidOptionProgressOverrideKey = "paid_option_progress_override";
    public const string DefaultChoicePriceKey = "default_price";

    public List<BalanceValue> Values = [];

    public bool TryGetValue(string? key, out float value)
    {
        var entry = Values.Find(entry => entry.Key == key);
        value = entry?.Value ?? 0;
        return entry is not null;
    }

    /// <summary>0 for a missing key.</summary>
    public float GetValue(string? key) => TryGetValue(key, out var value) ? value : 0;

    public int GetIntValue(string? key) => (int)GetValue(key);

    public sealed record BalanceValue(string Key, float Value);
}
