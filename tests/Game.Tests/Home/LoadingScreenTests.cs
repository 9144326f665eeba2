namespace Velvetine.Tests;

public class LoadingScreenTests
{
    [Test]
    public void While_start_up_waits_the_tips_change_and_the_bar_stands_still()
    {
        using var game = TestGame.Start(new TestSetup { IsNewPlayer = true });
        game.Expect("popup_gdpr_ok");
        game.Wait(4);
        var (tip, bar) = (game.Expect<TipsController>(), game.Expect<ProgressLoaderHandler>());
        var (tips, progress) = (new HashSet<string>(), bar.CurrentProgress);
        for (var turn = 0; turn < 5; turn++)
        {
            tips.Add(tip.Value);
            game.Wait(3);
        }
        Assert.That(tips, Has.Count.GreaterThan(1));
        Assert.That(bar.CurrentProgress, Is.EqualTo(progress).And.LessThan(0.2));
    }

    [TestCase("velvet", "own.png")]
    [TestCase("pathless", "plain.png")]
    [TestCase(null, "plain.png")]
    public void A_content_style_brings_its_own_backdrop_if_it_has_one(string? contentStyle, string picked)
    {
        static List<InitialScreenStyle> Only(string? path) => [new(path, "FFFFFF", Align.Center)];
        var styles = new InitialScreenStyles(Only("plain.png"),
            [new("velvet", []), new("pathless", Only(null)), new("velvet", Only("own.png"))]);
        Assert.That(styles.Pick(contentStyle)?.backgrounPath, Is.EqualTo(picked));
    }
}
