namespace Velvetine;

/// <summary>
/// Brings the waiting premium chats back online at the moment the player becomes a VIP; and after a VIP that ended while the
/// game was closed, those whose wait was over before it.
/// </summary>
public sealed class PremiumCharacterStateUpdateController(Storage storage, ChatsManager chats)
{
    readonly PremiumCharacterStateUpdateControllerData _data = storage.GetOrNew<PremiumCharacterStateUpdateControllerData>();

    public void Init() => Game.SubscriptionManager.OnSubscriptionStatusInitialized += () =>
    {
        Game.BenefitsManager.OnBenefitsChanged += FollowBenefits;
        FollowBenefits();
    };

    void FollowBenefits()
    {
        var (now, hasAccess) = (Game.TimeManager.UtcNow, PremiumCharactersManager.HasVipAccess);
        var hadAccess = _data.hasSubscription ?? hasAccess;
        _data.hasSubscription = hasAccess;
        if (!hasAccess && (hadAccess || _data.lastEnd > now))
            _data.lastEnd = now;

        // Access that ended at a later time than now has only come back with the clock.
        if (hasAccess && !hadAccess && _data.lastEnd <= now)
            BringBack(chats.GetAllChats().FindAll(IsWaitingForVip));
        else if (hadAccess && !hasAccess)
            BringBack(chats.GetAllChats().FindAll(IsWaitingForVip).FindAll(WasWaitOverInTime));
    }

    void BringBack(List<CharacterInfo> returning)
    {
        foreach (var character in returning)
        {
            chats.SetNewChatStatus(character, ChatState.Online, notify: false);
            chats.RegisterCharacterAsBecameOnline(character.Id);
        }
        if (returning is not [])
            chats.NotifyStatusChanged();
    }

    bool WasWaitOverInTime(CharacterInfo character)
    {
        var backAt = chats.GetCharacterOnlineTime(character);
        return backAt != default && PremiumCharactersManager.HasVipAccessUntil(backAt);
    }

    // An open chat goes on by itself.
    bool IsWaitingForVip(CharacterInfo character) =>
        character.IsPremium && chats.IsBlowKissState(character) && !chats.PremiumCharactersManager.IsPurchased(character)
        && !Game.ScreenManager.TryFindChatScreen(character.Id, out _);

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class PremiumCharacterStateUpdateControllerData
    {
        /// <summary>Null until the first check.</summary>
        public bool? hasSubscription;

        public DateTime lastEnd;
    }
}
