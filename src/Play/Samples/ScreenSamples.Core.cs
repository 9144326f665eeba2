namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static GdprPopup Gdpr(TestGame _) => new(accepted: () => { });

    // Start-up is over, so a running loading screen would leave at once.
    static InitialScreen Loading(TestGame _) => new InitialScreen().With(screen =>
        screen.GetAll<ProgressLoaderHandler>().First().IsActive = false);
}
