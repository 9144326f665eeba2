namespace Velvetine;

/// <summary>A row for lists that leads to the store's tickets.</summary>
public sealed class BenefitBanner : Node
{
    public BenefitBanner() => Children = [
        Ui.QuietButton("ministore_more_tickets", () => StoreScreen.OpenStore(StoreTabId.Tickets)).WithIcon(Icons.Ticket),
    ];
}
