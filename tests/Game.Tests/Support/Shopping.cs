namespace Velvetine.Tests;

/// <summary>Products of the shipped catalog, and the steps of buying them.</summary>
static class Shopping
{
    public const string SmallPack = "com.orvelle.mirevale.small_diamond_pack";
    public const string TinyPack = "com.orvelle.mirevale.tiny_diamond_pack";
    public const string VipDay = "com.orvelle.mirevale.vip_pass1", VipMonth = "com.dunmarch.velvetine.vip_pass_month";
    public const int SmallPackGems = 550;

    public static bool IsVip => Game.BenefitsManager.IsVip;

    public static string Payload(int gems, string version = "0.0.1", int bonusId = 0) =>
        Json.Write(new TopUpPayload { version = version, rewards = [new(CurrencyType.Gems, gems)], bonusId = bonusId });

    extension(TestGame game)
    {
        /// <summary>Starts a purchase and answers the store's dialog.</summary>
        public void Buy(string sku, string button = "store_dialog_pay", string? payload = null)
        {
            Game.BankController.PurchaseProduct(sku, new("test"), payload);
            game.Click(button);
            game.WaitUntil(() => !Game.BankController.IsAnyPurchaseInProcessing);
        }

        public void BuySilver(int days)
        {
            Game.Player.Gems++;
            Game.SilverVipMembershipManager.TryActivating(new(price: 1, days), sourceScreen: null);
            game.CloseTopScreen();
        }
    }
}
