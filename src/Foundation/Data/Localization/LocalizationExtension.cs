namespace Velvetine;

/// <summary>What fills the placeholder "${Key}" of a text.</summary>
public readonly record struct LocPair(string Key, string? Substitution)
{
    public LocPair(string key, IFormattable value) : this(key, value.Written())
    {
    }

    public string ApplyTo(string text) => text.Replace($"${{{Key}}}", Substitution).TrimStart();
}

/// <summary>Turns a key into its text in the player's language.</summary>
public static class LocalizationExtension
{
    public static string Localize(this string? key, params ReadOnlySpan<LocPair> pairs) =>
        Game.LocalizationManager.GetStringByKey(key, pairs);

    public static string Localize<T>(this string? key, string substitutionKey, T value) =>
        key.Localize(new LocPair(substitutionKey, value?.ToString()));

    /// <summary>An amount with the thousands separator of the player's language.</summary>
    public static string Grouped(this int amount) => amount.Written("N0");

    /// <summary>"15%", with a space between where the player's language wants one.</summary>
    public static string AsPercent(this IFormattable percent, string format = "0.#")
    {
        var standsApart = Game.LocalizationManager.CurrentCulture.NumberFormat.PercentPositivePattern == 0;
        return percent.Written(format) + (standsApart ? "\u202F%" : "%");
    }

    /// <summary>A number or a date as it is written in the player's language. Interpolated, it would be American.</summary>
    public static string Written(this IFormattable value, string? format = null) =>
        value.ToString(format, Game.LocalizationManager.CurrentCulture);
}
