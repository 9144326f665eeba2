using System.Collections;

namespace Velvetine.Play;

/// <summary>Starts a throw-away game in a window and lays the gallery over it.</summary>
sealed class GalleryWindow : Component
{
    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("velvetine-");
        try
        {
            using var launch = new Launch(new() { DataFolder = folder.FullName });
            using var window = Launch.OpenWindow();
            Game.Platform.PrivacyAgreement.Accept(false);
            Game.Platform.Notifications.Status = AuthorizationStatus.Authorized;
            window.Run(() => Game.CreateScene().With(new GalleryWindow()));
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    protected override void OnEnable()
    {
        Game.GameStateHandler.OnCurrentStateChanged += RegularPlayer.MoveIn;
        StartRoutine(ShowGallery());
    }

    static IEnumerator ShowGallery()
    {
        yield return Until(Game.ScreenManager.HasScreen<MainScreenVN>);
        Game.ScreenManager.CreateScreenAndDestroyOthers<GalleryScreen>();
    }
}
