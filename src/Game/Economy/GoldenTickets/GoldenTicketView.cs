namespace Velvetine;

/// <summary>Something that shows one character's golden ticket, follows its use, and explains it when clicked.</summary>
public abstract class GoldenTicketView : Node
{
    readonly TapButton _face;
    ChatsManager? _chats;

    // Only the face is ever switched off: the view itself must go on listening.
    protected GoldenTicketView() => Children = [_face = new TapButton(Explain).Hidden()];

    protected CharacterInfo? Character { get; private set; }

    protected Node Face => _face;

    public GoldenTicketView SetCharacterInfo(CharacterInfo character)
    {
        Character = character;
        Refresh();
        return this;
    }

    /// <summary>Returns whether there is anything to show.</summary>
    protected abstract bool Show(CurrencyType ticket, bool isUsed);

    protected override void OnEnable()
    {
        _chats = Game.ChatsManager;
        _chats.OnGoldenTicketChanged += RefreshIfMine;
        Refresh();
    }

    protected override void OnDisable() => _chats?.OnGoldenTicketChanged -= RefreshIfMine;

    void RefreshIfMine(string characterId)
    {
        if (characterId == Character?.Id)
            Refresh();
    }

    void Refresh()
    {
        _face.IsActive = Character != null && Game.GoldenTicketsManager.TryGetCurrencyType(Character, out var ticket)
            && Show(ticket, Game.ChatsManager.IsGoldenTicketPurchased(Character));
        IgnoresLayout = !_face.IsActive;
    }

    void Explain()
    {
        if (Character != null)
            Game.ScreenManager.Show(new GoldenTicketInfoPopup(Character));
    }
}
