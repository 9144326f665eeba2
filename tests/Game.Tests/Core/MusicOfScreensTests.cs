namespace Velvetine.Tests;

public sealed class MusicOfScreensTests
{
    [Test]
    public void The_music_follows_the_player_from_home_to_a_chat_to_a_date_and_back()
    {
        using var chat = TestChat.Open("dated");
        var game = chat.Device;
        Game.ScreenManager.CreateScreen<RateUsPopup>();
        Assert.That(Heard(game), Is.EqualTo([BackgroundMusicType.Chat]));
        game.CloseTopScreen();

        chat.Answer("On my way");
        game.Click("cutscene_start_date");
        var date = new TestDate(game).Arrive();
        Assert.That(Heard(game), Is.EqualTo([BackgroundMusicType.Cutscene]));

        date.Abort();
        Assert.That(Heard(game), Is.EqualTo([BackgroundMusicType.Chat]));
        chat.Close();
        Assert.That(Heard(game), Is.EqualTo([BackgroundMusicType.Background]));
    }

    [Test]
    public void Music_and_sounds_have_a_switch_each()
    {
        using var game = TestGame.Start();
        game.Click("nav_profile");
        game.Expect<Switch>();
        game.Click(game.All<Switch>()[0]);
        game.Restart();
        Assert.That((Heard(game).Count, Game.AudioManager.Effects.Mute), Is.EqualTo((0, false)));

        game.Click("nav_profile");
        game.Expect<Switch>();
        game.All<Switch>().ForEach(game.Click);
        Assert.That((Heard(game).Count, Game.AudioManager.Effects.Mute), Is.EqualTo((1, true)));
    }

    static List<BackgroundMusicType> Heard(TestGame game)
    {
        game.Wait(3);
        var types = Enum.GetValues<BackgroundMusicType>()[1..];
        return [.. types.Where(type => Game.AudioManager.SourceOf(type) is { IsPlaying: true, Mute: false })];
    }
}
