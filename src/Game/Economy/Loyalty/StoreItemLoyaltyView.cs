namespace Velvetine;

/// <summary>On a tile of the store: what the player's loyalty level adds to its goods. Without a bonus it is empty.</summary>
public sealed class StoreItemLoyaltyView(Payout goods) : Row
{
    protected override void OnEnable()
    {
        Spacing = 6;
        Game.LoyaltySystemManager.OnLoyaltyProgressChanged += UpdateBonus;
        UpdateBonus();
    }

    protected override void OnDisable() => Game.LoyaltySystemManager.OnLoyaltyProgressChanged -= UpdateBonus;

    static Tag TagOf(Reward bonus) =>
        Ui.Tag(tone: Stock.Blush, icon: Art.Of(bonus.currency)).Showing($"+{bonus.amount.Grouped()}");

    void UpdateBonus() => Children = [.. Game.LoyaltySystemManager.GetBonuses(goods.Rewards).Rewards.Select(TagOf)];
}
