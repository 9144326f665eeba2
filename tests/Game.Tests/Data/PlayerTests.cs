namespace Velvetine.Tests;

public class PlayerTests
{
    [Test]
    public void A_purchase_tells_everybody_in_order_and_survives_a_kill()
    {
        using var game = TestGame.Start();
        var player = Game.Player;
        player.Gems = 25;
        List<string> heard = [];
        player.OnGemsChanged += () => heard.Add($"changed to {player.Gems}");
        player.OnGemsSpent += (amount, reason) => heard.Add($"spent {amount} on {reason}");
        player.OnPurchaseWithGems += (_, _, _) => heard.Add($"after {Sent.Named("diamonds_spent").Single()["id"]} was reported");

        Assert.That(player.TryPurchaseWithGems(10, GemsSpentReason.BlowKiss, new("chat") { Id = "kiss" }));
        Assert.That(heard, Is.EqualTo(["changed to 15", "spent 10 on BlowKiss", "after kiss was reported"]));

        game.Kill();
        Assert.That((Game.Player.Gems, Game.Player.GemsSpent, Game.Player.IsFirstSession), Is.EqualTo((15, 10, false)));
    }

    [TestCase(11)]
    [TestCase(-1)]
    public void A_price_that_is_too_high_or_negative_changes_nothing(int price)
    {
        using var game = TestGame.Start();
        game.ExpectError("A price of -1 gems");
        Game.Player.Gems = 10;

        Assert.That(Game.Player.TryPurchaseWithGems(price, GemsSpentReason.ChatOption, new()), Is.False);
        Assert.That((Game.Player.Gems, Game.Player.GemsSpent), Is.EqualTo((10, 0)));
        Assert.That(Sent.Named("diamonds_spent"), Is.Empty);
        Assert.That(game.TopScreen is MinistorePopup, Is.EqualTo(price > 0));
    }

    [Test]
    public void Gems_stop_at_the_largest_amount_and_are_reported_only_with_a_source()
    {
        using var game = TestGame.Start();
        Game.Player.AddGems(int.MaxValue, "");
        Game.Player.AddGems(5, "gift");

        Assert.That(Game.Player.Gems, Is.EqualTo(int.MaxValue));
        Assert.That(Sent.Named("diamonds_get").Select(sent => (sent["source"], sent["amount"])), Is.EqualTo([("gift", "5")]));
    }

    [Test]
    public void Every_payment_counts_and_the_highest_is_remembered()
    {
        using var game = TestGame.Start();
        Game.Player.CommitTopupPurchase(9.99f);
        Game.Player.CommitTopupPurchase(4.99f);

        Assert.That((Game.Player.HasPaidTimes, Game.Player.MaxPayment), Is.EqualTo((2, 9.99f)));
        Assert.That(Game.Platform.Analytics.Properties["max_payment"], Is.EqualTo("9.99"));
    }

    [Test]
    public void Closing_the_window_saves_and_rubbish_in_the_file_brings_the_backup()
    {
        using var game = TestGame.Start();
        var installed = Game.Player.InstallDate;
        Game.Player.Name = "Robin";
        game.Restart(TimeSpan.FromDays(1));
        Assert.That((Game.Player.Name, Game.Player.InstallDate), Is.EqualTo(("Robin", installed)));

        game.ExpectError("Exception while loading from");
        game.Restart(meanwhile: () => File.WriteAllText(Path.Combine(game.DataFolder, "data"), "rubbish"));
        Assert.That(Game.Player.Name, Is.EqualTo("Robin"));
    }
}
