namespace Velvetine;

/// <summary>Gems or tickets for a photo or a voice message, or one button when it is free.</summary>
public sealed class UnlockButtons : Row
{
    const float ButtonWidth = 230;

    readonly ChatsManager _chats = Game.ChatsManager;
    readonly PlateButton _forGems, _forTickets, _forFree;

    public UnlockButtons(Action<PaidMedia, CurrencyType> buy)
    {
        Spacing = Look.Gap;
        Alignment = Align.Center;
        PreferredHeight = 96;
        Children = [
            _forGems = Ui.Button("", () => Buy(CurrencyType.Gems)).WithIcon(Art.Gem).Small().Paying().Sized(ButtonWidth),
            _forTickets = Ui.Button("", () => Buy(Media?.TicketsType), Tone.Paper).Small().Paying().Sized(ButtonWidth),
            _forFree = Ui.Button("ui_free", () => Buy(CurrencyType.Gems)).WithIcon(Icons.LockKeyOpen).Small(),
        ];

        void Buy(CurrencyType? currency)
        {
            if (Media is not null && currency is not null)
                buy(Media, currency.Value);
        }
    }

    public PaidMedia? Media { get; private set; }

    public void Show(PaidMedia media)
    {
        Media = media;
        _forGems.Showing(media.Gems.Grouped());
        _forGems.IsActive = !media.IsFree;
        _forTickets.Showing(media.Tickets.Grouped()).WithIcon(Art.Of(media.TicketsType));
        _forTickets.IsActive = !media.IsFree;
        _forFree.IsActive = media.IsFree;
        _forFree.Tone = media.HasGoldenTicket ? Tone.Butter : Tone.Mint;
    }

    protected override void OnEnable()
    {
        _chats.OnGoldenTicketChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _chats.OnGoldenTicketChanged -= Refresh;

    void Refresh(string? characterId = null)
    {
        if (Media is not null)
            Show(Media);
    }
}
