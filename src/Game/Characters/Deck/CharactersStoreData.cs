using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Where a card is in the deck's life. Saves hold the numbers.</summary>
public enum CharacterState { InPool, InQueue, PendingMatch, Matched, Disliked, BlindDateDisliked, SecondaryPool }

/// <summary>The deck as it is saved. Class and field names are keys in the save file.</summary>
public sealed class CharactersStoreData
{
    /// <summary>When the next free card is due, in local time; null while no timer runs.</summary>
    public DateTime? addSwipeDate;

    // Older versions wrote these; they are carried along unread.
    public bool BlindDateShown;
    public int purchaseLevel;
    public int purchaseCycleCount;
    public int swipesOutCounter;
    public int newFreeQuests;
    public int newFreeStubs;
    public int addedSwipesTodayCounter;
    public DateTime StartSwipeSessionDate;

    public int addedFreeSwipesTodayCounter;
    public int PremiumCharacterDropChanceStep;

    /// <summary>The step of the epic characters.</summary>
    public int LegendaryCharacterDropChanceStep;

    public int StubsReceived;
    public bool isSwipesStartDeckLoaded;

    /// <summary>How often the player has come to the end of the deck.</summary>
    public int timesEmptied;

    public DateTime dailyCharReceivingDate;

    /// <summary>The day that the count of blind dates belongs to; in older saves the moment of the last one.</summary>
    public DateTime lastBlindDateTime;

    public List<CharQueue> charQueue = [];

    /// <summary>The day that the count of free cards belongs to; in older saves a moment of it.</summary>
    [JsonProperty("_lastSwipeAddDate")]
    public DateTime lastSwipeAddDate;

    public DayLog<int> freeSwipesOnOtherDays = [];

    /// <summary>Whose turn it is among the features with a card, by their rank, and then the blind date.</summary>
    public int nextRingSlot;

    public int BlindDateTodayQuantity;
    public DayLog<int> blindDatesOnOtherDays = [];
    public OrderedDictionary<string, CharacterState> charStates = [];
    public Dictionary<string, string> characterMatchSources = [];

    [JsonProperty("matches")]
    public List<PendingMatchData> pendingMatches = [];

    public List<CharacterMatchVO>? firstMatchesData;
}

/// <summary>One card of the queue.</summary>
public class CharQueue
{
    [JsonProperty("id", Order = -2)]
    public string Id = "";

    [JsonProperty("isBlindDate", Order = -2)]
    public bool IsBlindDate;
}

/// <summary>A match whose conversation has yet to begin.</summary>
public sealed class PendingMatchData : CharQueue
{
    public bool Limited = true;

    [JsonProperty("matchEndTime")]
    public DateTime MatchEndTime;
}

/// <summary>Whether a waiting match runs out, and when.</summary>
public readonly record struct PendingMatch(bool IsLimited, DateTime EndDate);
