using System.Diagnostics.CodeAnalysis;

namespace Velvetine;

/// <summary>The tags of a story line, each "key" or "key=argument". The default value has none.</summary>
public readonly partial struct MessageMetadata
{
    /// <summary>The whole text of a service or media line.</summary>
    public const string Cmd = "CMD";

    public const string StatusOnline = "statusOnline";
    public const string StatusInactive = "statusInactive";
    public const string StatusOffline = "statusOffline";
    public const string Pause = "pause";
    public const string Image = "image";
    public const string Audio = "audio_message";
    public const string PlayerEmoji = "playerEmoji";
    public const string CharEmoji = "charEmoji";
    public const string FillBar = "fillBar";
    public const string Id = "id";

    public const string StartCutscene = "startCutscene";
    public const string CutsceneId = "cutscene_id";
    public const string Type = "type";
    public const string Duration = "duration";
    public const string ChangeBackground = "changeBG";
    public const string ChangeBackgroundColor = "changeBGColor";
    public const string Emotion = "emotion";
    public const string Action = "action";
    public const string ShowNpc = "showNPC";
    public const string HideNpc = "hideNPC";
    public const string HiddenName = "hidden_name";
    public const string ProgressPoints = "progressPoints";
    public const string EndCutscene = "endCutscene";

    readonly (string Key, string? Argument)[]? _tags;

    public MessageMetadata(IReadOnlyList<string> tags) => _tags = tags.Count == 0 ? null : [.. tags.Select(Split)];

    /// <summary>In the order in which they were written.</summary>
    public IReadOnlyList<(string Key, string? Argument)> Tags => _tags ?? [];

    public bool IsEmpty => _tags is null;
    public bool HasMediaContent => ContainsTag(Image) || ContainsTag(Audio);

    /// <summary>The tag's argument; null when it has none or is absent.</summary>
    public string? this[string key] => Find(key).Argument;

    /// <summary>Such a tag is only read by others. On a cutscene's line, no command after it is run.</summary>
    public static bool IsCutsceneArgument(string key) =>
        key is Type or Duration or StartCutscene or Emotion or Action or ProgressPoints or CutsceneId or HiddenName;

    public bool ContainsTag(string key) => Find(key).Key is not null;

    public bool TryGetArgumentForTag(string key, [NotNullWhen(true)] out string? argument) => (argument = this[key]) is not null;

    public override string ToString() => "Metadata tags: " + string.Concat(Tags.Select(tag => tag.Key + ", "));

    (string? Key, string? Argument) Find(string key) => Array.Find(_tags ?? [], tag => tag.Key == key);

    static (string, string?) Split(string tag) => tag.Split('=') is [var key, var argument, ..] ? (key, argument) : (tag, null);
}
