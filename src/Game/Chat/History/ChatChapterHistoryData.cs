using System.Globalization;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>How far the player has come in one chapter, and by which answers. Every change raises the revision.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed class ChatChapterHistoryData
{
    [JsonProperty("userChoiceIndexes")]
    readonly List<string?> _choiceIds = [];

    [JsonProperty("emojisMessageData")]
    readonly List<DynamicEmojiMessageData> _emojis = [];

    [JsonProperty("sessionTransitionData")]
    readonly List<SessionTransitionData> _transitions = [];

    // Null in saves from before purchases were recorded.
    [JsonProperty("paidChoiceIndices")]
    HashSet<string>? _paidChoiceIds;

    // Null in saves from before it was recorded.
    [JsonProperty("seenSinceAnswer", NullValueHandling = NullValueHandling.Ignore)]
    List<string?>? _seenSinceAnswer;

    public ChatChapterHistoryData(string id)
    {
        chapterId = id;
        _paidChoiceIds = [];
    }

    [JsonConstructor]
    ChatChapterHistoryData() => chapterId = "";

    /// <summary>Of the content that was played.</summary>
    [JsonProperty]
    public Version version { get; set => Change(ref field, value); } = Version.Default;

    [JsonProperty]
    public string chapterId { get; private set; }

    /// <summary>The story's own state. It is uploaded, but a replay never reads it.</summary>
    [JsonProperty]
    public string? incState { get; set => Change(ref field, value); }

    /// <summary>The number of counted messages shown; a replay stops there.</summary>
    [JsonProperty]
    public int lastMessageIndex { get; set => Change(ref field, value); }

    /// <summary>The furthest that the player came before a reset. Saves spell it this way.</summary>
    [JsonProperty]
    public int maxAchivedMessageIndex { get; private set => Change(ref field, value); }

    /// <summary>What the player was called when the chat was last opened, and so in what came after the last answer.</summary>
    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public string? playerName { get; private set => Change(ref field, value); }

    [JsonProperty]
    public DateTime startInactiveDate { get; private set => Change(ref field, value); }

    [JsonProperty]
    public DateTime nextOnlineDate { get; private set => Change(ref field, value); }

    /// <summary>By how much both dates of the wait are set back, for a clock that is behind them.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public TimeSpan waitLead { get; private set => Change(ref field, value); }

    [JsonProperty]
    public DateTime completedDate { get; private set => Change(ref field, value); }

    public long Revision { get; private set; }
    public int? Number => int.TryParse(chapterId, CultureInfo.InvariantCulture, out var number) ? number : null;
    public bool IsCompleted => completedDate != default;
    public bool IsNewChat => lastMessageIndex <= 0;

    /// <summary>The story's choices that the player took, in order.</summary>
    public IReadOnlyList<string?> ChoiceIds => _choiceIds;

    /// <summary>The traces of all that came after the last answer. They lead a replay to the player's place in an edited story.</summary>
    public IReadOnlyList<string?>? SeenSinceAnswer => _seenSinceAnswer;

    public IReadOnlySet<string> PaidChoiceIds => _paidChoiceIds ?? [];
    public IReadOnlyList<DynamicEmojiMessageData> Emojis => _emojis;

    public void SaveUserChoice(string choiceId)
    {
        Changing(_choiceIds).Add(choiceId);
        _seenSinceAnswer = [];
    }

    /// <summary>Counts a message or a date, and keeps its trace.</summary>
    public void Count(string? trace)
    {
        lastMessageIndex++;
        (_seenSinceAnswer ??= []).Add(trace);
    }

    public void StandAt(int messageIndex, List<string?>? seenSinceAnswer)
    {
        lastMessageIndex = messageIndex;
        _seenSinceAnswer = seenSinceAnswer;
        playerName = Game.Player.Name;
    }

    public void ReplaceChoices(IEnumerable<string> choiceIds)
    {
        Changing(_choiceIds).Clear();
        _choiceIds.AddRange(choiceIds);
    }

    public void AddPaidChoiceId(string choiceId) => Changing(_paidChoiceIds ??= []).Add(choiceId);

    /// <summary>The first completion wins.</summary>
    public void SaveChapterCompletedDate(DateTime date) => completedDate = IsCompleted ? completedDate : date;

    /// <summary>Begins a wait, shortens the running one, or with the minimum date ends it.</summary>
    public void SaveNextOnlineDate(DateTime date)
    {
        if (nextOnlineDate == default || date == default)
        {
            startInactiveDate = Game.TimeManager.Now;
            waitLead = default;
        }
        nextOnlineDate = date;
    }

    /// <summary>Fits the wait to a clock that was set since. Tells by how much it was moved back.</summary>
    public TimeSpan FitWaitTo(DateTime now)
    {
        if (nextOnlineDate == default)
            return TimeSpan.Zero;

        var began = startInactiveDate + waitLead;
        var lead = began - Stamps.Settle(began, now);
        var move = lead - waitLead;
        if (move == default)
            return move;

        startInactiveDate -= move;
        nextOnlineDate -= move;
        waitLead = lead;
        return move;
    }

    public DynamicEmojiMessageData? FindEmoji(string saveId) => _emojis.Find(emoji => emoji.id == saveId);

    public void SetEmoji(DynamicEmojiMessageData emoji) => Put(_emojis, emoji, other => other.id == emoji.id);

    public void RemoveEmoji(DynamicEmojiMessageData emoji) => Changing(_emojis).Remove(emoji);

    public SessionTransitionData? FindSessionTransition(int sessionId) =>
        _transitions.Find(other => other.sessionId == sessionId);

    public void SetSessionTransition(SessionTransitionData transition) =>
        Put(_transitions, transition, other => other.sessionId == transition.sessionId);

    /// <summary>Without a record of purchases, no answer that was taken is charged again.</summary>
    public void TryMigrateChapterHistory()
    {
        if (_paidChoiceIds is null)
            Change(ref _paidChoiceIds, [.. _choiceIds.OfType<string>()]);
    }

    /// <summary>The story no longer offers a stored answer, so the chapter goes on from before it.</summary>
    public void CutBack(string storyState)
    {
        maxAchivedMessageIndex = Math.Max(maxAchivedMessageIndex, lastMessageIndex);
        incState = storyState;
        completedDate = startInactiveDate = nextOnlineDate = default;
    }

    /// <summary>Starts the chapter over. Purchases stay, and so does what keeps points from being earned twice.</summary>
    public void Reset()
    {
        CutBack("");
        StandAt(0, seenSinceAnswer: null);
        _choiceIds.Clear();
        _transitions.Clear();
        for (var i = 0; i < _emojis.Count; i++)
            _emojis[i] = _emojis[i].Reset();
    }

    void Put<T>(List<T> list, T item, Predicate<T> isSame)
    {
        if (Changing(list).FindIndex(isSame) is >= 0 and var index)
            list[index] = item;
        else
            list.Add(item);
    }

    void Change<T>(ref T member, T value) => member = Changing(value);

    T Changing<T>(T member)
    {
        Revision++;
        return member;
    }
}

/// <summary>How the wait after a session ended. Member names are keys in the save file.</summary>
public sealed record SessionTransitionData(int sessionId, SessionTransitionType type);

public enum SessionTransitionType
{
    None,
    BlowKissPurchased,
    BlowKissTimeOut,
    PaidSessionPurchased,
    TimeoutOutOfChat,
}
