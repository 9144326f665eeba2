namespace Velvetine;

// The wait between two sessions, and the ways to end it.
public sealed partial class ChatsManager
{
    readonly HashSet<string> _refreshRequired = [];

    /// <summary>A status line has ended a session; gives the character's id and the new state.</summary>
    public event Action<string, ChatState>? OnChatReachedBlowAKiss;

    public event Action<string>? OnGoldenTicketChanged;

    /// <summary>Brings back the characters whose wait is over, and reminds the player of them.</summary>
    public void SlowUpdate()
    {
        foreach (var character in UpdateCharsOnlineStatus())
            Game.ReminderManager.AddCharacterOnlineReminder(character);
    }

    public DateTime GetCharacterOnlineTime(CharacterInfo character) => Find(character)?.OnlineTime ?? default;

    /// <inheritdoc cref="ChatChapterHistoryData.SaveNextOnlineDate"/>
    public void SetWait(CharacterInfo character, DateTime until)
    {
        HistoryOf(character).SaveNextOnlineDate(until);
        SetCharacterOnlineTime(character, until);
    }

    /// <summary>Sets only the timer. A time that has passed brings the character back at once.</summary>
    public void SetCharacterOnlineTime(CharacterInfo character, DateTime time)
    {
        Find(character)?.OnlineTime = time;
        UpdateCharOnlineStatus(character);
    }

    public bool ShouldCharacterBeOnline(CharacterInfo character) =>
        GetReturnTime(character) <= _clock.Now && !IsRefreshRequired(character.Id);

    /// <summary>
    /// When the character comes back without the player's doing. Null for whoever is here, has finished or awaits a payment.
    /// </summary>
    public DateTime? GetReturnTime(CharacterInfo character) =>
        Find(character) is { State: not ChatState.Online, nextSessionPaid: false } chat && chat.OnlineTime != default
        && character.IsPlayable && !IsPremiumCharacterLocked(character) ? chat.OnlineTime : null;

    public void RegisterCharacterAsBecameOnline(string characterId) => Find(characterId)?.IsBecameOnline = true;

    public void RemoveCharacterFromBecameOnlineList(string characterId) => Find(characterId)?.IsBecameOnline = false;

    public bool IsCharacterBecameOnline(string characterId) => Find(characterId) is { IsBecameOnline: true };

    public bool IsCharacterBecameOnlineProcessAndReset(string characterId)
    {
        var becameOnline = IsCharacterBecameOnline(characterId);
        RemoveCharacterFromBecameOnlineList(characterId);
        return becameOnline;
    }

    /// <summary>New content has revived the chat, and only opening it can tell how the story goes on.</summary>
    public bool IsRefreshRequired(string characterId) => _refreshRequired.Contains(characterId);

    public void SetRefreshRequired(string characterId, bool refreshRequired)
    {
        if (refreshRequired)
            _refreshRequired.Add(characterId);
        else
            _refreshRequired.Remove(characterId);
    }

    public void InvokeChatReachedBlowAKiss(string characterId, ChatState state) =>
        OnChatReachedBlowAKiss.RaiseGuarded(characterId, state);

    public bool IsNextSessionPaid(CharacterInfo character) =>
        Find(character) is { State: ChatState.Inactive, nextSessionPaid: true };

    public bool IsBlowKissState(CharacterInfo character) =>
        Find(character) is { State: ChatState.Inactive, nextSessionPaid: false };

    public bool IsPremiumCharacterLocked(CharacterInfo character) =>
        GetCharacterState(character) != ChatState.Online && PremiumCharactersManager.IsPremiumCharacterLocked(character);

    public void SetNextSessionPaidFlag(CharacterInfo character, bool value, bool stateUpdate)
    {
        Find(character)?.nextSessionPaid = value;
        if (stateUpdate)
            UpdateCharsOnlineStatus();
    }

    public float GetBlowAKissProgressCount(CharacterInfo character) => Find(character)?.blowKissProgressPercent ?? 0;

    public void SetBlowAKissProgressPercentage(CharacterInfo character, float percentage)
    {
        if (Find(character) is { } chat)
            chat.blowKissProgressPercent = percentage;
        else
            Tessel.LogError("No character info for " + character.Id, LogChannel);
    }

    public bool IsGoldenTicketPurchased(CharacterInfo character) => FindKept(character.Id) is { isGoldenTicketPurchased: true };

    public int GetPurchasedGoldenTicketTier(CharacterInfo character) => FindKept(character.Id)?.purchasedGoldenTicketTier ?? 0;

    public void SetGoldenTicketPurchased(CharacterInfo character, int ticketTier, bool value = true)
    {
        if (Find(character) is not { } chat || chat.isGoldenTicketPurchased == value)
            return;

        chat.isGoldenTicketPurchased = value;
        chat.purchasedGoldenTicketTier = ticketTier;
        OnGoldenTicketChanged.RaiseGuarded(character.Id);
    }

    /// <summary>Gives those who have come back.</summary>
    List<CharacterInfo> UpdateCharsOnlineStatus()
    {
        var returned = GetAllChats().FindAll(UpdateCharOnlineStatus);
        if (returned.Count > 0)
            NotifyStatusChanged();
        return returned;
    }

    void FitWaitsToClock()
    {
        var now = _clock.Now;
        foreach (var character in GetNotOnlineCharacters())
        {
            var history = HistoryOf(character);
            var move = history.Data.FindChapter(history.CurrentChapterNumber)?.FitWaitTo(now) ?? TimeSpan.Zero;
            if (Find(character) is { } chat && chat.OnlineTime != default)
                chat.OnlineTime -= move;
        }
    }

    bool UpdateCharOnlineStatus(CharacterInfo character)
    {
        if (!ShouldCharacterBeOnline(character))
            return false;

        SetNewChatStatus(character, ChatState.Online, notify: false);
        RegisterCharacterAsBecameOnline(character.Id);
        HistoryOf(character).SetSessionTransition(GetCurrentSessionNumber(character), SessionTransitionType.TimeoutOutOfChat);
        return true;
    }

    static ChatHistoryManager HistoryOf(CharacterInfo character) => Game.ChatHistories.For(character);
}
