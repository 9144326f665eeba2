using System.Text.RegularExpressions;

namespace Velvetine;

/// <summary>The words of a notification: one of its type's variants, with name, discount and emoji filled in.</summary>
public sealed partial class NotificationContent(NotificationsConfig config)
{
    const string LogChannel = NotificationManager.LogChannel;
    const string NameMark = "{CHAR_NAME}", DiscountMark = "${coefficient}";

    // Not the stories' table: some names stand for other characters there.
    static readonly Dictionary<string, string> Emoji = new()
    {
        ["eyes"] = "👀",
        ["star"] = "⭐",
        ["sunglasses"] = "😎",
        ["heart_eyes"] = "😍",
        ["kissing_heart"] = "😘",
        ["sweat_drops"] = "💦",
        ["scream"] = "😱",
        ["blush"] = "😊",
        ["smirk"] = "😏",
        ["heart"] = "❤",
        ["relaxed"] = "☺",
        ["broken_heart"] = "💔",
        ["pray"] = "🙏",
        ["flushed"] = "😳",
        ["speak_no_evil"] = "🙊",
        ["smile"] = "😄",
        ["sweat_smile"] = "😅",
        ["interrobang"] = "⁉",
        ["fire"] = "🔥",
        ["cold_sweat"] = "😰",
        ["sparkles"] = "✨",
        ["wink"] = "😉",
        ["sob"] = "😭",
        ["kiss"] = "💋",
        ["yum"] = "😋",
        ["joy"] = "😂",
        ["shock"] = "🤭",
        ["gift"] = "🎁",
        ["bulb"] = "💡",
        ["eggplant"] = "🍆",
    };

    [GeneratedRegex(@"\{(\w+)\}")]
    static partial Regex WordInBraces { get; }

    /// <summary>Null when a variant, a text or a name is missing.</summary>
    public (string Title, string Body)? Compose(NotificationEventData notification)
    {
        if (config.GetNotificationConfig(notification.Type) is not { } entry)
        {
            Tessel.LogError($"Cannot find meta data for push type {notification.Type}", LogChannel);
            return null;
        }

        var name = notification.RelatedChar?.CharNameShort;
        return entry.Contents.GetRandomElement() is { } variant
            && Fill(variant.Title, name) is { } title && Fill(variant.Body, name) is { } body
            ? (title, body)
            : null;
    }

    static string? Fill(string key, string? name)
    {
        if (!Game.LocalizationManager.TryGetLocalizedValue(key, out var text, logErrorOnMissingKey: true))
            return null;
        if (text.Contains(NameMark) && name.IsNullOrEmpty())
            return null;

        var discount = Game.GameBalance.EpicCharactersConfig.SelectDiscountForEpicCharacter(hasVipDiscount: false, isSale: true);
        return WordInBraces.Replace(text.Replace(NameMark, name).Replace(DiscountMark, $"{discount}"), EmojiFor);
    }

    static string EmojiFor(Match word)
    {
        var name = word.Groups[1].Value;
        if (Emoji.TryGetValue(name, out var emoji))
            return emoji;
        Tessel.LogError($"Couldn't find {name} emoji in unicode dict", LogChannel);
        return "";
    }
}
