namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static WheelOfFortuneInfoPopup KissTickets(TestGame game) =>
        Game.ScreenManager.Show(new WheelOfFortuneInfoPopup(CurrencyType.BlowAKissTickets));

    static LiveOpsWheelOfFortunePhotoInfoPopup PhotoPlaybill(TestGame game) =>
        During<LiveOpsWheelOfFortunePhotoInfoPopup>(game, GameEventIds.WheelOfFortunePhoto);

    static LiveOpsWheelOfFortunePhotoScreen PhotoWheel(TestGame game) =>
        During<LiveOpsWheelOfFortunePhotoScreen>(game, GameEventIds.WheelOfFortunePhoto);

    static LiveOpsWheelOfFortuneVoiceInfoPopup VoicePlaybill(TestGame game) =>
        During<LiveOpsWheelOfFortuneVoiceInfoPopup>(game, GameEventIds.WheelOfFortuneVoice);

    static LiveOpsWheelOfFortuneVoiceScreen VoiceWheel(TestGame game) =>
        During<LiveOpsWheelOfFortuneVoiceScreen>(game, GameEventIds.WheelOfFortuneVoice);

    [Shipped(FirebaseNames.SlotMachineConfig)]
    static SlotMachineScreen SlotMachine(TestGame game)
    {
        game.Restart(TimeSpan.FromDays(2));
        return new();
    }

    static LuckyChanceScreen LuckyChance(TestGame game)
    {
        var group = Game.LuckyChanceManager.GetActiveSpinGroup();
        var screen = Game.ScreenManager.Show(new LuckyChanceScreen(group, Game.BankController.GetProduct(group.sku)!.Price));
        game.Settle();
        return screen;
    }
}
