namespace Velvetine;

/// <summary>What the pass for a premium character costs when it is bought from their chat.</summary>
[BalanceConfig(FirebaseNames.PremiumCharactersAccessConfig)]
public sealed class PremiumCharactersAccessConfig : ConfigBase
{
    public int defaultPrice = 250;
    public List<PriceByGroupId>? prices;

    public int GetPrice(CharacterInfo character) =>
        (prices ?? []).Where(entry => entry.groupId == character.GroupId).Select(entry => entry.price)
            .FirstOrDefault(defaultPrice);
}

/// <summary>What access to one story group costs.</summary>
public readonly record struct PriceByGroupId(string groupId, int price);
