namespace Velvetine.Tests;

public class AnalyticsTests
{
    [Test]
    public void A_start_leaves_its_markers_and_then_the_session_in_the_file()
    {
        using var game = TestGame.Start();
        string[] steps = ["firebase_inited", "remote_config_loaded", "app_config_loader_prepared", "firebase_loaded"];
        string[] expected =
        [
            .. steps.SelectMany(step =>
                new[] { $"marker_start time_marker_name={step}", $"marker_finish time_marker_name={step}" }),
            "session_start language=English",
        ];

        var lines = File.ReadLines(Game.Platform.Analytics.FilePath)
            .Select(line => string.Join(' ', line.Split(' ', StringSplitOptions.RemoveEmptyEntries).Skip(1).Take(2)));
        Assert.That(lines.Where(expected.Contains), Is.EqualTo(expected));
    }

    [Test]
    public void Standard_parameters_join_as_their_sources_come_to_exist()
    {
        using var game = TestGame.Start();
        Game.Player.SetPreferredGender(Gender.Female);
        Game.AnalyticsController.SendEvent("probe", "own", 1);

        string[] early = ["language", "app_language", "version", "solvency_rate_value"];
        string[] later =
            ["own", .. early, "used_id", "diamonds", "gender_preferred", "linked_account", "server_id", "shop_level"];
        Assert.That(Sent.Named("marker_start")[0].Parameters.Select(p => p.key).Skip(4), Is.EqualTo(early));
        Assert.That(Sent.Named("probe")[0].Parameters.Select(p => p.key).Except(["style_id"]), Is.EqualTo(later));
    }

    [Test]
    public void Analytics_gets_typed_and_shortened_values_and_attribution_the_originals()
    {
        using var game = TestGame.Start();
        var longest = new string('a', 99);
        object?[] values = [7, 7L, 0.5f, true, Gender.Male, new DateTime(2026, 3, 7, 14, 5, 9), null, longest, longest + "a"];
        Game.AnalyticsController.SendEvent(
            "probe", AnalyticsOptions.AllClear, values.Select((value, i) => new EventParameter($"p{i}", value)));

        object?[] typed = ["7", 7L, 0.5, "True", "Male", "03/07/2026 14:05:09", null, longest, longest[..96] + "..."];
        Assert.That(Sent.Named("probe").Single().Parameters.Select(p => p.value), Is.EqualTo(typed));
        Assert.That(Game.Platform.Analytics.AttributionEvents[^1].Parameters.Select(p => p.value), Is.EqualTo(values));
    }

    [Test]
    public void Bundles_for_a_chat_that_is_opening_are_reported_under_its_marker()
    {
        using var game = TestGame.Start();
        var character = Game.GameBalance.Characters.AllCharInfos().Last(info => info.IsPlayable);
        var marker = Game.TimeMarkerManager.StartMarkerAtChatOpen(character, "test");
        game.Await(character.Load(this));
        marker.Finish();
        marker.Cancel();

        var finished = Sent.Named("marker_finish").Where(sent => Equals(sent["time_marker_id"], $"{marker.Id}"));
        Assert.That(finished.Select(sent => sent["time_marker_name"]).Distinct(),
            Is.EqualTo(["changed_bundles_request", "load_bundles", "open_chat"]));
        Assert.That(Sent.Named("marker_cancel").Select(sent => sent["time_marker_name"]), Has.None.EqualTo("open_chat"));
    }

    [Test]
    public void Only_a_pause_of_more_than_six_seconds_ends_a_session()
    {
        using var game = TestGame.Start();
        var sessions = new SessionDurationManager(Game.TimeManager, Game.AnalyticsController);
        foreach (var (seconds, focus) in new[] { (10, true), (10, false), (5, true), (10, false), (7, true), (1, true) })
        {
            game.Pass(TimeSpan.FromSeconds(seconds));
            sessions.OnFocus(focus);
        }
        Assert.That(Sent.Named("Session_duration").Single()["duration"], Is.EqualTo(35).Within(0.5));
    }

    [Test]
    public void A_session_ends_with_the_last_input_though_the_game_stays_in_front()
    {
        using var game = TestGame.Start();
        game.Pass(TimeSpan.FromMinutes(10));
        ((HeadlessHost)game.Host).Idle(TimeSpan.FromHours(1).TotalSeconds);
        Assert.That(Sent.Named("Session_duration").Single()["duration"], Is.EqualTo(600).Within(10));
    }
}
