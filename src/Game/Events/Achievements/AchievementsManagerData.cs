namespace Velvetine;

/// <summary>Every achievement that the player ever had. Class and field names are keys in the save file.</summary>
public sealed class AchievementsManagerData
{
    public List<AchievementData> achievementsData = [];

    public bool ContainsAchievementData(string id) => achievementsData.Exists(entry => entry.id == id);

    /// <summary>Adds the entry if there is none.</summary>
    public AchievementData GetAchievementData(string id)
    {
        if (!ContainsAchievementData(id))
            achievementsData.Add(new() { id = id });
        return achievementsData.First(entry => entry.id == id);
    }
}

public sealed class AchievementData
{
    public string id = "";
    public AchievementLevelData? currentLevelState = new();
}

/// <summary>The dates are UTC, and empty until the thing has happened.</summary>
public sealed class AchievementLevelData
{
    public int level;
    public float currentProgress;
    public DateTime completedDate;
    public DateTime claimedDate;
}
