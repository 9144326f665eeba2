using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The themes that ship with the game.</summary>
public sealed class ChatThemesConfig
{
    public ChatThemeConfig GeneralTheme = new();
    public List<ChatThemeConfig> Themes = [];
}

/// <summary>The dress of a chat. What a theme leaves out keeps the game's own look.</summary>
public sealed class ChatThemeConfig
{
    public string Id = "";

    // Paths of pictures in the resources.
    public string? Icon, Cover, Background;

    public ChatThemeStyle OutBubbleStyle = new(), OutBubblePremiumStyle = new();
    public Color InBubbleBackgroundColor = Look.Seat, InBubbleTextColor = Look.Text;
    public Color InBubbleAudioProgressColor = Look.Cherry, InBubbleAudioAnimationColor = Look.Faint;
    public Color TypingDelayMessageBackgroundColor = Look.Seat, TypingDelayMessageDotsColor = Look.Soft;
    public Color SystemMessageBackgroundColor = Look.Night;
    public Color EmojiBackgroundColor = Look.Seat2;
    public Color ScrollFadeTopColor = Look.Room;
    public Color OptionGroupBackgroundColor = Look.Night;
    public Color GoToContentIconColor = Look.Text;
    public List<ChatThemeDecorConfig> OptionButtonDecorConfigItems = [];

    [JsonConverter(typeof(GradientConverter))]
    public Gradient? ProfilePictureOverlayGradient;

    public static Sprite? Picture(string? path) => path is null ? null : Sprite.FromFile(Resources.PathOf(path));
}

/// <summary>The colours of the player's bubble.</summary>
public sealed class ChatThemeStyle
{
    public Color TextColor = Look.Ink, BackgroundColor = Look.Paper;

    [JsonConverter(typeof(GradientConverter))]
    public Gradient? BackgroundGradient;

    public Tone ToTone() => Tone.Paper with { Fill = BackgroundColor, Text = TextColor };
}

/// <summary>A decoration round the answers.</summary>
public sealed record ChatThemeDecorConfig(string id, string path);

/// <summary>A gradient is written as its top and its bottom colour.</summary>
sealed class GradientConverter : JsonConverter<Gradient>
{
    public override Gradient? ReadJson(JsonReader reader, Type type, Gradient? existing, bool hasExisting, JsonSerializer json) =>
        json.Deserialize<Color[]>(reader) is [var top, var bottom] ? new Gradient(top, bottom) : null;

    public override void WriteJson(JsonWriter writer, Gradient? gradient, JsonSerializer json) =>
        json.Serialize(writer, gradient?.Colors.Select(key => key.Color));
}
