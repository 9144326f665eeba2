namespace Velvetine.Play;

public static partial class ScreenSamples
{
    static GdprPopup Gdpr(TestGame _) => new(accepted: () => { });
}
