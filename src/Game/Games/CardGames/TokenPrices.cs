namespace Velvetine;

public static class TokenPrices
{
    /// <summary>Gives the button a stub, unless it costs nothing.</summary>
    public static PlateButton ForTokens(this PlateButton button, int price, MetaGame kind) =>
        price > 0 ? button.Costing(price, kind.Currency) : button;

    /// <summary>The same for one of two buttons side by side, where the words need the room.</summary>
    public static PlateButton ForTokensBeside(this PlateButton button, int price, MetaGame kind)
    {
        button.Resize(height: 144, fontSize: 46, Look.Corner, padding: 12);
        return price > 0 ? button.WithStub(Art.Of(kind.Currency), price.Grouped(), width: 156) : button;
    }
}
