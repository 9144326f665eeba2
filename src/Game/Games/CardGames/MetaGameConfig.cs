using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The settings that both card games have. Booster amounts on cards and in boxes are minutes.</summary>
public abstract class MetaGameConfig : ConfigBase, IValidation, IInitializable
{
    public bool isEnabled;
    public bool isTokensNeedToBeClearedAfterEvent;
    public int sessionStartPrice;

    /// <summary>Packs of tokens.</summary>
    public List<StoreData> offers = [];

    public List<Reward> availableRewards = [];

    [JsonIgnore]
    public abstract IReadOnlyList<MetaGameLevelConfig> Ladder { get; }

    /// <summary>A stated 0.5 is half as many tokens again for the money.</summary>
    public void Initialize() => offers = offers.ConvertAll(offer => offer.WithBonus(unit: 100));

    /// <summary>A game without levels is switched off, and needs nothing else.</summary>
    public bool IsValid() => Ladder is []
        || (Ladder.Index().All(rung => rung.Item.levelNumber == rung.Index + 1 && rung.Item.roundsCount > 0) && CanBeDealt());

    /// <summary>Whether there are cards for every round, also for a player who has no use for swipes.</summary>
    protected abstract bool CanBeDealt();
}

public abstract class MetaGameLevelConfig
{
    public int levelNumber;
    public int roundsCount;
}
