namespace Velvetine.Tests;

public class UserAcquisitionTests
{
    [TestCase(5, true, new[] { 4, 12, 12, 12, 15 }, new[] { 5, 10, 15 })]
    [TestCase(5, true, new[] { 10, 9, 23 }, new[] { 10, 20 })]
    [TestCase(5, false, new[] { 3, 8, 10 }, new[] { 5 })]
    [TestCase(0, true, new[] { 0, 7 }, new int[0])]
    public void Each_milestone_is_sent_once_and_jumps_are_caught_up(int step, bool repeats, int[] values, int[] sent)
    {
        using var game = TestGame.Start();
        var milestones = new Milestones(new(), Game.AnalyticsController);
        foreach (var value in values)
            milestones.SendEventIfNeed(value, Event("probe_{count}", step, repeats));

        Assert.That(Attributed("probe"), Is.EqualTo(sent.Select(count => $"probe_{count}")));
    }

    [Test]
    public void A_played_minute_is_reported_once_across_restarts()
    {
        using var game = TestGame.Start(
            new AnalyticsForUaConfig
            {
                sessionTimeEventDataList = [Event(EventNames.SmCumulativeSessionTimeCountmin, 1)],
                characterSpendingEventsList = [Event(EventNames.CurrencySpentMaleCount, 100)],
            });
        game.Wait(65);
        Assert.That(Attributed("sm_"), Is.EqualTo(["sm_cumulative_session_time_1min"]));

        game.Restart();
        game.Wait(3);
        Assert.That(Attributed("sm_"), Is.Empty);
    }

    [Test]
    public void Spending_on_a_character_sends_one_event_for_each_step_and_keeps_the_rest()
    {
        using var game = TestGame.Start(new AnalyticsForUaConfig
        {
            characterSpendingEventsList =
            [
                Event(EventNames.CurrencySpentMaleLgbtCount, 100), Event(EventNames.CurrencySpentMaleLgbtCumulativeCount, 300),
            ],
        });
        Game.Player.Gems = 1000;
        var him = PurchaseSourceInfo.For("swipes", Character("kwame"));
        foreach (var (price, info) in new[] { (250, him), (400, new PurchaseSourceInfo()), (50, him) })
            Game.Player.TryPurchaseWithGems(price, GemsSpentReason.ChatOption, info);

        Assert.That(Attributed("currency_spent").Select(name => name["currency_spent_male_lgbt_".Length..]),
            Is.EqualTo(["100", "100", "100", "cumulative_300"]));
    }

    [Test]
    public void Daily_milestones_come_again_on_a_new_day([Values] bool isNewDay)
    {
        using var game = TestGame.Start();
        var data = new AnalyticsForUaData();
        var config = new AnalyticsForUaConfig { playerEventDataList = [Event(EventNames.ChatStartedDailyCount, 1)] };
        var milestones = new Milestones(data, Game.AnalyticsController);

        new CharacterAnalytics(milestones, data, config, isNewDay: false).OnChatStarted(1);
        new CharacterAnalytics(milestones, data, config, isNewDay).OnChatStarted(2);
        Assert.That(Attributed("chat_started_daily_1"), Has.Count.EqualTo(isNewDay ? 2 : 1));
    }

    [Test]
    public void Old_keys_become_templates_and_the_highest_value_stays()
    {
        var data = new AnalyticsForUaData
        {
            sentEventData = { ["level_up_5"] = 5, ["level_up_{count}"] = 3, ["level_up_2"] = 2, ["sm_time_10min"] = 10 },
        };
        data.OnLoad();
        Assert.That(data.sentEventData,
            Is.EquivalentTo(new Dictionary<string, int> { ["level_up_{count}"] = 5, ["sm_time_10min"] = 10 }));
    }

    [Test]
    public void A_profile_with_impossible_gems_is_flagged_and_sends_no_milestones()
    {
        using var game = TestGame.Start();
        Game.Player.Gems = AnalyticsThresholder.GThreshol + 1;
        game.Restart();
        Game.Player.TryPurchaseWithGems(500, GemsSpentReason.ChatOption, new() { CharId = "mei" });

        Assert.That(Sent.Named("analytics_threshold_is_achieved"), Has.Count.EqualTo(1));
        Assert.That(Sent.Named("diamonds_spent").Single()["threshold_value"], Is.EqualTo("1"));
        Assert.That(Attributed("currency_spent"), Is.Empty);
    }

    [Test]
    public void Advert_revenue_is_summed_until_it_passes_a_cent()
    {
        using var game = TestGame.Start();
        for (var i = 0; i < 5; i++)
            AnalyticsForUA.IronSourceEventsOnImpressionDataReadyEvent(new("network", "video", "main", "store", 0.004));

        Assert.That(Sent.Named("ad_impression"), Has.Count.EqualTo(5));
        Assert.That(Sent.Named("total_monetization").Single()["value"], Is.EqualTo(0.012).Within(1e-9));
        Assert.That(Sent.Named("total_monetization_5_cent"), Is.Empty);
    }

    static AnalyticsForUaEventConfig Event(string id, int step, bool repeats = false) =>
        new() { eventId = id, eventConfiguration = [new(step, repeats)] };

    static List<string> Attributed(string prefix) =>
        [.. Game.Platform.Analytics.AttributionEvents.Select(sent => sent.Name).Where(name => name.StartsWith(prefix))];
}
