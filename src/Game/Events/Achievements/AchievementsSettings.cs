namespace Velvetine;

/// <summary>How one achievement is pictured and worded.</summary>
/// <param name="DescriptionLocalizationKeyLow">For targets that end in 2 to 4, where a language has such a plural.</param>
/// <param name="DescriptionLocalizationKeyHigh">The same for 5 to 9.</param>
/// <param name="ActionDescriptionLocalizationKey">Stands in place of the bar of an achievement with one level.</param>
public sealed record AchievementSettingsData(
    string Id, string Icon, string DescriptionLocalizationKeyMultiple, string? DescriptionLocalizationKeySingle = null,
    string? DescriptionLocalizationKeyLow = null, string? DescriptionLocalizationKeyHigh = null,
    string? ActionDescriptionLocalizationKey = null)
{
    public string SelectLabelKey(float target)
    {
        var key = target == 1 ? DescriptionLocalizationKeySingle : ((int)target % 10) switch
        {
            >= 2 and <= 4 => DescriptionLocalizationKeyLow,
            >= 5 => DescriptionLocalizationKeyHigh,
            _ => null,
        };
        return key.IsNullOrEmpty() ? DescriptionLocalizationKeyMultiple : key;
    }
}

/// <summary>The shipped display settings, one entry for each kind of achievement.</summary>
public static class AchievementsSettings
{
    static Dictionary<string, AchievementSettingsData> Entries =>
        field ??= Resources.Load<List<AchievementSettingsData>>("Settings/AchievementsSettingsVN")
            .ToDictionary(entry => entry.Id);

    public static AchievementSettingsData GetSettingsForAchievement(string id) => Entries[id];
}
