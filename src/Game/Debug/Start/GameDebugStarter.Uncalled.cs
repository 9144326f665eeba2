namespace Velvetine;

/// <summary>A screen that a debug scene opens directly.</summary>
public interface IScreenWithDebugStart
{
    void SetDebugStart();

    void DebugStart();
}

/// <summary>On the root of a debug scene: waits for start-up, then starts one screen.</summary>
public sealed class GameDebugStarter(Node debugStartScreen) : Component
{
    protected override void OnStart() => StartScreen().Forget();

    async Task StartScreen()
    {
        if (Node.Name == Game.MainSceneName)
        {
            Log.Error("GameDebugStarter should not be used in main scene! It should be used only in debug scenes!");
            return;
        }

        await Game.Instance.LoadIfNeed();
        if (debugStartScreen.Get<IScreenWithDebugStart>() is not { } screen)
        {
            Log.Error($"{debugStartScreen.Name} doesn't implement IScreenWithDebugStart");
            return;
        }
        screen.SetDebugStart();
        screen.DebugStart();
    }
}
