namespace Velvetine;

/// <summary>Makes the view of a row, and keeps those that have scrolled away for the next rows of their kind.</summary>
public sealed class ChatObjectsManager(ChatScreen screen) : Node
{
    readonly Dictionary<Enum, Pool<ChatObject>> _pools = [];
    readonly Dictionary<ChatObject, Pool<ChatObject>> _homes = [];

    /// <param name="isNew">Only a message that has just arrived is animated and heard, and no notice is.</param>
    public ChatObject CreateMessage(MessageViewData row, Node parent, bool isNew)
    {
        var pool = PoolOf(row.Message?.Type ?? (Enum)row.Type);
        var view = pool.GetItem(parent);
        _homes[view] = pool;
        if (row.Message is not { } message)
            return view;

        view.Show(message);
        if (!isNew)
        {
            screen.Reactions.Restore(view, message);
        }
        else if (message.Type is MessageType.UserChoice or MessageType.NpcMessage or MessageType.Photo or MessageType.Audio)
        {
            view.TriggerAppearAnimation();
            UiSounds.Play(SoundEffectEnum.ChatMessageAppear);
        }
        return view;
    }

    public void Release(ChatObject view) => _homes[view].Release(view);

    Pool<ChatObject> PoolOf(Enum kind) =>
        _pools.TryGetValue(kind, out var pool) ? pool : _pools[kind] = new Pool<ChatObject>(() => NewView(kind), this);

    ChatObject NewView(Enum kind) => kind switch
    {
        MessageViewType.Typing => new ChatTypingMessage(),
        MessageViewType.Loading => new ChatLoadingMessage(),
        MessageType.UserChoice => new ChatBubble(isPlayers: true),
        MessageType.NpcMessage => new ChatBubble(isPlayers: false),
        MessageType.Photo => new ChatPhoto(screen),
        MessageType.Audio => new ChatAudioMessageView(screen),
        MessageType.BlowKiss => new ChatBlowKissBubble(),
        MessageType.CharacterIsBack => Notice("chat_char_back", "chat_char_back_desc"),
        MessageType.CharacterOffline => Notice("chat_char_will_be_back", "chat_char_will_be_back_desc"),
        MessageType.PaidSessionPurchased => Notice("continue_chat", "chat_char_back"),
        MessageType.AgeWarning => Notice(null, "age_warning"),
        _ => throw new ArgumentOutOfRangeException(nameof(kind), $"Can't load message with type: {kind}"),
    };

    ChatSystemMessage Notice(string? headerKey, string descriptionKey) => new(screen.CharacterInfo, headerKey, descriptionKey);
}
