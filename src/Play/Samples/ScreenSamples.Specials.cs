namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static PremiumMatchScreen PremiumMatch(TestGame _) => new(Special("amara"), PremiumCharacterMatchSource.DECK);

    static PremiumCharacterAccessScreen PremiumAccess(TestGame _) =>
        new(Special("marcus"), PremiumCharacterMatchSource.CHAT_SCREEN);

    static EpicCharacterOfferScreen EpicOffer(TestGame _) => new(Special("chloe"));

    static UltimateCharacterOfferScreen UltimateOffer(TestGame _) => new(Special("viktor"));

    static MultipleMatchScreen MultipleMatch(TestGame _) => new([Special("vera"), Special("finn")]);

    static SwipeBackScreen SwipeBack(TestGame _) => new(Game.SwipesManager.SwipeBackInfo = Special("zoe"));

    static CharacterInfo Special(string id) => Game.GameBalance.Characters.GetCharInfoById(id)!;
}
