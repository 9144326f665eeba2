namespace Velvetine;

/// <summary>Hana's postcard: paid answers are cheaper for this player, for as long as its countdown runs.</summary>
public sealed class DynamicDiscountPopup : OfferPopup
{
    public static readonly Casting Casting = new("personal_discount_title", "personal_discount_joke", Stock.Paper,
        "hana", Pose.Portrait, Backdrop.Snapshot("two_coffees"));

    readonly Postcard _card;
    readonly Node _dontRemind;

    public DynamicDiscountPopup()
    {
        Children = [
            _card = Ui.Postcard(Casting, CloseScreen, [Ui.Strong("personal_discount_address").OneLine()], [
                Ui.MainButton("choices_sale_button", CloseScreen),
                _dontRemind = Ui.NotAgain(new Switch(isOn => Discount.IsNeedNotifyToday = !isOn).Named("dont_remind")),
            ]).Stating("personal_discount_desc").Sealed(PaidInteractivesDiscount.Words(Discount.DiscountSize)),
        ];
        this.HideCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    static DynamicDiscountPaidInteractivesManager Discount => Game.DynamicDiscountPaidInteractivesManager;

    /// <summary>For a popup that the player has asked for.</summary>
    public void HideRemindToggle() => _dontRemind.IsActive = false;

    protected override void OnStart() => _card.Counting(Discount.GetTimer, CloseScreen);
}
