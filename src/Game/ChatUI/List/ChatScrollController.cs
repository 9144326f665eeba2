using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

public enum ChatScrollState { Chat, ManualScroll, ScrollToIndex }

/// <summary>The chat's messages, with views only for the rows round those in sight.</summary>
public sealed class ChatScrollController : Node
{
    const int InitialMessagesCount = 20, AdditionalElements = 10;
    const float JumpSeconds = 0.5f, RowGap = 28;

    readonly ChatHistoryManager _history;
    readonly Typist _typist;
    readonly ChatObjectsManager _objects;
    readonly DataViewProvider<MessageViewData> _rows = new();
    readonly DataViewProxy<MessageViewData, ChatObject> _window;
    readonly ScrollView _scroll;
    readonly Column _column = Ui.Column(RowGap, []).Padded((Look.Margin, Look.Margin, Look.Margin, 36));
    ChatHistoryLoader? _loader;
    Message? _newMessage;
    Tween? _jump;

    // After a failed load the next try waits for the next drag.
    bool _hasRequestedChapter;

    public ChatScrollController(ChatHistoryManager history, Typist typist, ChatObjectsManager objects)
    {
        _history = history;
        _typist = typist;
        _objects = objects;
        _window = new(_rows, CreateView, objects.Release);
        Children = [objects, _scroll = new ScrollView(Ui.Stack([_column]))];
        _scroll.Content.DockBottom();
        _scroll.Scrolled += FollowScrolling;
        _scroll.OnDragEvent += _ => FollowScrolling();
        _scroll.OnBeginDragEvent += _ => _hasRequestedChapter = false;
    }

    public event Action<ChatScrollState>? OnScrollStateChanged;
    public event Action? OnScrollPositionChanged;
    public event Action? OnJumpedToEnd;

    /// <summary>New messages at the end, or an earlier chapter at the top.</summary>
    public event Action<IReadOnlyList<Message>>? OnMessageViewsAdded;

    public ChatScrollState State { get; private set; }

    /// <summary>The newest message came while the player was reading further up, and hasn't been in sight yet.</summary>
    public bool HasNews { get; private set; }

    public IReadOnlyList<ChatObject> Views => _window.Views;
    public int LastViewDataIndex => _rows.Count - 1;

    /// <summary>Null while no row is in sight.</summary>
    public (int First, int Last)? VisibleRows
    {
        get
        {
            var (first, last) = (_window.FirstIndex, _window.LastIndex);
            while (first <= last && !IsMessageVisible(first))
                first++;
            while (first < last && !IsMessageVisible(last))
                last--;
            return first <= last ? (first, last) : null;
        }
    }

    // Keeping a row in place leaves rounding errors, which must not count as scrolling back.
    bool IsAtEnd => _scroll.HiddenLength - _scroll.Offset < 1;

    /// <summary>Shows the end of the history that this loader has replayed, and asks it for earlier chapters.</summary>
    public void LoadLastMessages(ChatHistoryLoader loader)
    {
        _loader?.OnChapterLoading -= ShowLoading;
        _loader = loader;
        loader.OnChapterLoading += ShowLoading;
        _rows.Clear();
        _rows.AddFirst([.. _history.ChatHistory.Select(MessageViewData.Of)]);
        JumpToEnd();
    }

    /// <summary>-1 for a message that has no row.</summary>
    public int IndexOf(Message message) => _rows.FindLastIndex(row => row.Message == message);

    /// <summary>Null while the message is far out of sight.</summary>
    public ChatObject? ViewOf(Message message) => Views.LastOrDefault(view => view.Message == message);

    public bool IsMessageVisible(int index) => _window.GetElement(index)?.RectIn(_scroll).Overlaps(_scroll.LocalRect) ?? false;

    public void JumpToEnd()
    {
        _jump?.Kill();
        if (State == ChatScrollState.ScrollToIndex || !IsMessageVisible(LastViewDataIndex))
            _window.Load(Math.Max(0, _rows.Count - InitialMessagesCount), LastViewDataIndex);
        _scroll.NormalizedPosition = 0;
        SetState(ChatScrollState.Chat);
        OnScrollPositionChanged?.Invoke();
        OnJumpedToEnd?.Invoke();
    }

    /// <summary>Glides until the row is in the middle, past none of the rows between.</summary>
    public void ScrollToIndex(int index)
    {
        if (index < 0 || index > LastViewDataIndex)
        {
            Tessel.LogError($"ScrollToIndex: index is out of range, index = {index}", "ChatScreen.Scroll");
            return;
        }
        if (State == ChatScrollState.ScrollToIndex)
            return;

        SetState(ChatScrollState.ScrollToIndex);
        var (first, last) = WindowAround(index, index);
        KeepInPlace(() => _window.PrepareForFastScroll(first, last));
        _jump = _scroll.ScrollToCenter(Views[index - first], JumpSeconds, Ease.OutQuint).OnComplete(() =>
        {
            KeepInPlace(_window.ReleaseAfterFastScroll);
            SetState(ChatScrollState.ManualScroll);
            FollowScrolling();
        });
    }

    protected override void OnEnable()
    {
        _history.OnMessageAdded += Append;
        _history.OnMessagesAdded += PrependChapter;
        _typist.OnTyping += ShowTyping;
    }

    protected override void OnDisable()
    {
        _history.OnMessageAdded -= Append;
        _history.OnMessagesAdded -= PrependChapter;
        _typist.OnTyping -= ShowTyping;
        _loader?.OnChapterLoading -= ShowLoading;
    }

    ChatObject CreateView(MessageViewData row, bool addLast) =>
        _objects.CreateMessage(row, _column, isNew: row.Message is not null && row.Message == _newMessage)
            .With(view => view.SiblingIndex = addLast ? int.MaxValue : 0);

    void Append(Message message, MessageSource source)
    {
        if (message.Type == MessageType.UserChoice && State != ChatScrollState.ScrollToIndex)
            JumpToEnd();

        _newMessage = message;
        ChangeEnd(() => _rows.AddLast(MessageViewData.Of(message)));
        _newMessage = null;
        HasNews = State != ChatScrollState.Chat;
        UpdateVisibleMessages();
        OnMessageViewsAdded?.Invoke([message]);
    }

    void PrependChapter(IReadOnlyList<Message> messages, MessageSource source)
    {
        if (source != MessageSource.PreviousChapterLoad)
            return;

        if (IsMessageVisible(0))
            _scroll.StopMovement();
        _hasRequestedChapter = false;
        ShowLoading(ChatHistoryLoader.LoadingState.Finished);
        _rows.AddFirst([.. messages.Select(MessageViewData.Of)]);
        UpdateVisibleMessages();
        OnMessageViewsAdded?.Invoke(messages);
    }

    void ShowTyping(TypingState state) => ChangeEnd(() =>
    {
        if (state == TypingState.Started)
            _rows.AddLast(new(MessageViewType.Typing));
        else
            _rows.RemoveAny(row => row.Type == MessageViewType.Typing);
    });

    void ShowLoading(ChatHistoryLoader.LoadingState state)
    {
        if (state == ChatHistoryLoader.LoadingState.Started)
            _rows.AddFirst(new MessageViewData(MessageViewType.Loading));
        else
            KeepInPlace(() => _rows.RemoveAny(row => row.Type == MessageViewType.Loading));
    }

    /// <summary>Whoever watches the end sees the rows slide into place; whoever reads further up sees nothing move.</summary>
    void ChangeEnd(Action change)
    {
        if (State != ChatScrollState.Chat)
        {
            KeepInPlace(change);
            return;
        }

        var before = _column.Height;
        change();
        _column.KillTweens();
        _column.Y -= _column.Height - before;
        _column.MoveY(0, ChatObject.AppearSeconds, Ease.OutCubic);
    }

    void FollowScrolling()
    {
        if (State != ChatScrollState.ScrollToIndex)
        {
            RequestChapterNearTheTop();
            UpdateVisibleMessages();
            SetState(IsMessageVisible(LastViewDataIndex) || IsAtEnd ? ChatScrollState.Chat : ChatScrollState.ManualScroll);
        }
        OnScrollPositionChanged?.Invoke();
    }

    void RequestChapterNearTheTop()
    {
        if (_hasRequestedChapter || VisibleRows is not { First: <= AdditionalElements })
            return;

        _hasRequestedChapter = true;
        _loader?.TryRequestPreviousMessages();
    }

    void UpdateVisibleMessages()
    {
        if (State == ChatScrollState.ScrollToIndex || VisibleRows is not { } visible)
            return;

        var (first, last) = WindowAround(visible.First, visible.Last);
        if ((first, last) != (_window.FirstIndex, _window.LastIndex))
            KeepInPlace(() => _window.Slide(first, last));
    }

    (int First, int Last) WindowAround(int first, int last) =>
        (Math.Max(first - AdditionalElements, 0), Math.Min(last + AdditionalElements, LastViewDataIndex));

    // Only a message can be the anchor: the other rows come and go.
    void KeepInPlace(Action change)
    {
        if (Views.Skip(VisibleRows?.First - _window.FirstIndex ?? 0).FirstOrDefault(view => view.Message != null) is { } anchor)
            _scroll.KeepInPlace(anchor, change);
        else
            change();
    }

    void SetState(ChatScrollState state)
    {
        if (state == State)
            return;

        State = state;
        HasNews &= state != ChatScrollState.Chat;
        _scroll.CanScroll = state != ChatScrollState.ScrollToIndex;
        OnScrollStateChanged?.Invoke(state);
    }
}
