namespace Velvetine;

[BalanceConfig(FirebaseNames.StartGameVideoConfig)]
public sealed class StartGameVideoConfig : ConfigBase
{
    public bool isNeedPlayWhenOnboardingCompleted;

    /// <summary>How many finished plays are enough; below 0 there is no limit.</summary>
    public int targetPlayCount;

    public bool IsInfinite() => targetPlayCount < 0;
}

/// <summary>Plays the start video over the game once the managers stand, if it is due. Only a finished play counts.</summary>
public sealed partial class StartGameVideoController : Node
{
    const string LogChannel = nameof(StartGameVideoController);
    const string PlayedCountKey = "pp_start_game_video_played_count";

    public static int StartGameVideoPlayedCount
    {
        get => AppPlayerPrefs.GetInt(PlayedCountKey);
        private set => AppPlayerPrefs.SetInt(PlayedCountKey, value);
    }

    public string ClipPath { get; set; } = Resources.PathOf("Video/start.webp");

    public static bool IsNeedPlayVideo()
    {
        var config = Game.GameBalance.StartGameVideoConfig;
        return (config.IsInfinite() || StartGameVideoPlayedCount < config.targetPlayCount)
            && (config.isNeedPlayWhenOnboardingCompleted || !Game.Player.OnboardingCompleted);
    }

    protected override void OnCreate() => Game.GameStateHandler.OnCurrentStateChanged += PlayVideoIfNeeded;

    void PlayVideoIfNeeded(GameState state)
    {
        if (state == GameState.OnFirebaseLoaded && IsNeedPlayVideo())
            Play(Add(new VideoRunner())).Forget();
    }

    async Task Play(VideoRunner runner)
    {
        Report(EventNames.StartGameVideoPlayStarted);
        try
        {
            await runner.PlayToEnd(ClipPath);
            StartGameVideoPlayedCount++;
            Report(EventNames.StartGameVideoPlayFinished);
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            Tessel.LogError($"Can't load video from resources at path: {ClipPath} ({e.Message}), skipping it", LogChannel);
        }
        runner.FadeAway();
    }

    static void Report(string name) =>
        Game.AnalyticsController.SendEvent(name, (ParameterNames.VideoPlayedCount, StartGameVideoPlayedCount));
}
