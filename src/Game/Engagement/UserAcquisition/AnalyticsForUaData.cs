namespace Velvetine;

/// <summary>The milestones reached so far, by event template. Class and field names are keys in the save file.</summary>
public sealed class AnalyticsForUaData : IStorageOnLoadCallback
{
    public const string Count = "{count}";

    /// <summary>The worth of what was spent on characters.</summary>
    public Dictionary<string, float> characterSpendingsData = [];

    /// <summary>The highest value sent; for the daily templates, today's count.</summary>
    public Dictionary<string, int> sentEventData = [];

    /// <summary>Old saves have a key for each value sent, such as "level_up_5".</summary>
    public void OnLoad()
    {
        foreach (var (key, value) in sentEventData.ToArray())
        {
            var number = key.Split('_')[^1];
            if (!int.TryParse(number, out _))
                continue;

            var template = key.Replace(number, Count);
            sentEventData[template] = Math.Max(value, sentEventData.GetValueOrDefault(template));
            sentEventData.Remove(key);
        }
    }
}
