namespace Velvetine;

/// <summary>Opens the popup about the studio's other game. It hides itself while that isn't promoted.</summary>
public sealed class OurAppsButton : Node
{
    public OurAppsButton() => Children = [Ui.QuietButton("cross_promo_title", OpenPopup).Medium()];

    protected override void OnCreate() => IsActive = Game.CrossPromoManager.IsCrossPromoEnabled(CrossPromoAppType.Pimbrook);

    static void OpenPopup() => Game.ScreenManager.CreateScreen<CrossPromoPimbrookPopup>();
}
