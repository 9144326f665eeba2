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

        // Access that ended at a later time than now has only come back with the clock.
        var hasJustStarted = _data.hasSubscription == false && hasAccess && _data.lastEnd <= now;
        var hasJustEnded = _data.hasSubscription == true && !hasAccess;
        if (hasJustEnded || (!hasAccess && _data.lastEnd > now))
            _data.lastEnd = now;
        _data.hasSubscription = hasAccess;
        if (chats.GetAllChats().FindAll(IsReturning) is not [_, ..] returning)
            return;

        foreach (var character in returning)
        {
            chats.SetNewChatStatus(character, ChatState.Online, notify: false);
            chats.RegisterCharacterAsBecameOnline(character.Id);
        }
        chats.NotifyStatusChanged();

        bool IsReturning(CharacterInfo character) =>
            (hasJustStarted || (hasJustEnded && WasWaitOverInTime(character))) && IsWaitingForVip(character);
    }

    bool WasWaitOverInTime(CharacterInfo character) => chats.GetCharacterOnlineTime(character) is var backAt
        && backAt != default && backAt.ToUniversalTime() <= PremiumCharactersManager.VipAccessEnd;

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
