namespace Velvetine.Tests;

public sealed class StartVideoTests
{
    static TestSetup PlayOnce => new()
    {
        Sections = [new StartGameVideoConfig { targetPlayCount = 1, isNeedPlayWhenOnboardingCompleted = true }],
        WaitsForStart = false,
    };

    static bool IsMusicHeard => Game.AudioManager.SourceOf(BackgroundMusicType.Background) is { IsPlaying: true, Mute: false };

    [Test]
    public void The_video_silences_the_music_waits_without_focus_and_returns_until_it_was_seen_to_its_end()
    {
        using var game = TestGame.Start(PlayOnce);
        game.Expect<VideoPlayer>();
        game.Host.SetFocus(false);
        game.Wait(30);
        Assert.That((game.Sees(nameof(VideoRunner)), IsMusicHeard), Is.EqualTo((true, false)));

        game.Restart(waitsForStart: false);
        game.Expect<VideoPlayer>();
        game.ExpectGone(nameof(VideoRunner));
        Assert.That((StartGameVideoController.StartGameVideoPlayedCount, IsMusicHeard), Is.EqualTo((1, true)));

        game.Restart();
        Assert.That(Game.Platform.Analytics.Events.Select(sent => sent.Name),
            Has.None.EqualTo(EventNames.StartGameVideoPlayStarted));
    }

    [Test]
    public void A_clip_that_breaks_off_gives_the_game_back_uncounted()
    {
        using var game = TestGame.Start(PlayOnce);
        game.ExpectError("of the clip is damaged");
        var clip = File.ReadAllBytes(Game.VideoController.ClipPath);
        var lastFrame = clip.AsSpan().LastIndexOf("ANMF"u8);
        clip.AsSpan(lastFrame + 64).Fill(0xFF);
        File.WriteAllBytes(Game.VideoController.ClipPath = Game.Platform.PathOf("damaged.webp"), clip);

        game.Expect<VideoPlayer>();
        game.ExpectGone(nameof(VideoRunner));
        game.WaitUntil(() => !UIKeyboardLocker.IsKeyboardLocked);
        Assert.That(game.Errors, Has.One.Contains("of the clip is damaged"));
        Assert.That(StartGameVideoController.StartGameVideoPlayedCount, Is.Zero);
    }

    [TestCase("icon.png")]
    [TestCase("missing.webp")]
    public void A_clip_that_cannot_be_played_gives_the_game_back_uncounted(string file)
    {
        using var game = TestGame.Start(PlayOnce);
        game.ExpectError("Can't load video");
        Game.VideoController.ClipPath = Resources.PathOf(file);
        game.WaitForStart();
        game.Wait(1);
        Assert.That(Game.VideoController.Children, Is.Empty);
        Assert.That((StartGameVideoController.StartGameVideoPlayedCount, IsMusicHeard), Is.EqualTo((0, true)));
    }
}
