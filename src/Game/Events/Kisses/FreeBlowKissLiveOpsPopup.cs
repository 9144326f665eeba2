namespace Velvetine;

/// <summary>Tells that every kiss is free for a while.</summary>
public sealed class FreeBlowKissLiveOpsPopup : BaseEventPopup
{
    public static readonly Casting Casting =
        new("blowkiss_free_title", "blowkiss_free_joke", Stock.Mint, "finn", Pose.Flirty, Backdrop.Place("lighthouse"))
        {
            Stand = 0.37f,
        };

    public FreeBlowKissLiveOpsPopup() : base(GameEventIds.FreeBlowKissLiveOps, Casting, "blowkiss_free_desc") =>
        Content = [Ui.MainButton("choices_sale_button", CloseScreen).WithIcon(Icons.Lips).Tall()];

    public override void ShowAsUpcoming()
    {
        base.ShowAsUpcoming();
        Bill.Facts.Localize("liveops_free_blows_desc");
    }
}
