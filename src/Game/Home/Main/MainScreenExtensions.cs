namespace Velvetine;

public static class MainScreenExtensions
{
    public static MainScreenVN CloseScreensExceptMain(this ScreenManager screens)
    {
        screens.ForceCloseScreens();
        return screens.FindScreen<MainScreenVN>() ?? screens.Show(new MainScreenVN());
    }
}
