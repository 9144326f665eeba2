namespace Velvetine;

/// <summary>In a chat's tray: the personal discount, on a tag that empties as its time runs out.</summary>
public sealed class DynamicDiscountPaidInteractivesChatIcon : TapButton
{
    readonly Shape _fill = new(Look.Butter) { CatchesTouches = false };

    public DynamicDiscountPaidInteractivesChatIcon(DynamicDiscountPaidInteractivesManager discount)
        : base(discount.ShowPopupOnRequest)
    {
        TouchMargin = 20;
        var timeLeft = Ui.Tiny();
        new LocalizedTimer(timeLeft).Launch(discount.GetTimer, onTimerUpdate: _ => _fill.AnchorMax = new(discount.ShareLeft, 1));
        Children = [
            new Plate(Tone.Paper, Look.TagCorner) { ClipsChildren = true }.Sized(300, 48).Holding(
                _fill,
                Ui.CenteredRow(14, [Ui.Tiny().Showing(PaidInteractivesDiscount.Words(discount.DiscountSize)), timeLeft])),
        ];
    }
}
