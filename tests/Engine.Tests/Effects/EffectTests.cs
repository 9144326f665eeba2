namespace Velvetine.Engine.Tests;

sealed class EffectTests
{
    static readonly Color Red = new(1, 0, 0), Blue = new(0, 0, 1);

    [Test]
    public void A_gradient_has_separate_keys_for_colour_and_alpha_and_tints_only_what_its_children_drew()
    {
        using var stage = new TestStage();
        var gradient = new Gradient(Red, Blue) { Alphas = [(0.5f, 1), (1, 0)] };
        var tint = stage.Show(new GradientTint(gradient).Holding(new Shape(Color.White).DockLeft().Sized(700)));

        Assert.That(gradient.At(0.75f), Is.EqualTo(new Color(0.25f, 0, 0.75f, 0.5f)));
        Assert.That(stage.PixelAt(tint.Center) is { Red: > 120 and < 135, Green: 0, Blue: > 120 and < 135 });
        Assert.That(stage.PixelAt(tint.PointAt(new(0.9f, 0.9f))), Is.EqualTo(SKColors.Black));
    }

    [Test]
    public void A_wipe_opens_from_the_middle_and_finishes_once_when_it_is_switched_off()
    {
        using var stage = new TestStage();
        var (wipe, calls) = (stage.Show(new UITransitionCircle().Holding(new Shape(Red))), 0);

        wipe.FadeOut(1, () => calls++);
        stage.Run(0.5);
        Assert.That((stage.PixelAt(wipe.Center), stage.PixelAt(new(20, 20))), Is.EqualTo((SKColors.Black, SKColors.Red)));
        wipe.IsActive = false;
        Assert.That((wipe.Radius, calls), Is.EqualTo((1f, 1)));
        stage.Run(1);
        Assert.That(calls, Is.EqualTo(1));
    }

    [Test]
    public void A_blurred_copy_is_small_and_keeps_its_edges_opaque()
    {
        using var surface = SKSurface.Create(new SKImageInfo(1000, 500));
        surface.Canvas.Clear(SKColors.Red);
        var copy = new Sprite(surface.Snapshot()).Blurred(16, 16);

        using var pixels = SKBitmap.FromImage(copy.Picture);
        Assert.That((copy.Size, pixels.GetPixel(0, 0)), Is.EqualTo((new Vector2(62, 31), SKColors.Red)));
    }

    [Test]
    public void A_burst_and_a_resting_shine_let_the_loop_sleep()
    {
        using var stage = new TestStage();
        stage.Show(new Shine().Holding(new Shape(Red)).Repeating());
        var particles = stage.Show(new Particles(new() { Burst = 20 }) { PlaysOnEnable = true });

        Assert.That(particles.Count, Is.EqualTo(20));
        stage.Run(1.5);
        Assert.That((particles.Count, stage.Host.IsBusy), Is.EqualTo((0, false)));
    }

    [Test]
    public void A_clip_shows_its_frames_in_time_waits_while_paused_and_tells_its_end()
    {
        using var stage = new TestStage();
        var (video, ends) = (stage.Show(new VideoPlayer()), 0);
        video.Ended += () => ends++;
        video.Prepare(Clip(SKColors.Red, SKColors.Lime, SKColors.Blue)).Forget();
        stage.Run(0.1);

        video.Play();
        stage.Run(0.7);
        video.Pause();
        stage.Run(5);
        Assert.That((stage.PixelAt(video.Center).Green > 200, ends), Is.EqualTo((true, 0)));
        video.Play();
        stage.Run(1);
        Assert.That((stage.PixelAt(video.Center).Blue > 200, ends, video.IsPlaying), Is.EqualTo((true, 1, false)));
    }

    static byte[] Clip(params SKColor[] colors)
    {
        var bitmaps = colors.Select(_ => new SKBitmap(16, 16)).ToList();
        for (var i = 0; i < colors.Length; i++)
            bitmaps[i].Erase(colors[i]);
        SKWebpEncoderFrame[] frames = [.. bitmaps.Select(bitmap => new SKWebpEncoderFrame(bitmap, TimeSpan.FromSeconds(0.5)))];
        return SKWebpEncoder.EncodeAnimated(frames, SKWebpEncoderOptions.Default)!.ToArray();
    }
}
