using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The six products that sell a character: alone or with gems, at the regular, VIP and sale price.</summary>
public sealed class UltimateCharacterPriceTier
{
    public string tier = "";
    public string characterSku = "", characterAndDiamondsSku = "";
    public string characterForVipSku = "", characterAndDiamondsForVipSku = "";
    public string characterForSaleSku = "", characterAndDiamondsForSaleSku = "";

    /// <summary>In percent.</summary>
    public int discountForVip, discountForSale;

    public string SelectSku(bool withDiamonds, bool hasVipDiscount, bool isSale) => withDiamonds
        ? isSale ? characterAndDiamondsForSaleSku : hasVipDiscount ? characterAndDiamondsForVipSku : characterAndDiamondsSku
        : isSale ? characterForSaleSku : hasVipDiscount ? characterForVipSku : characterSku;

    public int SelectDiscount(bool hasVipDiscount, bool isSale) => isSale ? discountForSale : hasVipDiscount ? discountForVip : 0;

    public bool Has(string sku) =>
        HasWithDiamonds(sku) || sku == characterSku || sku == characterForVipSku || sku == characterForSaleSku;

    public bool HasWithDiamonds(string sku) =>
        sku == characterAndDiamondsSku || sku == characterAndDiamondsForVipSku || sku == characterAndDiamondsForSaleSku;
}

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

    /// <summary>An ultimate character without any tier is sold as an epic one, but takes no part in a sale.</summary>
    public string SelectSku(CharacterInfo character, bool withDiamonds, bool hasVipDiscount, bool isSale = false) =>
        character.IsUltimate && (FindTier(character.EpicPriceTier) ?? FindTier(DefaultUltimateCharacterPriceTierId)) is { } tier
            ? tier.SelectSku(withDiamonds, hasVipDiscount, isSale)
            : EpicFamily.SelectSku(withDiamonds, hasVipDiscount, isSale && !character.IsUltimate);

    /// <summary>The advertised discount, which for every ultimate character is that of the default tier.</summary>
    public int SelectDiscount(CharacterInfo character, bool hasVipDiscount, bool isSale = false) => character.IsUltimate
        ? SelectDiscountForUltimateCharacter(DefaultUltimateCharacterPriceTierId, hasVipDiscount, isSale)
        : SelectDiscountForEpicCharacter(hasVipDiscount, isSale);

    public int SelectDiscountForEpicCharacter(bool hasVipDiscount, bool isSale = false) =>
        EpicFamily.SelectDiscount(hasVipDiscount, isSale);

    public int SelectDiscountForUltimateCharacter(string? priceTierId, bool hasVipDiscount, bool isSale = false) =>
        FindTier(priceTierId)?.SelectDiscount(hasVipDiscount, isSale) ?? SelectDiscountForEpicCharacter(hasVipDiscount);

    UltimateCharacterPriceTier? FindTier(string? id) => ultimateCharacterPriceTiers?.FirstOrDefault(tier => tier.tier == id);
}
