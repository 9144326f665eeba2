namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static StoreScreen StoreShelf(TestGame _) => new(StoreTabId.Gems, new());

    static MinistorePopup Ministore(TestGame _) => new(new(CurrencyType.Gems, 69), "NotEnoughGems", new());
}
