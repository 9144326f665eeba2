namespace Velvetine.Play;

public static partial class ScreenSamples
{
    [Shipped(FirebaseNames.EpicRetentionEventConfig)]
    static EpicRetentionEventPopup Streak(TestGame game)
    {
        game.Restart(after: TimeSpan.FromDays(19));
        Game.EpicRetentionEventManager.Data.streak = 2;
        Game.EpicRetentionEventManager.Data.questCompleteCount = 3;
        return new(hasRemindToggle: true);
    }

    [Shipped(FirebaseNames.LegendaryCharacterConversionOfferConfig)]
    static LegendaryCharacterConversionOfferPopup LegendaryOffer(TestGame game)
    {
        game.Restart(after: TimeSpan.FromDays(21));
        return new();
    }

    [Shipped(FirebaseNames.CharactersPacksConfig)]
    static CharactersCardsPackPurchasePopup CardPack(TestGame game)
    {
        game.Pass(TimeSpan.FromDays(5));
        return new(Game.CharactersCardsPackManager.GetAvailablePacks()[0]);
    }
}
