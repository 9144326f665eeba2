namespace Velvetine;

/// <summary>What the player's profile hears of purchases and of the benefits that they bring.</summary>
public static class PlayerPurchases
{
    extension(Player player)
    {
        public void CommitPurchase(PurchaseData purchase) =>
            player.CommitPayment((float)Game.GameBalance.ProductsConfig.GetProductPrice(purchase.ProductID));

        public void CommitTopupPurchase(float priceUsd) => player.CommitPayment(priceUsd);

        /// <summary>Premium avatars go with their perk.</summary>
        public void SetBenefitsManager(BenefitsManager benefits)
        {
            void Update() => player.UpdateAvatarIfNeeded(benefits.HasPerk(VipPerk.Avatars));
            benefits.OnBenefitsChanged += Update;
            Update();
        }
    }
}
