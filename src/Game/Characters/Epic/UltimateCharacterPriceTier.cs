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

    public string SelectSku(bool withDiamonds, bool hasVipDiscount, bool isSale)
    {
        if (isSale)
            return withDiamonds ? characterAndDiamondsForSaleSku : characterForSaleSku;
        if (hasVipDiscount)
            return withDiamonds ? characterAndDiamondsForVipSku : characterForVipSku;
        return withDiamonds ? characterAndDiamondsSku : characterSku;
    }

    public int SelectDiscount(bool hasVipDiscount, bool isSale) =>
        isSale ? discountForSale
        : hasVipDiscount ? discountForVip
        : 0;

    public bool Has(string sku) =>
        HasWithDiamonds(sku) || sku == characterSku || sku == characterForVipSku || sku == characterForSaleSku;

    public bool HasWithDiamonds(string sku) =>
        sku == characterAndDiamondsSku || sku == characterAndDiamondsForVipSku || sku == characterAndDiamondsForSaleSku;
}
