using System.Globalization;

namespace Velvetine;

/// <summary>A running measurement. Only the first of finishing and cancelling counts.</summary>
public readonly record struct TimeMarkerHandler(int Id, TimeMarkerManager TimeMarkerManager)
{
    public void Finish() => TimeMarkerManager.FinishMarker(Id);

    public void Cancel() => TimeMarkerManager.CancelMarker(Id);
}

/// <summary>Measures loading steps: each start, finish and cancel is an event, paired by marker id and session id.</summary>
public sealed class TimeMarkerManager(AnalyticsController analytics)
{
    public const string TimeMarkerStartEvent = "marker_start";
    public const string TimeMarkerFinishEvent = "marker_finish";
    public const string TimeMarkerCancelEvent = "marker_cancel";
    const string LogChannel = nameof(TimeMarkerManager);

    readonly string _sessionId = Guid.NewGuid().ToString();
    readonly OrderedDictionary<int, TimeMarker> _running = [];
    readonly Dictionary<(string Name, int RequestId), TimeMarkerHandler> _bundleRequests = [];
    int _nextId;

    public TimeMarkerHandler StartMarker(string name, params EventParameter[] parameters) => Start(new(name, parameters));

    public TimeMarkerHandler StartMarkerForState(GameState state, params EventParameter[] parameters)
    {
        if (TimeMarkerNames.GetNameForGameState(state) is not "" and var name)
            return StartMarker(name, parameters);

        Tessel.LogError($"Unexpected state to create marker at state change, state = {state}", LogChannel);
        return new(-1, this);
    }

    /// <param name="groupId">Another name by which bundles know the character; may be empty.</param>
    public TimeMarkerHandler StartMarkerFor(
        string characterId, string groupId, string name, params EventParameter[] parameters) =>
        Start(new(name, [(ParameterNames.CharacterId, characterId), .. parameters])
        {
            Subjects = [.. new[] { characterId, groupId }.Where(id => id != "").Select(id => id.ToLowerInvariant())],
        });

    public void FinishMarker(int id, params EventParameter[] parameters) => Stop(id, TimeMarkerFinishEvent, parameters);

    public void CancelMarker(int id, params EventParameter[] parameters) => Stop(id, TimeMarkerCancelEvent, parameters);

    /// <summary>Gives each request of the content layer a marker, as soon as that layer exists.</summary>
    public void WatchBundleRequests(ServiceInitializeAnnouncer announcer)
    {
        announcer.AddEventListener<BundlesManager>(manager => manager.OnRequestChanged += Measure(TimeMarkerNames.LoadBundles));
        announcer.AddEventListener<BundlesLoader>(loader =>
            loader.OnRequestChanged += Measure(TimeMarkerNames.ChangedBundlesRequest));
    }

    Action<int, RequestStatus, IReadOnlyList<string>> Measure(string name) => (requestId, status, bundleIds) =>
    {
        if (status == RequestStatus.Start)
            _bundleRequests[(name, requestId)] = StartForBundles(name, string.Join(",", bundleIds));
        else if (_bundleRequests.Remove((name, requestId), out var marker))
            Stop(marker.Id, status == RequestStatus.Finish ? TimeMarkerFinishEvent : TimeMarkerCancelEvent, []);
    };

    /// <summary>A request for a character's bundles counts as a part of the oldest running step for that character.</summary>
    TimeMarkerHandler StartForBundles(string name, string ids) => Start(new(name, [("bundles", ids)])
    {
        ReportedId = _running.Values.FirstOrDefault(marker => marker.Subjects.Any(ids.Contains))?.ReportedId,
    });

    TimeMarkerHandler Start(TimeMarker marker)
    {
        var id = _nextId++;
        marker.ReportedId ??= id;
        _running.Add(id, marker);
        Send(TimeMarkerStartEvent, marker, []);
        return new(id, this);
    }

    void Stop(int id, string eventName, EventParameter[] parameters)
    {
        if (!_running.Remove(id, out var marker))
            return;

        var now = Time.Real;
        Send(eventName, marker,
            [.. parameters, ("stop_time_since_startup", Format(now)), ("time_marker_duration", Format(now - marker.StartTime))]);
    }

    void Send(string eventName, TimeMarker marker, EventParameter[] more) => analytics.SendEvent(eventName,
    [
        ("time_marker_name", marker.Name),
        ("time_marker_id", $"{marker.ReportedId}"),
        ("start_time_since_startup", Format(marker.StartTime)),
        ("time_marker_session_id", _sessionId),
        .. marker.Parameters,
        .. more,
    ]);

    static string Format(double seconds) => seconds.ToString("0.###", CultureInfo.InvariantCulture);

    sealed record TimeMarker(string Name, EventParameter[] Parameters)
    {
        public double StartTime { get; } = Time.Real;

        /// <summary>Its own id, or that of the marker it is a part of.</summary>
        public int? ReportedId { get; set; }

        /// <summary>The ids of the character and its story, by which bundle requests are told to be for it.</summary>
        public string[] Subjects { get; init; } = [];
    }
}
