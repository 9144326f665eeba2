using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class CohortTests
{
    static SolvencyCohortManager Cohorts => Game.SolvencyCohortManager;

    [Test]
    public void A_payment_moves_the_segment_at_once_and_the_cohort_for_five_days_from_the_next_start()
    {
        using var game = TestGame.Start(new PlayerSegmentationManager.Config
        {
            Segments = [new("A", 0, PaymentState.All), new("B", 3, PaymentState.NonPayer), new("C", 0, PaymentState.Payer)],
        });
        Assert.That(Place(), Is.EqualTo(("NewPlayer", "A")));
        game.Restart(after: TimeSpan.FromDays(4));
        Assert.That(Place(), Is.EqualTo(("Free", "B")));

        game.Buy(SmallPack);
        Assert.That(Place(), Is.EqualTo(("Free", "C")));
        game.Restart();
        Assert.That(Place(), Is.EqualTo(("Low", "C")));
        Assert.That(Sent.Named("solvency_rate_received"), Has.Count.EqualTo(1));
        game.Restart(after: TimeSpan.FromDays(6));
        Assert.That(Place(), Is.EqualTo(("Free", "C")));

        static (string?, string) Place() => (Cohorts.CurrentSolvencyRateId, Game.SegmentationManager.CurrentSegment.Id);
    }

    [TestCase(0, "ALL", true)]
    [TestCase(0, "all double_offer", false)]
    [TestCase(5, "double_offer", true)]
    public void An_event_is_open_if_the_cohort_lists_it_or_there_is_none(double threshold, string listed, bool isOpen)
    {
        var config = ConfigToolHelper.ReadDefault<SolvencyCohortConfig>()!;
        config.solvencyCohorts =
            [new() { solvencyRateId = "One", spendingThreshold = threshold, availableGameEventIds = [.. listed.Split()] }];
        using var game = TestGame.Start(config);
        Assert.That(Cohorts.IsGameEventAvailable(GameEventIds.InstantOffer), Is.EqualTo(isOpen));
    }
}
