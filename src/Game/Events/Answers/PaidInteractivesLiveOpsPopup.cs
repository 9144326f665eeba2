namespace Velvetine;

/// <summary>Tells that paid answers are cheaper for everybody.</summary>
public sealed class PaidInteractivesLiveOpsPopup : BaseEventPopup
{
    public static readonly Casting Casting =
        new("choices_sale_title", "choices_sale_joke", Stock.Paper, "nadia", Pose.Flirty, Backdrop.Place("bookshop"))
        {
            Window = BillWindow.Frame,
        };

    public PaidInteractivesLiveOpsPopup() : base(GameEventIds.PaidInteractivesLiveOpsSale, Casting, "choices_sale_desc")
    {
        Content = [Ui.MainButton("choices_sale_button", CloseScreen).Tall()];
        if (Events.TryGetEventConfig(EventId, out var config))
            Bill.Sealed(PaidInteractivesDiscount.Words(config.Discount));
    }

    public override void ShowAsUpcoming()
    {
        base.ShowAsUpcoming();
        Bill.Facts.Localize("choices_sale_announce_desc");
    }
}
