namespace Velvetine;

/// <summary>Leads to the swipe-back, while there is a card to bring back.</summary>
public sealed class SwipeBackButton : PlateButton
{
    public SwipeBackButton(float side = 144) : base("", OpenSwipeBackScreen) =>
        WithIcon(Icons.ArrowUUpLeft).AsIcon(side, Look.Corner).Toned(under => under.Quiet).Named("swipe_back").Hidden();

    public void UpdateSwipeBackButton(bool isNeedToShow = true) =>
        IsActive = isNeedToShow && Game.GameBalance.SwipesConfig.isEnabled && Game.SwipesManager.SwipeBackInfo != null;

    static void OpenSwipeBackScreen()
    {
        if (Game.SwipesManager.SwipeBackInfo is { } card)
            Game.ScreenManager.Show(new SwipeBackScreen(card));
    }
}
