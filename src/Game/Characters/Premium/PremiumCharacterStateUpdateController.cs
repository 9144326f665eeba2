namespace Velvetine;

/// <summary>Brings the waiting premium chats back online at the moment the player becomes a VIP.</summary>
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
        var hasJustStarted = _data.hasSubscription == false && PremiumCharactersManager.HasVipAccess;
        _data.hasSubscription = PremiumCharactersManager.HasVipAccess;
        if (!hasJustStarted || chats.GetAllChats().FindAll(IsWaitingForVip) is not [_, ..] waiting)
            return;

        foreach (var character in waiting)
        {
            chats.SetNewChatStatus(character, ChatState.Online, notify: false);
            chats.RegisterCharacterAsBecameOnline(character.Id);
        }
        chats.NotifyStatusChanged();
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
    }
}
