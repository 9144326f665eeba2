namespace Velvetine;

/// <summary>The views of all placements, by their ids. The class name is a key in the save file.</summary>
public sealed class AdPlacementsData : Dictionary<string, AdPlacement.PlacementState>;

/// <summary>One place for videos: its limits, its rewards and how often it was used. Its days are those of UTC.</summary>
public sealed partial class AdPlacement(AdPlacement.PlacementState state, ITimeManager clock)
{
    public const int Unlimited = -1;

    public PlacementConfig Config { get; set; } = new() { MaxPerDay = 0 };
    public PlacementState State => state;
    public int MaxPerDay => Config.MaxPerDay;

    public int ViewsToday => state.ViewsOn(clock.UtcNow);

    bool HasViewsLeftToday => state.HasAnyViewsLeftToday(MaxPerDay, clock.UtcNow);

    public string? GetLockType() => Config.LockType;

    public bool IsReady() => Config.Enabled && GetCooldownRemainingTime() <= TimeSpan.Zero;

    /// <summary>What the next view pays, be it tomorrow's first: the table repeats through the day.</summary>
    /// <param name="isAnyLeftToday">Of the videos of all placements.</param>
    public int GetReward(bool isAnyLeftToday) =>
        Config is not { Enabled: true, Rewards: [_, ..] table } ? 0
        : isAnyLeftToday && HasViewsLeftToday ? table[ViewsToday % table.Length]
        : table[0];

    /// <summary>The cards of the next view: the last entry repeats.</summary>
    public int GetSwipesForAdVideo() =>
        !Config.Enabled ? 0
        : Config.SwipesForAdVideo is [_, ..] table ? table[Math.Min(ViewsToday, table.Length - 1)]
        : Config.DefaultSwipesForAdVideo;

    /// <summary>Negative once it has passed.</summary>
    public TimeSpan GetCooldownRemainingTime() =>
        !Config.Enabled ? TimeSpan.Zero
        : HasViewsLeftToday ? Config.GetCooldown() - SinceLastView()
        : clock.UtcNow.Date.AddDays(1) - clock.UtcNow;

    public void SetViewed()
    {
        if (Config.Enabled)
            state.SetViewed(clock.UtcNow);
    }

    TimeSpan SinceLastView() => Stamps.Since(state.LastViewed, clock.UtcNow);

    public sealed class PlacementConfig
    {
        public string Name = "";

        /// <summary>0 switches the placement off.</summary>
        public int MaxPerDay = Unlimited;

        public int CooldownMinutes;
        public int[] Rewards = [];
        public int DefaultSwipesForAdVideo;
        public int[]? SwipesForAdVideo;
        public string? LockType;

        [Newtonsoft.Json.JsonIgnore]
        public bool Enabled => MaxPerDay != 0;

        public TimeSpan GetCooldown() => TimeSpan.FromMinutes(CooldownMinutes);
    }

    public sealed partial class PlacementState
    {
        /// <summary>On <see cref="CountedDay"/>.</summary>
        public int ViewedCount;

        /// <summary>Older saves count for the day of <see cref="LastViewed"/>.</summary>
        public DateTime? CountedDay;

        public DayLog<int> ViewedOnOtherDays = [];
        public DateTime LastViewed;
        public int TryToShowPerSessionCount;
        public int ViewedPerSessionCount;

        public int ViewsOn(DateTime today)
        {
            var day = CountedDay ?? LastViewed;
            if (ViewedOnOtherDays.TurnTo(today, ref day, ref ViewedCount))
                ViewedPerSessionCount = 0;
            CountedDay = day;
            return ViewedCount;
        }

        public bool HasAnyViewsLeftToday(int maxPerDay, DateTime now) => maxPerDay == Unlimited || ViewsOn(now) < maxPerDay;

        public void SetViewed(DateTime now)
        {
            ViewedCount = ViewsOn(now) + 1;
            LastViewed = now;
            ViewedPerSessionCount++;
        }
    }
}
