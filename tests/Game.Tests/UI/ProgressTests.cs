namespace Velvetine.Tests;

public class ProgressTests
{
    [Test]
    public void A_listener_may_read_the_progress_and_hears_only_of_what_is_set()
    {
        var progress = new ProgressController(maxValue: 200);
        var heard = new List<float>();
        progress.OnCurrentValueChanged += _ => heard.Add(progress.NormalizedCurrentValue);
        Array.ForEach([50f, 250, -5], progress.SetValue);
        Assert.That(heard, Is.EqualTo([0.25f, 1, 0]));
    }

    [TestCase(MinFillValueProgressBar.Mode.StartFromZeroWithMinSize, new[] { 0, 40, 200 })]
    [TestCase(MinFillValueProgressBar.Mode.StartFromMinSize, new[] { 40, 51, 220 })]
    public void A_fill_is_never_narrower_than_its_round_end(MinFillValueProgressBar.Mode mode, int[] widths)
    {
        using var game = TestGame.Start();
        var bar = Stage.Root.Add(new MinFillValueProgressBar(height: 40) { FillMode = mode }.Sized(400).Pin(Align.Center));
        foreach (var (value, width) in new[] { 0, 3, 50 }.Zip(widths))
        {
            bar.SetValues(value, 100);
            game.Settle();
            Assert.That(bar.Bar.IsActive ? bar.Bar.Width : 0, Is.EqualTo(width).Within(0.5));
        }
    }

    [Test]
    public void A_ladder_stops_at_its_last_round()
    {
        using var game = TestGame.Start();
        var ladder = Stage.Root.Add(new ProgressBarSectional().Init([3, 2], progress: 2).DockTop(400));
        Assert.That((game.Sees("2/5"), ladder.IsFirstRound, ladder.IsLastRound), Is.EqualTo((true, false, false)));
        for (var round = 0; round < 4; round++)
            ladder.SelectNextSection();
        Assert.That((game.Sees("5/5"), ladder.IsLastRound), Is.EqualTo((true, true)));
    }
}
