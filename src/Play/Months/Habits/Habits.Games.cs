namespace Velvetine.Play;

// Games of chance and of skill.
public static partial class Habits
{
    public static void SpinTheWheel(Visit visit)
    {
        if (!Game.WheelOfFortuneManager.IsFreeSpinAvailable())
            return;

        visit.Open("nav_store", "store_tab_deals", "WheelOfFortune");
        Spin(visit, AdPlacements.WheelOfFortuneSpin);
    }

    public static void SpinTheEventWheels(Visit visit)
    {
        if (OpenPlate(visit, "LiveOpsWheelOfFortunePhoto"))
            Spin(visit, AdPlacements.WheelOfFortunePhoto);
        if (OpenPlate(visit, "LiveOpsWheelOfFortuneVoice"))
            Spin(visit, AdPlacements.WheelOfFortuneVoice);
    }

    /// <summary>Once a day, at the stake that the machine suggests.</summary>
    public static void PullTheLever(Visit visit)
    {
        if (visit.IsFirstOfTheDay && CanSpare(50) && OpenPlate(visit, "SlotMachineShowcasePlate"))
            visit.Open(nameof(HoldableButton));
    }

    static void Spin(Visit visit, string placement)
    {
        while (visit.Tap("wheel_free_spin"))
            Collect();
        if (Visit.Sees("wheel_video_spin") && visit.AwaitVideo(placement) && visit.Tap("wheel_video_spin"))
            Collect();
        if (visit.Player.Pays && visit.Tap("paidButton"))
            Collect();

        void Collect() => visit.CarryOnUntil(
            () => visit.Top is WheelScreen { State: WheelScreen.WheelOfFortuneState.ReadyToSpin }, "the next spin");
    }
}
