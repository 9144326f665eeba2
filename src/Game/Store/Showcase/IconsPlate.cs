namespace Velvetine;

/// <summary>Lies over the deck and holds the showcase's icon, once the player can swipe and there is something to see.</summary>
public sealed class IconsPlate : Node
{
    readonly Game _game = Game.Instance;
    readonly ShowcaseIcon _icon = new ShowcaseIcon().Pin(Align.TopRight, 24, 24).Hidden();

    public IconsPlate() => Children = [_icon];

    protected override void OnEnable()
    {
        _game.OnSlowUpdate += RefreshIcons;
        RefreshIcons();
    }

    protected override void OnDisable() => _game.OnSlowUpdate -= RefreshIcons;

    void RefreshIcons()
    {
        _icon.IsActive = Game.Player.CardSwipeOnboardingCompleted && Game.ShowcaseManager.IsShowcaseAvailable();
        if (_icon.IsActive)
            _icon.Refresh();
    }
}
