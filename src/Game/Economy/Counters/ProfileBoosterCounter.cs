namespace Velvetine;

/// <summary>The booster's plate in the player's profile, which explains the booster.</summary>
public sealed class ProfileBoosterCounter() : CurrencyCounter(CurrencyType.Booster)
{
    protected override bool LeftActionIsAvailable => true;

    protected override bool ShowsPlus => false;

    protected override void LeftSideClickAction() =>
        Game.ScreenManager.Show(new BoosterInfoPopup(Game.BoosterManager.LastBoostHours, withTutorial: true));
}
