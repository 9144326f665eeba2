namespace Velvetine.Studio;

/// <summary>The table of everything the studio answers, apart from how it travels.</summary>
sealed class StudioServices
{
    const int RememberedReplies = 256;
    const int RememberedCharacters = StudioRequest.MaxBytes;

    /// <summary>These change nothing, so a repetition is simply answered anew.</summary>
    static readonly HashSet<string> Reads =
        ["sync/getState", "sync/getGAdvStateInfo", "subscriptions/getAndroidSubscriptionInfo", "getAllUnconsumedPayments"];

    readonly Dictionary<string, Func<StudioRequest, object>> _methods;
    readonly OrderedDictionary<(string Path, string Id, string? Sender), string> _replies = [];
    readonly Func<DateTimeOffset> _clock;

    public StudioServices(StudioOptions options)
    {
        _clock = options.Clock;
        Store = new(options.DataFolder, options.Log);
        Bundles = new(options.ContentFolders, options.Log);
        Shop = new(Store, () => Now);
        var sync = new SyncService(Store);
        var payments = new PaymentService(Store, () => Now);
        _methods = new()
        {
            ["sync/install"] = sync.Install,
            ["sync/getState"] = sync.GetState,
            ["sync/setStateGzip"] = sync.SetState,
            ["sync/setPartialState"] = sync.SetPartialState,
            ["sync/resolveStateConflictWithFullState"] = sync.ResolveConflict,
            ["sync/archiveMe"] = sync.Archive,
            ["sync/bindFb"] = sync.BindFacebook,
            ["sync/bindGoogle2"] = sync.BindGoogle,
            ["sync/bindGoogleAdv"] = sync.BindAdvertisingId,
            ["sync/getGAdvStateInfo"] = sync.KnowsAdvertisingId,
            ["sync/unBindSn"] = sync.Unbind,
            ["sync/setKorbPushInfo"] = payments.IntroducePayer,
            ["subscriptions/getAndroidSubscriptionInfo"] = payments.GetSubscription,
            ["getAllUnconsumedPayments"] = payments.GetUnconsumed,
            ["consumePayment"] = payments.Consume,
            ["setUnableToConsume"] = payments.SetUnableToConsume,
        };
    }

    /// <summary>Held by whoever reads or changes the store.</summary>
    public Lock Turn { get; } = new();

    public ProfileStore Store { get; }
    public BundleService Bundles { get; }
    public WebShop Shop { get; }
    public TimeSpan ClockShift { get; set; }
    public DateTimeOffset Now => _clock() + ClockShift;

    public string Configuration(string address, string pagesAddress) => StudioJson.Write(new
    {
        bundleApiServer = address,
        bundleCloudRoot = $"{address}/cdn",
        bundleCloudRootAlt = $"{address}/cdn-alt",
        promoApiServer = address,
        syncApiServer = address,
        broApiServer = address,
        testerLogServer = address,
        pmtApiServer = address,
        webPagesServer = pagesAddress,
        syncApiServerPeriodSec = 10,
        timestamp = Now.ToUnixTimeMilliseconds(),
        messageToClient = new { type = "", message = "" },
        countryCode = "US",
        switchAltTimeoutSec = 20,
    });

    /// <summary>A request that comes again, because its reply was lost, gets that reply and changes nothing more.</summary>
    public string Call(string path, StudioRequest request)
    {
        // Frequent and without effect: it neither waits for its turn nor pushes remembered replies out.
        if (path == "public/getChangedPublishedBundles")
            return StudioJson.Write(Bundles.GetChanged(request));

        var method = _methods.GetValueOrDefault(path) ?? throw StudioError.NotFound("no such method");
        var key = (path, request.Text("_reqId"), request.Optional("ssaToken") ?? request.Optional("deviceId"));
        lock (Turn)
        {
            if (_replies.TryGetValue(key, out var first))
                return first;

            var reply = StudioJson.Write(method(request));
            if (!Reads.Contains(path))
                Remember(key, reply);
            return reply;
        }
    }

    void Remember((string, string, string?) key, string reply)
    {
        while (_replies.Count > 0 && !HasRoomFor(reply))
            _replies.RemoveAt(0);
        _replies[key] = reply;
    }

    bool HasRoomFor(string reply) =>
        _replies.Count < RememberedReplies && _replies.Values.Sum(known => known.Length) + reply.Length <= RememberedCharacters;
}
