namespace Velvetine.Tests;

public sealed class LoadableIconTests
{
    [Test]
    public void A_late_picture_never_lands_on_a_reused_widget_and_nothing_stays_held()
    {
        using var game = TestGame.Start();
        var (slow, quick) = (Character("viktor"), Character("vera"));
        var (icon, preview) = (new LoadableIcon(), new LoadablePreview());
        var row = Stage.Root.Add(Ui.Stack([icon, preview]));

        game.Server.Delays("viktor/styles", TimeSpan.FromSeconds(5), times: 2);
        icon.SetupIcon(slow);
        preview.SetupIcon(slow);
        game.Wait(1);
        Assert.That(icon.State, Is.EqualTo(LoadingState.Loading));

        icon.SetupIcon(quick);
        preview.SetupIcon(quick);
        game.Wait(1);
        var shown = (icon.Picture.Sprite, preview.Picture.Sprite);
        Assert.That(shown is (not null, not null));
        game.Wait(5);
        Assert.That((icon.Picture.Sprite, preview.Picture.Sprite), Is.EqualTo(shown));

        row.Destroy();
        game.Wait(21);
        Assert.That(Game.BundlesManager.CountHolders().Keys, Has.None.Contains("/viktor/").And.None.Contains("/vera/"));
    }
}
