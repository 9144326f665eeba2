namespace Velvetine;

/// <summary>What the pass for a premium character costs when it is bought from their chat.</summary>
[BalanceConfig(FirebaseNames.PremiumCharactersAccessConfig)]
public sealed class PremiumCharactersAccessConfig : ConfigBase
{
    public int defaultPrice = 250;
    public List<PriceByGroupId>? prices;

    public int GetPrice(CharacterInfo character) =>
        prices?.Find(entry => entry.groupId == character.GroupId)?.price ?? defaultPrice;

    public sealed record PriceByGroupId(string groupId, int price);
}
