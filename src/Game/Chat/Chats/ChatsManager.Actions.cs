namespace Velvetine;

// What the player does in chats is reported here, and announced by one event for each kind of action.
public sealed partial class ChatsManager
{
    public event Action? OnChatMinutePassed;
    public event Action? OnChatSessionCompleted;
    public event Action? OnCutsceneCompleted;
    public event Action? OnRelationshipLevelIncreased;
    public event Action? OnRelationshipImprovedRewardCollected;
    public event Action? OnHotPhotoRevealed;
    public event Action? OnPhotoRevealed;
    public event Action? OnEmojiReactionSent;
    public event Action? OnFreeMessageSent;
    public event Action? OnPremiumMessageSent;
    public event Action? OnBlowKissSent;
    public event Action? OnBlowKissReduced;
    public event Action? OnBlindDateChatStarted;
    public event Action? OnHotVoiceMessageUnlocked;
    public event Action? OnVoiceMessageUnlocked;
    public event Action? OnAnyChatStoryCompleted;

    // These three give the character's id.
    public event Action<string>? OnEpicChatStarted;
    public event Action<string>? OnPremiumChatStarted;
    public event Action<string>? OnUltimateChatStarted;

    public void RegisterChatAction(ChatActionType type) => (type switch
    {
        ChatActionType.ChatMinutePassed => OnChatMinutePassed,
        ChatActionType.ChatSessionCompleted => OnChatSessionCompleted,
        ChatActionType.CutsceneCompleted => OnCutsceneCompleted,
        ChatActionType.RelationshipLevelIncreased => OnRelationshipLevelIncreased,
        ChatActionType.RelationshipImprovedRewardCollected => OnRelationshipImprovedRewardCollected,
        ChatActionType.HotPhotoRevealed => OnHotPhotoRevealed,
        ChatActionType.PhotoRevealed => OnPhotoRevealed,
        ChatActionType.EmojiReactionSent => OnEmojiReactionSent,
        ChatActionType.FreeMessageSent => OnFreeMessageSent,
        ChatActionType.PremiumMessageSent => OnPremiumMessageSent,
        ChatActionType.BlowKissSent => OnBlowKissSent,
        ChatActionType.BlowKissReduced => OnBlowKissReduced,
        ChatActionType.BlindDateChatStarted => OnBlindDateChatStarted,
        ChatActionType.HotVoiceMessageUnlocked => OnHotVoiceMessageUnlocked,
        ChatActionType.VoiceMessageUnlocked => OnVoiceMessageUnlocked,
        ChatActionType.ChatStoryCompleted => OnAnyChatStoryCompleted,
        _ => null,
    }).RaiseGuarded();

    public void RegisterChatAction(ChatActionType type, string characterId) => (type switch
    {
        ChatActionType.EpicChatStarted => OnEpicChatStarted,
        ChatActionType.PremiumChatStarted => OnPremiumChatStarted,
        ChatActionType.UltimateChatStarted => OnUltimateChatStarted,
        _ => null,
    }).RaiseGuarded(characterId);
}

public enum ChatActionType
{
    ChatMinutePassed,
    ChatSessionCompleted,
    CutsceneCompleted,
    RelationshipLevelIncreased,
    RelationshipImprovedRewardCollected,
    HotPhotoRevealed,
    PhotoRevealed,
    EmojiReactionSent,
    FreeMessageSent,
    PremiumMessageSent,
    BlowKissSent,
    BlowKissReduced,
    BlindDateChatStarted,
    EpicChatStarted,
    PremiumChatStarted,
    UltimateChatStarted,
    HotVoiceMessageUnlocked,
    VoiceMessageUnlocked,
    ChatStoryCompleted,
}
