namespace Velvetine;

public sealed partial class AdManager
{
    /// <summary>The limits and rewards of videos, for each group of segments.</summary>
    [BalanceConfig(FirebaseNames.AdsConfigV2)]
    public sealed class Config : ConfigBase
    {
        public List<SegmentConfig> Configs = [];
        public int ExitStorePopupCooldownMinutes = 5;

        /// <summary>Only for the store's free gems.</summary>
        public float CooldownInSecondsBetweenViews = 60;

        /// <summary>How long the next video may take to load before an interstitial stands in for it.</summary>
        public float RewardVideoLoadWaitCooldownSeconds;

        public SegmentConfig? For(string segmentId) =>
            Configs.Find(entry => entry.Segments.Contains(segmentId))
            ?? Configs.Find(entry => entry.Segments.Contains(PlayerSegmentationManager.Default));

        public sealed class SegmentConfig
        {
            public List<string> Segments = [];

            /// <summary>Over all placements.</summary>
            public int MaxPerDay = AdPlacement.Unlimited;

            public List<AdPlacement.PlacementConfig> Placements = [];
        }
    }
}
