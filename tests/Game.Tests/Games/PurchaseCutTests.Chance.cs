namespace Velvetine.Tests;

public partial class PurchaseCutTests
{
    static IEnumerable<Purchase> GamesOfChance =>
    [
        Claim("free spin of the wheel", _ => Game.WheelOfFortuneManager.TrySpin(SpinType.Free),
            () => !Game.WheelOfFortuneManager.IsFreeSpinAvailable(), () => GemsGained / 5f) with
        {
            Setup = () => new() { Sections = [WheelTests.Paying(5)] },
        },
        new("paid spin of the wheel", _ => Game.WheelOfFortuneManager.TrySpin(SpinType.Gems),
            _ => Game.WheelOfFortuneManager.SpinsCompletedToday, () => GemsGained / (5f - 30))
        {
            Setup = () => new() { Sections = [WheelTests.Paying(5)] },
        },
        new("batch of spins", _ => Game.LiveOpsWheelOfFortuneManager.TrySpin(GameEventIds.WheelOfFortunePhoto, single: false),
            _ => -GemsGained / 100f, () => (Held(CurrencyType.PhotoTickets) - Pocket) / 21 / 3)
        {
            Setup = () => LiveWheelTests.Running(LiveWheelTests.Group(free: 0, ads: 0, paid: 3)),
        },
        new("spin of the slot machine", _ => Game.SlotMachineManager.TrySpin(stake: 20),
            _ => 10 - Game.SlotMachineManager.GetPaidSpinsLeft(), () => GemsGained / (60f - 20))
        {
            Setup = () => new() { Sections = [SlotMachineTests.Machine()] },
            Prepare = _ => SlotMachineTests.Rig(3),
        },
        new("lucky spin", _ => BuyInStore(Game.LuckyChanceManager.GetActiveSpinGroup().sku),
            _ => StoreOrders, () => GemsGained / 1000f)
        {
            Setup = () => new() { Sections = [LuckyChanceTests.Rigged()] },
        },
    ];
}
