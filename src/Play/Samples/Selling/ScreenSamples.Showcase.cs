namespace Velvetine.Play;

public static partial class ScreenSamples
{
    [Shipped(FirebaseNames.DatingPassConfig, FirebaseNames.ProlongedOfferConfig, FirebaseNames.AdCarouselConfig)]
    static ShowcaseScreen Showcase(TestGame game)
    {
        game.Pass(TimeSpan.FromDays(4));
        game.StartEvent(GameEventIds.FreeBlowKissLiveOps, forHours: 0.7);
        game.StartEvent(GameEventIds.CashbackLiveOps);
        game.StartEvent(GameEventIds.SuperSaleLiveOps, forHours: 50);
        return new();
    }
}
