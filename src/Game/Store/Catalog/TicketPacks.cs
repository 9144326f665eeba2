namespace Velvetine;

/// <summary>Sells packs of tickets for gems.</summary>
public static class TicketPacks
{
    extension(StoreTicketItem pack)
    {
        /// <summary>A booster among a pack's rewards counts in minutes, unlike its bonus hours.</summary>
        public Payout Goods => new Payout(pack.rewards, BoosterUnits.Minutes)
            .Plus(new Payout(new Reward(CurrencyType.Booster, pack.boosterHours), BoosterUnits.Hours));

        /// <summary>Empty when the player lacks the gems, who is then offered them.</summary>
        public Payout Buy(BaseScreen? screen)
        {
            using var hold = Game.Storage.HoldSaves();
            var source = new PurchaseSourceInfo(StoreScreen.DefaultSource) { Type = PurchaseTypeOf(pack.rewards) };
            if (!Game.Player.TryPurchaseWithGems(
                pack.gemsPrice, GemsSpentReason.Tickets, source, screen, [(ParameterNames.PackId, pack.name)]))
            {
                return Payout.None;
            }

            return pack.Goods.Grant(pack.name, mark: () => Game.LoyaltySystemManager.SaveLoyaltyBonusIfNeed(pack.rewards));
        }
    }

    static string PurchaseTypeOf(List<Reward> rewards) =>
        rewards.HasReward(CurrencyType.BlowAKissTickets) ? "blow_a_kiss_tickets"
        : rewards.HasReward(CurrencyType.PhotoTickets) || rewards.HasReward(CurrencyType.HotPhotoTickets) ? "photo_tickets"
        : "voice_tickets";
}
