using static Velvetine.BackgroundMusicType;

namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class AudioTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly AudioManager _audio = new();

    public AudioTests()
    {
        _audio.InitOnStart(isMusicOn: true, areSoundsOn: true);
        _host.Run(2);
    }

    AudioSource Main => _audio.SourceOf(Background);

    IEnumerable<BackgroundMusicType> Heard =>
        new[] { Background, Chat, Cutscene }.Where(type => _audio.SourceOf(type) is { IsPlaying: true, Mute: false });

    public void Dispose()
    {
        _audio.Dispose();
        _host.Dispose();
    }

    [Test]
    public void A_chat_fades_over_to_its_music_under_any_popup_and_back_to_another_track()
    {
        var firstTrack = Main.Clip;
        _audio.FollowScreens([new Screen(Background), new Screen(Chat), "a popup"]);
        _host.Run(0.5);
        Assert.That(Heard, Is.EqualTo([Background]));
        Assert.That(Main.Volume, Is.InRange(0.01, 0.2));
        _host.Run(2.1);
        Assert.That(Heard, Is.EqualTo([Chat]));
        Assert.That(_audio.SourceOf(Chat).Volume, Is.EqualTo(0.25f));

        _audio.FollowScreens([]);
        _host.Run(3);
        Assert.That(Main.Clip, Is.Not.SameAs(firstTrack));
    }

    [TestCase(Cutscene)]
    [TestCase(Background)]
    public void Two_quick_changes_leave_one_loop_that_goes_on_past_the_end_of_its_track(BackgroundMusicType last)
    {
        _audio.PlayBackgroundMusic(Chat);
        _host.Run(0.4);
        _audio.PlayBackgroundMusic(last);
        _host.Run(3);
        _host.Run(_audio.SourceOf(last).Clip!.Length);
        Assert.That(Heard, Is.EqualTo([last]));
        Assert.That(_audio.SourceOf(last).Volume, Is.EqualTo(0.25f));
    }

    [Test]
    public void An_advert_pauses_the_music_and_brings_back_only_what_is_switched_on()
    {
        var voice = _audio.GetAudioMessagesSourcePlayer();
        voice.ChangeClip(Main.Clip);
        _audio.SetSoundsActive(false);
        _audio.SetVideoPlaying(true);
        _host.Run(30);
        Assert.That(Heard, Is.Empty);
        Assert.That((voice.IsPlayingState, voice.IsCompleted), Is.EqualTo((false, false)));

        _audio.SetVideoPlaying(false);
        Assert.That(Heard, Is.EqualTo([Background]));
        Assert.That(Main.Position, Is.EqualTo(2).Within(0.1));
        Assert.That(_audio.Effects.Mute);
    }

    [Test]
    public void A_spin_ducks_the_main_music_for_its_duration()
    {
        _audio.SetBackgroundMusicQuieter(duration: 4, volume: 0.5f);
        _host.Run(3);
        Assert.That(Main.Volume, Is.EqualTo(0.125f));
        _host.Run(2.1);
        Assert.That(Main.Volume, Is.EqualTo(0.25f));
    }

    [Test]
    public void A_voice_message_lowers_the_music_seeks_and_completes()
    {
        var (voice, ends) = (_audio.GetAudioMessagesSourcePlayer(), 0);
        voice.OnAudioHasReachedTheEndEvent += () => ends++;
        voice.ChangeClip(Main.Clip, fromProgress: 0.5f);
        _host.Run(1);
        Assert.That(voice.Source.Position, Is.EqualTo(voice.CurrentClipTotalTime / 2 + 1).Within(0.05));
        Assert.That(new[] { _audio.SourceOf(Chat).MixerVolume, Main.MixerVolume }, Is.All.LessThan(0.5));

        voice.SetDraggingPauseState(true);
        voice.SetProgress(1);
        voice.SetDraggingPauseState(false);
        Assert.That((voice.IsCompleted, voice.CurrentState, ends), Is.EqualTo((true, AudioSourcePlayer.State.Paused, 0)));

        voice.SetProgress(0.99f);
        voice.Play();
        _host.Run(4);
        Assert.That((voice.IsCompleted, ends, _audio.SourceOf(Chat).MixerVolume), Is.EqualTo((true, 1, 1f)));

        voice.ChangeClip(Main.Clip);
        _audio.FollowScreens([new Screen(Chat), new Screen(Cutscene)]);
        Assert.That(voice.IsPlayingState, Is.False);
    }

    [Test]
    public void A_clip_change_during_a_fade_out_only_replaces_what_comes_next()
    {
        var voice = _audio.GetAudioMessagesSourcePlayer();
        var last = SoundPack.Find(SoundEffectEnum.CutSceneMusic);
        voice.ChangeClip(Main.Clip);
        voice.ChangeClip(SoundPack.Find(SoundEffectEnum.Match), fadeOutDuration: 1);
        _host.Run(0.5);
        voice.ChangeClip(last);
        Assert.That(voice.Source.Clip, Is.SameAs(Main.Clip));
        _host.Run(0.6);
        Assert.That((voice.Source.Clip, voice.Source.Volume), Is.EqualTo((last, 1f)));
    }

    sealed record Screen(BackgroundMusicType Music) : IHasMusic;
}
