namespace Velvetine;

/// <summary>The pictures that ship with the game and keep their own colours.</summary>
public static class Art
{
    public static Sprite Gem => Of(CurrencyType.Gems);

    public static Sprite Seal => Named("seal.svg");

    /// <summary>Heaps of gems, from 1 (a pocketful) to 5 (a bathtub).</summary>
    public static Sprite GemPack(int size) => Named($"pack-{Math.Clamp(size, 1, 5)}.png");

    /// <summary>Somebody of the cast, for screens that stand before any content is loaded.</summary>
    public static Sprite Face(string id) => Named($"Cast/{id}/icon.webp");

    public static Sprite Portrait(string id) => Named($"Cast/{id}/portrait.webp");

    public static Sprite Figure(string id, Pose pose) => Named(FigureFile(id, pose));

    public static bool HasFigure(string id, Pose pose) => File.Exists(Resources.PathOf($"Art/{FigureFile(id, pose)}"));

    /// <summary>The props of offers and events, such as "gift-closed".</summary>
    public static Sprite Prop(string name) => Named($"Events/{name}.png");

    public static Sprite Of(CurrencyType currency) => Named($"Currency/{FileOf(currency)}.png");

    public static Sprite Named(string file) => Sprite.FromFile(Resources.PathOf($"Art/{file}"));

    /// <summary>What a sprite tag in a text stands for: an emoji, or a currency by its file's name, such as "gem".</summary>
    public static object? FindInline(string name)
    {
        if (Enum.GetValues<CurrencyType>().Where(currency => FileOf(currency) == name).Select(Of).FirstOrDefault() is { } coin)
            return coin;
        return GameEmojiToUnicode.TryGetEmojiUnicodeByName(name, out var emoji) ? emoji : null;
    }

    /// <summary>The tag that shows a currency inside a text.</summary>
    public static string Inline(CurrencyType currency) => $"<sprite name={FileOf(currency)}>";

    static string FigureFile(string id, Pose pose) => $"Cast/{id}/emotions/{pose.ToString().ToLowerInvariant()}.webp";

    static string FileOf(CurrencyType currency) => currency switch
    {
        CurrencyType.Gems => "gem",
        CurrencyType.Booster => "booster",
        CurrencyType.Swipes => "swipes",
        CurrencyType.BlowAKissTickets => "kiss-ticket",
        CurrencyType.PhotoTickets => "photo-ticket",
        CurrencyType.HotPhotoTickets => "photo-ticket-hot",
        CurrencyType.VoiceTickets => "voice-ticket",
        CurrencyType.HotVoiceTickets => "voice-ticket-hot",
        CurrencyType.LuckyToken => "lucky-token",
        CurrencyType.RiskFreeLuckyToken => "lucky-token-safe",
        CurrencyType.GoldenTicketTier1 => "golden-ticket",
        CurrencyType.GoldenTicketTier2 => "golden-ticket-2",
        _ => throw new ArgumentOutOfRangeException(nameof(currency), currency, null),
    };
}
