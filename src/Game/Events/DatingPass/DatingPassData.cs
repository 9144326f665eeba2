using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Class and field names are keys in the save file.</summary>
public sealed class DatingPassData
{
    public SingleDatingPassData? crushPassData, lovePassData;

    /// <summary>The periods before them, which a clock that was ahead may have ended too early.</summary>
    public SingleDatingPassData? earlierCrushPassData, earlierLovePassData;

    public bool hasSeenInfoWindow;

    /// <summary>Earned in a period that has ended, and waiting for the player's consent.</summary>
    public List<OwedCharacter> owedCharacters = [];

    public sealed record OwedCharacter(DatingPassRewardType type, string id);
}

/// <summary>One period of a pass. Rewards are counted by the level at which they are shown.</summary>
public sealed class SingleDatingPassData
{
    public DateTime activationDate;

    /// <summary>For each level, the place of its reward in <see cref="config"/>.</summary>
    public List<int> rewardsOrder = [];

    public int passProgress;
    public List<bool> claimedRewards = [];
    public bool isPurchased;
    public DateTime purchaseDate;

    /// <summary>An id for each reward of a type, from the lowest level up; an empty one is paid as gems.</summary>
    public Dictionary<DatingPassRewardType, List<string?>> currentCharactersIds = [];

    public Dictionary<DatingPassRewardType, List<string?>> charactersIdsAtPurchase = [];

    /// <summary>As it was when the period began: a new configuration reaches only the next one.</summary>
    public DatingPassConfig.Pass config = new();

    [JsonIgnore]
    public bool HasBeenUsed => isPurchased || passProgress > 0;

    /// <summary>Once at each start: whoever bought it while the clock was behind has as much of it left now as then.</summary>
    public void CatchUp()
    {
        if (Covers(purchaseDate))
            Stamps.CatchUp(ref purchaseDate, ref activationDate);
    }

    public bool Covers(DateTime utcNow) => activationDate <= utcNow && utcNow < activationDate.AddDays(config.durationDays);

    public DatingPassReward GetRewardAt(int position) => config.rewards[rewardsOrder[position]];

    public List<int> GetPositionsOf(DatingPassRewardType type) =>
        [.. Enumerable.Range(0, rewardsOrder.Count).Where(position => GetRewardAt(position).type == type)];
}
