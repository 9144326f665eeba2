namespace Velvetine;

/// <summary>What the stand-in store shows in place of a phone's payment sheet and subscriptions page.</summary>
static class DesktopStoreDialogs
{
    public static Task<PurchaseOutcome> AskToPay(BankProduct product, bool inWeb) => SystemDialog.Ask<PurchaseOutcome>(answer => [
        Ui.Sign(Icons.ShieldCheck),
        Ui.PopupTitle(inWeb ? "store_dialog_web_title" : "store_dialog_title"),
        Ui.PopupBody("store_dialog_body"),
        Receipt(Ui.Strong().Showing(product.Description), Ui.Heading().Showing(product.Price)),
        Ui.Buttons([
            Ui.QuietButton("cancel_button", () => answer(PurchaseOutcome.Cancel)).AsWayOut(),
            Ui.Button("store_dialog_pay", () => answer(PurchaseOutcome.Succeed)).Paying(),
        ]),
        Ui.Row(Look.Gap, [
            Ui.GhostButton("store_dialog_fail", () => answer(PurchaseOutcome.Fail)).Grow(),
            Ui.GhostButton("store_dialog_pending", () => answer(PurchaseOutcome.Pending)).Paying().Grow(),
        ]).ShownIf(Game.Platform.Debug.ChoosesOutcomes),
    ]);

    /// <summary>Null when the player leaves the page.</summary>
    public static Task<StoreOrder?> AskWhichToChange(List<StoreOrder> orders, Func<StoreOrder, DateTime> endOf) =>
        SystemDialog.Ask<StoreOrder?>(answer => [
            Ui.Sign(Icons.ShieldCheck),
            Ui.PopupTitle("store_dialog_subscriptions"),
            Ui.PopupBody(orders.Count > 0 ? "store_dialog_subscriptions_body" : "store_dialog_no_subscriptions"),
            .. orders.Select(order => Receipt(
                Ui.Column(0, [
                    Ui.Strong().Showing(order.Product.Description),
                    Ui.Small().Showing(TimerTexts.ValidUntil(endOf(order))).Soft(),
                ]),
                Ui.Button(order.IsRenewing ? "store_dialog_unsubscribe" : "store_dialog_renew", () => answer(order))
                    .Small().Paying())),
            Ui.Buttons([Ui.QuietButton("popup_OK_button", () => answer(null)).AsWayOut()]),
        ]);

    static Plate Receipt(Node what, Node price) => Ui.Plate(Tone.Paper2, Ui.Row(Look.Gap, [what.Grow(), price]), (36, 28));
}
