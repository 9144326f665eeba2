using Newtonsoft.Json;

namespace Velvetine;

/// <summary>Epic characters share one family of products; ultimate ones have a family for each tier.</summary>
[BalanceConfig(FirebaseNames.EpicCharactersConfig)]
public sealed class EpicCharactersConfig : ConfigBase
{
    public const string DefaultUltimateCharacterPriceTierId = "price_1";

    const string Epic = "com.orvelle.mirevale.exclusive_character", Ultimate = "com.orvelle.mirevale.ultimate_character";

    public UltimateCharacterPriceTier[]? ultimateCharacterPriceTiers =
    [
        new()
        {
            tier = DefaultUltimateCharacterPriceTierId,
            characterSku = Ultimate,
            characterAndDiamondsSku = Ultimate + "_and_diamonds",
            characterForVipSku = Ultimate + "_for_vip",
            characterAndDiamondsForVipSku = Ultimate + "_and_diamonds_for_vip",
            characterForSaleSku = Ultimate + "_for_sale",
            characterAndDiamondsForSaleSku = Ultimate + "_and_diamonds_for_sale",
            discountForVip = 20,
            discountForSale = 30,
        },
    ];

    public string characterSku = Epic;
    public string characterAndDiamondsSku = Epic + "_and_diamonds";
    public string characterForVipSku = Epic + "_for_vip";
    public string characterAndDiamondsForVipSku = Epic + "_and_diamonds_for_vip";
    public string characterForSaleSku = Epic + "_for_sale";
    public string characterAndDiamondsForSaleSku = Epic + "_and_diamonds_for_sale";

    /// <summary>An offer opens with the gems included.</summary>
    public bool isDefaultDiscountSkuWithDiamonds = true;

    public int discountForVip = 20;
    public int discountForSale = 30;

    [JsonIgnore]
    UltimateCharacterPriceTier EpicFamily => new()
    {
        characterSku = characterSku,
        characterAndDiamondsSku = characterAndDiamondsSku,
        characterForVipSku = characterForVipSku,
        characterAndDiamondsForVipSku = characterAndDiamondsForVipSku,
        characterForSaleSku = characterForSaleSku,
        characterAndDiamondsForSaleSku = characterAndDiamondsForSaleSku,
        discountForVip = discountForVip,
        discountForSale = discountForSale,
    };

    public bool IsEpicSku(string sku) => EpicFamily.Has(sku);

    public bool IsUltimateSku(string sku) => ultimateCharacterPriceTiers?.Any(tier => tier.Has(sku)) ?? false;

    public bool IsSkuWithDiamonds(string sku) =>
        (ultimateCharacterPriceTiers ?? []).Append(EpicFamily).Any(family => family.HasWithDiamonds(sku));

    public string SelectSku(CharacterInfo character, bool withDiamonds, bool hasVipDiscount, bool isSale = false) =>
        character.IsUltimate
            ? SelectSkuForUltimateCharacter(character.EpicPriceTier, withDiamonds, hasVipDiscount, isSale)
            : EpicFamily.SelectSku(withDiamonds, hasVipDiscount, isSale);

    /// <summary>The advertised discount, which for every ultimate character is that of the default tier.</summary>
    public int SelectDiscount(CharacterInfo character, bool hasVipDiscount, bool isSale = false) => character.IsUltimate
        ? SelectDiscountForUltimateCharacter(DefaultUltimateCharacterPriceTierId, hasVipDiscount, isSale)
        : SelectDiscountForEpicCharacter(hasVipDiscount, isSale);

    public int SelectDiscountForEpicCharacter(bool hasVipDiscount, bool isSale = false) =>
        EpicFamily.SelectDiscount(hasVipDiscount, isSale);

    public int SelectDiscountForUltimateCharacter(string? priceTierId, bool hasVipDiscount, bool isSale = false) =>
        FindPriceTier(priceTierId)?.SelectDiscount(hasVipDiscount, isSale) ?? SelectDiscountForEpicCharacter(hasVipDiscount);

    /// <summary>Without any tier it is sold as an epic one, but takes no part in a sale.</summary>
    string SelectSkuForUltimateCharacter(string? priceTierId, bool withDiamonds, bool hasVipDiscount, bool isSale) =>
        (FindPriceTier(priceTierId) ?? FindPriceTier(DefaultUltimateCharacterPriceTierId)) is { } tier
            ? tier.SelectSku(withDiamonds, hasVipDiscount, isSale)
            : EpicFamily.SelectSku(withDiamonds, hasVipDiscount, isSale: false);

    UltimateCharacterPriceTier? FindPriceTier(string? id) =>
        ultimateCharacterPriceTiers?.FirstOrDefault(tier => tier.tier == id);
}
