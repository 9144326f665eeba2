namespace Velvetine.Play;

public static partial class ScreenSamples
{
    [Shipped(FirebaseNames.DatingPassConfig)]
    static DatingPassScreen DatingPass(TestGame _)
    {
        Game.Storage.GetOrNew<DatingPassData>().crushPassData!.passProgress = 4;
        return new();
    }

    [Shipped(FirebaseNames.DatingPassConfig)]
    static DatingPassPurchasePopup DatingPassPurchase(TestGame _) => new(DatingPassManager.PassType.LovePass);

    [Shipped(FirebaseNames.DatingPassConfig)]
    static DatingPassInfoPopup DatingPassInfo(TestGame _) => new();
}
