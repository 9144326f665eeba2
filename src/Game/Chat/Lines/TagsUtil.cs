using System.Globalization;
using System.Text.RegularExpressions;
using Velvetine.Ink;

namespace Velvetine;

/// <summary>Reads the arguments of a chat's tags.</summary>
public static partial class TagsUtil
{
    /// <summary>An online time this far ahead means that no timer brings the character back.</summary>
    public const int OfflineYearsOffset = 1000;

    public const string InactiveTimeTagBetweenChapters = "minutes:120";

    const string LogChannel = nameof(TagsUtil);

    /// <summary>The photo's or audio message's id of a media line.</summary>
    public static string? GetIdFromMetadata(MessageMetadata metadata)
    {
        if (!metadata.HasMediaContent)
            Tessel.LogError("Unknown not service tag", LogChannel);

        var id = (metadata[MessageMetadata.Image] ?? metadata[MessageMetadata.Audio])?.Split(',')[0];
        return id.IsNullOrEmpty() ? null : id;
    }

    /// <summary>The number of the session that the story stands in.</summary>
    public static bool TryParseSessionId(Story story, out int sessionId) =>
        TryParseSessionId(story.CurrentPath ?? story.CurrentChoices.FirstOrDefault()?.SourcePath, out sessionId);

    /// <summary>A session's knot is named with one letter and its number: "S12.0.g-1" lies in session 12.</summary>
    public static bool TryParseSessionId(string? path, out int sessionId) =>
        int.TryParse(path?.Split('.')[0] is [_, .. var number] ? number : "", CultureInfo.InvariantCulture, out sessionId);

    public static DateTime ParseNextOnlineTime(string? argument)
    {
        var now = Game.TimeManager.Now;
        if (argument.IsNullOrEmpty())
            return now.AddYears(OfflineYearsOffset);

        if (argument.StartsWith("minutes", StringComparison.Ordinal))
        {
            if (argument.Split(':') is [_, var number, ..] && int.TryParse(number, CultureInfo.InvariantCulture, out var minutes))
                return now.AddMinutes(minutes);
            Tessel.LogError($"'{argument}' holds no number of minutes, waiting 10 seconds instead", LogChannel);
        }
        return now.AddSeconds(10);
    }

    /// <summary>Reads a picker's "(emoji,key)(emoji,key)".</summary>
    public static bool TryParseEmoji(string? argument, out EmojiOption first, out EmojiOption second)
    {
        var match = EmojiPairs.Match(argument ?? "");
        (first, second) = match.Success ? (Option(0), Option(1)) : default;
        return match.Success;

        EmojiOption Option(int index) =>
            new(match.Groups["emoji"].Captures[index].Value, FillValue(match.Groups["key"].Captures[index].Value));
    }

    public static string ConvertEmojiNameToSpriteTag(string name) => $"<sprite name=\"{name}\">";

    static float FillValue(string key) =>
        Game.GameBalance.ChatBalance.TryGetValue(ChatBalance.PlayerEmojiProgressOverrideKey, out var value)
            ? value
            : Game.GameBalance.ChatBalance.GetValue(key);

    [GeneratedRegex(@"^(?:[^(]*\((?<emoji>[^(,]+),(?<key>[^,)]+)\)){2}")]
    static partial Regex EmojiPairs { get; }
}

/// <summary>One of a picker's two emojis, and the relationship points that it gives.</summary>
public readonly record struct EmojiOption(string EmojiName, float FillValue);
