namespace Velvetine;

/// <summary>The two free gem bonuses of a day: how much, and in which hours, for each segment of players.</summary>
[BalanceConfig(FirebaseNames.DailyBonusConfig)]
public sealed class DailyBonusConfig : ConfigBase
{
    public List<Config> Configs = [];
    public bool shouldBeShownPopupAtStartup;

    public Config? GetConfigForSegment(string segmentId, BonusType type) =>
        Find(segmentId, type) ?? Find(PlayerSegmentationManager.Default, type);

    public Config? GetCurrentConfig(BonusType type) => GetConfigForSegment(Game.SegmentationManager.CurrentSegment.Id, type);

    Config? Find(string segmentId, BonusType type) => Configs.Find(entry => entry.SegmentId == segmentId && entry.type == type);

    public sealed class Config
    {
        public string? SegmentId;
        public BonusType type;
        public int DailyBonusGems = 15;

        /// <summary>Part of the format; no rule reads it.</summary>
        public int HoursBeforeDailyReward = 2;

        public int startHour;

        /// <summary>The first local hour in which it is too late.</summary>
        public int endHour = 23;
    }
}
