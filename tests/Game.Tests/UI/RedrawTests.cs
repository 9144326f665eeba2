using SkiaSharp;

namespace Velvetine.Tests;

public sealed class RedrawTests
{
    [Test]
    public void Whatever_the_player_does_no_stale_pixels_stay_on_the_screen()
    {
        var (stale, compared) = (new List<string>(), 0);
        var step = 0;
        Wanderer.Walk(steps: 100, seed: 2, afterStep: done =>
        {
            step = done;
            if (Stage.Host is HeadlessHost { DrawsFrames: false } host)
            {
                host.DrawsFrames = true;
                host.FrameDrawn += _ => CompareOnceAStep(host);
            }
        });

        Assert.That(compared, Is.GreaterThan(90));
        Assert.That(stale, Is.Empty);

        void CompareOnceAStep(HeadlessHost host)
        {
            // A worker could finish a picture between the two drawings.
            if (compared == step || Work.Pending > 0)
                return;
            compared = step;
            using var whole = host.TakePicture();
            using SKPixmap drawn = host.Surface.PeekPixels(), expected = whole.PeekPixels();
            if (Differences(drawn.GetPixelSpan(), expected.GetPixelSpan()) > 100)
                stale.Add($"after step {step}, on {Game.ScreenManager.GetTopScreen()?.Name}");
        }
    }

    // Smoothed edges come out a little differently under another clip.
    static int Differences(ReadOnlySpan<byte> drawn, ReadOnlySpan<byte> expected)
    {
        var count = 0;
        for (var at = 0; (at += drawn[at..].CommonPrefixLength(expected[at..])) < drawn.Length; at++)
            count += Math.Abs(drawn[at] - expected[at]) > 40 ? 1 : 0;
        return count;
    }
}
