namespace Velvetine;

/// <summary>The signs of the zodiac. Saves hold their numbers.</summary>
public enum Zodiacs { Aquarius, Aries, Cancer, Capricorn, Gemini, Leo, Libra, Pisces, Sagittarius, Scorpio, Taurus, Virgo }

/// <summary>The name and the icon of each sign.</summary>
public static class ZodiacsSettings
{
    extension(Zodiacs sign)
    {
        public string LocalizationKey => "zodiac_" + sign.ToString().ToLowerInvariant();
        public Sprite Icon => Icons.Named("zodiac-" + sign.ToString().ToLowerInvariant());

        public static Zodiacs? Find(string? name) =>
            Enum.TryParse<Zodiacs>(name, ignoreCase: true, out var found) && Enum.IsDefined(found) ? found : null;
    }
}
