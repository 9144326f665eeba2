using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

/// <summary>Leads from one locked photo or voice message to the next, first to the dearest affordable one.</summary>
public sealed class ChatUnpaidContentController : Node
{
    public const float Side = 72;

    readonly ChatsManager _chats = Game.ChatsManager;
    readonly CurrenciesManager _wallet = Game.CurrenciesManager;
    readonly Dictionary<string, AudioClip?> _clips = [];
    readonly ChatScreen _chat;
    readonly ChatScrollController _list;
    readonly PlateButton _goToContent;
    List<Message> _digest = [];
    Color _iconColor = Look.Text;

    // The place in the digest of the last jump; none before the first.
    int? _position;

    public ChatUnpaidContentController(ChatScreen chat)
    {
        _chat = chat;
        _list = chat.Messages;
        Children = [_goToContent = Ui.IconButton(Icons.Images, GoToContent).AsIcon(Side, Look.TagCorner).Hidden()];
        _goToContent.TouchMargin = 12;
        this.Themed((_, theme) => Dress(theme));
        chat.OnHistoryLoaded += StartOver;
        _list.OnMessageViewsAdded += _ => StartOver();
        _list.OnJumpedToEnd += () => _position = null;
        _list.OnScrollPositionChanged += SyncVisibility;
    }

    public bool IsShown => _goToContent.IsActive;

    /// <summary>The message that the button has last led to.</summary>
    public Message? Current => _position is { } position ? _digest.ElementAtOrDefault(position) : null;

    protected override void OnEnable()
    {
        _chats.OnDataStateUpdated += DropBought;
        _chats.OnGoldenTicketChanged += SyncButton;
        _wallet.OnCurrencyAmountChanged += FollowWallet;
        _chat.Voices.OnAssetLoadingStateChanged += NoteClip;
    }

    protected override void OnDisable()
    {
        _chats.OnDataStateUpdated -= DropBought;
        _chats.OnGoldenTicketChanged -= SyncButton;
        _wallet.OnCurrencyAmountChanged -= FollowWallet;
        _chat.Voices.OnAssetLoadingStateChanged -= NoteClip;
    }

    void StartOver()
    {
        _digest = [.. _chat.History.ChatHistory.Where(IsUnpaid).DistinctBy(message => (message.Type, message.MediaId))];
        _position = null;
        foreach (var voice in _digest.FindAll(message => message.Type == MessageType.Audio))
        {
            if (voice.MediaId is { } id && _clips.TryAdd(id, null))
                _chat.Voices.Request(id);
        }
        SyncButton();
    }

    bool IsUnpaid(Message message) => message.MediaId is { } id && (message.Type == MessageType.Photo
        ? _chats.IsChatPhotoBlurred(_chat.CharacterInfo, id)
        : _chats.IsAudioMessageNotBought(_chat.CharacterInfo, id));

    /// <summary>Null for what is too dear, and for a voice message whose length, and so its price, isn't known yet.</summary>
    int? AffordablePrice(Message message)
    {
        var id = message.MediaId ?? "";
        var media = message.Type == MessageType.Photo ? PaidMedia.Photo(_chat.CharacterInfo, id)
            : _clips.GetValueOrDefault(id) is { } clip ? PaidMedia.Voice(_chat.CharacterInfo, id, clip)
            : null;
        return media is { IsAffordable: true } ? media.Gems : null;
    }

    void NoteClip(string id, LoadingState state, AudioClip? clip)
    {
        _clips[id] = clip;
        SyncButton();
    }

    void FollowWallet(CurrencyType currency) => SyncButton();

    void DropBought(ChatsManager.DataType type)
    {
        _position -= _digest.Take(_position ?? 0).Count(message => !IsUnpaid(message));
        _digest.RemoveAll(message => !IsUnpaid(message));
        SyncButton();
    }

    void GoToContent()
    {
        if (_digest.Count == 0)
            return;

        var from = _position ?? _digest.Index().Reverse().MaxBy(item => AffordablePrice(item.Item) ?? -1).Index;
        var stepsBack = _position is not null || IsInSight(_digest[from]);
        var to = stepsBack ? (from + _digest.Count - 1) % _digest.Count : from;
        _list.ScrollToIndex(_list.IndexOf(_digest[to]));
        _position = to;
    }

    bool IsInSight(Message message) => _list.IsMessageVisible(_list.IndexOf(message));

    void Dress(ChatThemeConfig theme)
    {
        _iconColor = theme.GoToContentIconColor;
        SyncButton();
    }

    void SyncButton(string? characterId = null)
    {
        var isAnyAffordable = _digest.Exists(message => AffordablePrice(message) is not null);
        _goToContent.Tone = isAnyAffordable ? Tone.Seat2 with { Text = _iconColor } : Tone.Unchosen;
        SyncVisibility();
    }

    void SyncVisibility() => _goToContent.IsActive = _digest is [var only] ? !IsInSight(only) : _digest.Count > 0;
}
