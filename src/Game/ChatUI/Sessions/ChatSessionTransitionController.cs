namespace Velvetine;

/// <summary>Picks the offer that ends a session: premium access before a paid session before the kiss.</summary>
public sealed class ChatSessionTransitionController(ChatScreen chat)
{
    readonly ChatsManager _chats = Game.ChatsManager;

    CharacterInfo Character => chat.CharacterInfo;
    int NextSession => chat.CurrentSessionNumber + 1;

    /// <summary>The next offer is a kiss, of which the player has never heard.</summary>
    public bool IsFirstKiss =>
        !Game.Player.BlowAKissTutorCompleted && !_chats.IsPremiumCharacterLocked(Character) && !IsNextSessionPaid();

    public bool IsNextSessionPaid() =>
        (FindNextSession(chat.StoryChapterManifest) ?? FindNextSession(NextChapter()))?.sessionEntranceType
        == SessionEntranceType.PaidGems;

    public void ShowSessionTransitionWidget()
    {
        if (_chats.IsPremiumCharacterLocked(Character))
            OfferPremiumAccess();
        else if (IsNextSessionPaid())
            OfferPaidSession();
        else
            OfferKiss();
    }

    StoryChapterManifest? NextChapter() => chat.CurrentChapterNumber < Character.ChaptersAmount
        ? chat.Resources.GetChapterManifest(chat.CurrentChapterNumber + 1)
        : null;

    StorySession? FindNextSession(StoryChapterManifest? chapter) =>
        chapter?.sessions.FirstOrDefault(session => session.id == NextSession);

    void OfferPremiumAccess()
    {
        _chats.SetNextSessionPaidFlag(Character, IsNextSessionPaid(), stateUpdate: false);
        Show(ChatBottomMenuType.PremiumCharacterAccess, new PremiumCharacterAccessWidget(Character, onUnlocked: () =>
        {
            if (IsNextSessionPaid())
                OfferPaidSession();
            else
                chat.ContinueStory(SessionTransitionType.BlowKissPurchased);
        }));
    }

    void OfferPaidSession()
    {
        _chats.SetNextSessionPaidFlag(Character, true, stateUpdate: false);
        Show(ChatBottomMenuType.PaidSession, new PaidSessionWidget(chat, NextSession));
    }

    void OfferKiss()
    {
        _chats.SetNextSessionPaidFlag(Character, false, stateUpdate: false);
        Show(ChatBottomMenuType.BlowKiss, new BlowKissPopover(new BlowKissController(chat)));
    }

    void Show(ChatBottomMenuType type, Node panel) => chat.BottomMenu.SetActiveBottomMenuType(type, panel);
}
