namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static BoosterInfoPopup BoosterInfo(TestGame _) => new(hours: 4, withTutorial: true);

    static CurrencyCountersPanel CountersPanel(TestGame _) => new(CurrencyType.Gems);

    static AnimatedRewardPopup AnimatedReward(TestGame _) => new(Payout.Gems(250), "You won");

    static RetentionBonusPopup RetentionBonus(TestGame _) =>
        new(Game.GameBalance.RetentionBonusSettings.RetentionBonusLevels[0].ToPayout());

    static GoldenTicketInfoPopup GoldenTicketInfo(TestGame _) => new(Cast.Character("mei"));
}
