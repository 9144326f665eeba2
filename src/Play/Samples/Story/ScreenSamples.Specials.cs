namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static PremiumMatchScreen PremiumMatch(TestGame _) => new(Cast.Character("amara"), PremiumCharacterMatchSource.DECK);

    static PremiumCharacterAccessScreen PremiumAccess(TestGame _) =>
        new(Cast.Character("marcus"), PremiumCharacterMatchSource.CHAT_SCREEN);

    static EpicCharacterOfferScreen EpicOffer(TestGame _) => new(Cast.Character("chloe"));

    static UltimateCharacterOfferScreen UltimateOffer(TestGame _) => new(Cast.Character("viktor"));

    static MultipleMatchScreen MultipleMatch(TestGame _)
    {
        Game.EpicCharactersManager.SetCharacterPurchased("vera", isSkuWithDiamonds: false);
        return new([Cast.Character("vera"), Cast.Character("finn")]);
    }

    static SwipeBackScreen SwipeBack(TestGame _)
    {
        Game.SwipesManager.DislikeCharacter(Cast.Character("zoe"));
        return new(Cast.Character("zoe"));
    }
}
