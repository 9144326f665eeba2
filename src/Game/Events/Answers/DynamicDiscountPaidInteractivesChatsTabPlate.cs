namespace Velvetine;

/// <summary>Above the chats: the personal discount, and the time that is left of it.</summary>
public sealed class DynamicDiscountPaidInteractivesChatsTabPlate : Plate
{
    public DynamicDiscountPaidInteractivesChatsTabPlate(DynamicDiscountPaidInteractivesManager discount)
        : base(Tone.Paper, Look.Corner)
    {
        PreferredHeight = 152;
        var percent = PaidInteractivesDiscount.Words(discount.DiscountSize);
        Children = [
            Ui.Row(24, [
                Ui.HostFace(DynamicDiscountPopup.Casting),
                Ui.Column(6, [
                    Ui.Strong("personal_discount_plate").Filling("discount", percent).OneLine(),
                    Ui.Row(0, [new TimerTag(Tone.Paper2).Launch(discount.GetTimer)]),
                ]).Grow(),
                Ui.Button("liveops_learnmore", discount.ShowPopupOnRequest).Small(),
            ]).Fill((Look.Gap, 0, 28, 0)),
        ];
    }
}
