namespace Velvetine;

/// <summary>What a row of the chat list tells: who it is, their last words, or what the chat is waiting for.</summary>
public sealed class ChatRowFace : Plate
{
    const float CompletedAlpha = 0.6f;

    readonly LoadableIcon _icon = new(corner: 40);
    readonly OnlineIndicator _online = new(44);
    readonly CharacterNameField _name = new(Ui.Answer());
    readonly Node _pin = Ui.Icon(Icons.PushPin, 36).Soft();
    readonly Shape _typeRing = new(Color.Clear, 46);
    readonly Node _preview = new Node().Sized(height: 58), _marker = Ui.Row(0, []);

    public ChatRowFace(Action onIconClick) : base(Tone.Seat, Look.Corner) => Children = [
        Ui.Row(24, [
            Ui.Tap(onIconClick, _typeRing.Fill(-6)).Holding(_icon, _online).Square(136).Named("chat_icon"),
            Ui.Column(2, [Ui.Row(14, [_name, _pin, new CharacterTypeIcon(_icon, 44)]), _preview]).Grow(),
            _marker,
        ]).Fill((Look.Gap, 0, 32, 0)),
    ];

    static ChatsManager Chats => Game.ChatsManager;

    public void Show(CharacterInfo character)
    {
        var state = Chats.GetStoryState(character);
        var isUnread = state == StoryState.LastMessage
            && (!Chats.IsLastMessageRead(character) || Chats.IsStoryCompletionRewardOwed(character));
        Tone = state == StoryState.Completed ? Tone.Night : Tone.Seat;
        _name.Alpha = state == StoryState.Completed ? CompletedAlpha : 1;
        _icon.SetupIcon(character);
        _typeRing.Color = character.IsSpecial ? character.TypeTone.Fill : Color.Clear;
        _name.Init(character);
        _online.UpdateState(character);
        _pin.IsActive = Chats.IsPinned(character);
        Put(_preview, PreviewOf(character, state, isUnread));
        Put(_marker, isUnread ? new Shape(Look.Cherry, Corners.Full).Square(28).Named("unread") : MarkerOf(character, state));
    }

    static void Put(Node place, Node? content)
    {
        place.Children = content is null ? [] : [content];
        place.IsActive = content != null;
    }

    static Node? PreviewOf(CharacterInfo character, StoryState state, bool isUnread) => state switch
    {
        StoryState.Unknown => Ui.Body("chat_status_update").Soft().Clipped(),
        StoryState.Completed => Ui.Small("end_title").Soft().Clipped(),
        StoryState.LastMessage => LastMessage(character, isUnread),
        StoryState.BlowKiss or StoryState.PaidBlowKiss => Ui.Body("chats_stepped_out").Soft().Clipped(),
        StoryState.Cutscene => Ui.Body("chats_waiting").Soft().Clipped(),
        StoryState.NextSessionPaid => Ui.Body("chats_more_waiting").Soft().Clipped(),
        _ => null,
    };

    static Node LastMessage(CharacterInfo character, bool isUnread)
    {
        var message = Chats.GetCharacterLastMessage(character);
        if (MediaMessageHelper.IsMediaMessage(message))
            return new ChatMediaMessageView().With(view => view.Init(message));

        var line = isUnread ? Ui.Strong() : Ui.Body().Soft();
        return line.Clipped().Showing(message == "" ? "chats_say_hello".Localize()
            : Chats.IsLastMessageForeign(character) ? "chats_read_on".Localize()
            : message.ReplaceLineEndings(" "));
    }

    static Node? MarkerOf(CharacterInfo character, StoryState state) => state switch
    {
        StoryState.Unknown => Ui.Icon(Icons.Sparkle, 56).Soft(),
        StoryState.BlowKiss => Call("chats_kiss", Tone.Kiss, Icons.Lips),
        StoryState.PaidBlowKiss => Call("chats_kiss", Tone.Kiss, Art.Of(CurrencyType.Gems)),
        StoryState.Cutscene => Call("chats_date", Tone.Cherry, Icons.Wine),
        StoryState.NextSessionPaid when Chats.IsGoldenTicketPurchased(character) => Call("chats_go_on", Tone.Cherry),
        StoryState.NextSessionPaid => Call("chats_go_on", Tone.Cherry, Art.Of(CurrencyType.Gems)),
        StoryState.Completed => Ui.Icon(Icons.Punched, 60).Soft(),
        _ => null,
    };

    static Tag Call(string key, Tone tone, Sprite? icon = null) => Ui.Tag(key, tone, icon).Sized(height: 76);
}
