using System.Collections;

namespace Velvetine.Play;

/// <summary>Starts a throw-away game in a window and lays the gallery over it.</summary>
sealed class GalleryWindow : Component, IScreenWithDebugStart
{
    public static void Run() => DeveloperWindow.Run(new(), keepsData: false, CreateScene);

    public void SetDebugStart() => Game.StartScreensQueueManager.DropPopups();

    public void DebugStart() => StartRoutine(ShowGallery());

    protected override void OnEnable() => Game.GameStateHandler.OnCurrentStateChanged += RegularPlayer.MoveIn;

    static Node CreateScene()
    {
        Game.Platform.PrivacyAgreement.Accept(false);
        Game.Platform.Notifications.Status = AuthorizationStatus.Authorized;
        var scene = DatingGame.CreateScene().Named("GalleryScene").With(new GalleryWindow());
        return scene.With(new GameDebugStarter(scene));
    }

    static IEnumerator ShowGallery()
    {
        yield return Until(Game.ScreenManager.HasScreen<MainScreenVN>);
        Game.ScreenManager.CreateScreenAndDestroyOthers<GalleryScreen>();
    }
}
