using Newtonsoft.Json;

namespace Velvetine;

/// <summary>All chats of the player. Class and field names are keys in the save file.</summary>
public sealed class ChatsManagerData
{
    /// <summary>Characters with at least one relationship level-up.</summary>
    public HashSet<string> uniqueRelations = [];

    public HashSet<string> uniqueCharacterCompleted = [];
    public Dictionary<string, ChatData> chatStates = [];

    /// <summary>Kept so that a new match resumes with its progress and purchases.</summary>
    public Dictionary<string, ChatData> unmatchedStates = [];
}

/// <summary>The chat with one character. The minimum date means "not set".</summary>
public sealed class ChatData
{
    public ChatState State;
    public string LastMessage = "";
    public string? LastMessageLanguage;
    public bool IsLastMessageRead;

    /// <summary>When the timer brings the character back. The wait itself is kept in the chat's history.</summary>
    public DateTime OnlineTime;

    public float CharProgress;
    public int CurrentSessionNumber;

    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public List<ChatPhotoData> Photos = [];

    [JsonProperty(NullValueHandling = NullValueHandling.Ignore)]
    public List<AudioMessageData> AudioMessages = [];

    /// <summary>The character came back while the story stood still; the story's next status line uses this up.</summary>
    public bool IsBecameOnline;

    public DateTime PinTimeStamp;
    public int chatStartedCount;

    /// <summary>It began with a blind date, which counts once the chat has opened.</summary>
    public bool isBlindDate;

    public bool nextSessionPaid;
    public DateTime LastOpenedTime;
    public bool isStoryCompletionRewardClaimed;
    public bool isGoldenTicketPurchased;
    public int purchasedGoldenTicketTier;
    public float blowKissProgressPercent;

    /// <summary>Back to the story's beginning. What the player earned or bought stays.</summary>
    public void ResetForChatReset()
    {
        State = ChatState.Online;
        LastMessage = "";
        OnlineTime = default;
        CurrentSessionNumber = 0;
        IsLastMessageRead = IsBecameOnline = nextSessionPaid = false;
    }

    public void Reset()
    {
        ResetForChatReset();
        PinTimeStamp = default;
    }
}

public enum ChatState
{
    Online,

    /// <summary>Between two sessions.</summary>
    Inactive,

    /// <summary>The next chapter has not been published yet.</summary>
    Offline,
    Completed,
}

/// <summary>What a chat's row in the list shows.</summary>
public enum StoryState
{
    Unknown,
    LastMessage,
    BlowKiss,
    Cutscene,
    NextSessionPaid,
    Completed,
    PaidBlowKiss,
}
