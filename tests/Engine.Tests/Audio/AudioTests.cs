namespace Velvetine.Engine.Tests;

sealed class AudioTests
{
    static readonly AudioClip Clip = AudioClip.Load(Path.Combine(AppContext.BaseDirectory, "Resources", "match.ogg"));

    [Test]
    public void Without_a_device_a_source_still_plays_pauses_seeks_and_runs_out()
    {
        using var stage = new TestStage();
        var source = new AudioSource { Clip = Clip };
        var bands = new float[64];

        source.Play();
        stage.Run(0.2);
        source.ReadSpectrum(bands);
        source.Pause();
        stage.Run(5);
        Assert.That(source.Position, Is.EqualTo(0.2).Within(0.001));
        Assert.That(bands[..16].Sum(), Is.GreaterThan(bands[48..].Sum()));

        source.SamplePosition = Clip.SampleCount - Clip.SampleRate / 10;
        source.Play();
        stage.Run(0.09);
        Assert.That(source.IsPlaying);
        stage.Run(0.02);
        Assert.That(source.IsPlaying, Is.False);
    }

    [Test]
    public void A_snapshot_that_interrupts_another_starts_from_where_that_one_got()
    {
        using var stage = new TestStage();
        var (mixer, music) = (new AudioMixer(), new AudioSource());

        mixer.TransitionTo(new() { [music] = 0 }, 1);
        stage.Run(0.5);
        mixer.TransitionTo([], 1);
        stage.Run(0.5);
        Assert.That(music.MixerVolume, Is.EqualTo(0.75).Within(0.01));
    }

    [Test]
    public void A_file_that_is_no_sound_is_refused_at_once() =>
        Assert.That(() => new AudioClip("noise", new byte[100]), Throws.InstanceOf<InvalidDataException>());
}
