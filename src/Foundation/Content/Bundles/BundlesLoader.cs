/*
 * Decides for each bundle whether the cached copy will do or a download is needed, and returns the
 * opened bundle. A caller first awaits CheckForUpdates, which merges questions into one server
 * request, and passes the resulting BundleOffers to Load. Load opens the cached copy when there is
 * no offer or the hash matches. Otherwise it downloads through the shared throttle, stores the
 * bytes, and falls back to the old copy if that fails. Ids that reach Checked are remembered for
 * questions that are asked only once per session.
 */
namespace Velvetine;

/// <summary>Asks the server which bundles changed, downloads those and opens the others from the disk cache.</summary>
public sealed class BundlesLoader
{
    const string LogChannel = nameof(BundlesLoader);
    const int DownloadBundleRepeatCount = 3;
    /// <summary>
    /// PatienceSeconds is how often a waiting request looks at the connection, not a time limit for
    /// the answer.
    /// </summary>
    const float SecondsBetweenTries = 1, PatienceSeconds = 3;

    readonly Client _client;
    readonly BundleFiles _files;
    readonly CancellationToken _cancellation;
    readonly DownloadThrottle _throttle = new(() => Time.Real);
    readonly HashSet<string> _checkedThisSession = [];
    readonly List<string> _batchedIds = [];
    Task<BundleOffers>? _batch;

    public BundlesLoader(Client client, BundleFiles files, CancellationToken cancellation)
    {
        _client = client;
        _files = files;
        _cancellation = cancellation;
        Game.ServiceInitializeAnnouncer.NotifyOnInitialize(this);
    }

    /// <summary>Raised for each question about changed bundles.</summary>
    public event Action<int, RequestStatus, IReadOnlyList<string>>? OnRequestChanged;

    /// <summary>The questions of one frame share a request. Without an answer nothing is offered, and the cache serves.</summary>
    public async Task<BundleOffers> CheckForUpdates(int requestId, List<string> bundleIds, bool onlyOncePerSession)
    {
        // One unchecked id is enough to ask about the whole list: once a is checked, [a] is
        // skipped but [a, b] is sent in full. The empty result counts as answered.
        if (bundleIds.Count == 0 || (onlyOncePerSession && _checkedThisSession.IsSupersetOf(bundleIds)))
            return [];

        OnRequestChanged.RaiseGuarded(requestId, RequestStatus.Start, bundleIds);
        _batchedIds.AddRange(bundleIds);
        try
        {
            // The ids must be in the list before this line, because the first caller starts the
            // batch and later callers in the frame await the same task. They share one dictionary,
            // which can hold offers for ids that others asked about.
            var offers = await (_batch ??= SendBatch());
            OnRequestChanged.RaiseGuarded(requestId, RequestStatus.Finish, bundleIds);
            return offers;
        }
        catch (Exception e)
        {
            if (!_cancellation.IsCancellationRequested)
                Tessel.LogError($"Get changed bundles request failed for {string.Join(',', bundleIds)}\n{e}", LogChannel);
            OnRequestChanged.RaiseGuarded(requestId, RequestStatus.Exception, bundleIds);
            // A failed request isn't thrown to the caller. The flag makes NotAvailable blame the
            // network instead of missing content if the cache has no copy either.
            return new() { IsUnanswered = true };
        }
    }

    public async Task<LoadedBundle> Load(string bundleId, BundleOffers offers)
    {
        _cancellation.ThrowIfCancellationRequested();
        if (offers.GetValueOrDefault(bundleId) is not { } offer)
            return Checked(await LoadFromDiskAsync(bundleId) ?? throw NotAvailable(bundleId, offers));
        // A matching hash saves the download, but a copy that proves damaged or unreadable gives
        // null and is fetched again.
        if (_files.IsCurrent(bundleId, offer.bundle.hash) && await TryOpenCached(bundleId) is { } current)
            return Checked(current, offer);
        return await DownloadOrUseOldCopy(offer);
    }

    public async Task<LoadedBundle?> LoadFromDiskAsync(string bundleId) =>
        _files.Has(bundleId) ? await OpenCached(bundleId) : null;

    async Task<BundleOffers> SendBatch()
    {
        await Time.NextFrame();
        // The ids go into the request before the list is cleared, and _batch becomes null before
        // the send, so a question asked while the reply is under way starts a new batch.
        var request = new GetChangedPublishedBundlesRequest { clientBundles = new(_batchedIds) };
        _batchedIds.Clear();
        _batch = null;

        var reply = await UnlessOffline(request.SendAsync(_client));
        var offers = new BundleOffers();
        foreach (var offer in reply.bundleList.Where(offer => !offer.urlSuffix.IsNullOrEmpty()))
            offers[offer.id] = offer;
        return offers;
    }

    /// <summary>On a line that has gone silent a request tries for minutes, while the cache could serve.</summary>
    async Task<T> UnlessOffline<T>(Task<T> request)
    {
        // The connection is looked at every 3 seconds: a reply after 7 seconds is still returned
        // if the line was up at 3 and 6. A cancelled delay also ends WhenAny, and the check below
        // then throws.
        while (await Task.WhenAny(request, Time.Delay(PatienceSeconds, _cancellation)) != request)
        {
            _cancellation.ThrowIfCancellationRequested();
            if (!Game.Connection.IsAvailable)
                throw new NetworkException(NetworkException.NoInternetDescription);
        }
        return await request;
    }

    /// <summary>The bundle is as new as can be had, and isn't asked about again in this session.</summary>
    LoadedBundle Checked(LoadedBundle bundle, BmaDtoServer2ClientBundle? offer = null)
    {
        _checkedThisSession.Add(bundle.Name);
        Report(EventNames.BundlesLoadingFinished, bundle.Name, offer?.urlSuffix);
        return bundle;
    }

    async Task<LoadedBundle> DownloadOrUseOldCopy(BmaDtoServer2ClientBundle offer)
    {
        Report(EventNames.BundlesLoadingStarted, offer.id, offer.urlSuffix);
        try
        {
            return Checked(await DownloadRepeating(offer), offer);
        }
        catch (Exception e) when (!_cancellation.IsCancellationRequested)
        {
            Report(EventNames.BundlesLoadingError, offer.id, offer.urlSuffix, e);
            Tessel.LogError($"bundles_loading_error from sever urlsSuffix:{offer.urlSuffix} bundleId:{offer.id}", LogChannel);
            if (!_files.Has(offer.id) || await TryOpenCached(offer.id) is not { } oldCopy)
                throw;
            Report(EventNames.BundlesLoadingFinished, offer.id, offer.urlSuffix);
            // This path doesn't go through Checked, so the load doesn't record the id and a later
            // once-per-session question can still ask the server.
            return oldCopy;
        }
    }

    /// <summary>
    /// Makes three attempts at most, with two pauses between them. A failed Store counts as a
    /// failed attempt too, so the bytes are downloaded anew. Each attempt takes its own turn in the
    /// throttle and holds none during the pause.
    /// </summary>
    async Task<LoadedBundle> DownloadRepeating(BmaDtoServer2ClientBundle offer)
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                var bytes = await _throttle.Run(() => _client.DownloadBundle(offer.urlSuffix));
                return await _files.Store(offer.id, offer.bundle.hash, bytes, _cancellation);
            }
            catch (Exception e) when (!_cancellation.IsCancellationRequested)
            {
                Tessel.LogError($"Error while download bundle: {offer.id} exception:{e}", LogChannel);
                if (attempt == DownloadBundleRepeatCount)
                    throw;
            }
            await Time.Delay(SecondsBetweenTries);
        }
    }

    async Task<LoadedBundle> OpenCached(string bundleId)
    {
        try
        {
            return await _files.Open(bundleId);
        }
        catch (Exception e)
        {
            Report(EventNames.BundlesLoadingError, bundleId, _files.BundlePath(bundleId), e);
            Tessel.LogError($"local bundle loading error bundleId:{bundleId}, message{e.Message}", LogChannel);
            throw;
        }
    }

    async Task<LoadedBundle?> TryOpenCached(string bundleId)
    {
        try
        {
            return await OpenCached(bundleId);
        }
        catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    // The last ping may be older than the outage: only a server that has answered can lack a bundle.
    static Exception NotAvailable(string bundleId, BundleOffers offers) => !offers.IsUnanswered && Game.Connection.IsAvailable
        ? new MissingContentException("No content available on server bundle: " + bundleId)
        : new NetworkException(NetworkException.NoInternetDescription);

    static void Report(string eventName, string bundleId, string? source, Exception? error = null)
    {
        List<EventParameter> parameters =
            [(ParameterNames.BundleId, bundleId), (ParameterNames.Source, source), (ParameterNames.TimeUtc, Time.DeviceUtcNow)];
        if (error is not null)
            parameters.Add(ParameterNames.ErrorMessage, error.Message);
        Game.AnalyticsController.SendEvent(eventName, parameters);
    }
}

/// <summary>The bundles that the server has a file for, by id.</summary>
public sealed class BundleOffers : Dictionary<string, BmaDtoServer2ClientBundle>
{
    /// <summary>
    /// Stays false after a server reply, even an empty one, and after a question that needed no
    /// request.
    /// </summary>
    public bool IsUnanswered { get; init; }
}
