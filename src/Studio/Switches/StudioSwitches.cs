namespace Velvetine.Studio;

/// <summary>A request as it arrived, without its token.</summary>
public sealed record LoggedRequest(string Path, IReadOnlyDictionary<string, string> Fields);

/// <summary>
/// What tests and developers can do to the server. A fault applies to the next requests whose path contains the given
/// text: "sync/setPartialState", "conf", "ping", "cdn/", "cdn-alt/", a bundle's id, or "" for all.
/// </summary>
public sealed class StudioSwitches
{
    /// <summary>As a number of times: until <see cref="Heal"/>.</summary>
    public const int Always = int.MaxValue;

    enum Effect
    {
        Fail,
        Refuse,
        Drop,
        Delay,
    }

    sealed record Fault(string Path, Effect Effect, string Code = "", TimeSpan Delay = default)
    {
        public int TimesLeft { get; set; }
    }

    sealed class Hold(DateTimeOffset until)
    {
        public DateTimeOffset Until { get; set; } = until;
    }

    readonly Lazy<StudioServices> _services;
    readonly Lock _lock = new();
    readonly List<Fault> _faults = [];
    readonly List<Hold> _holds = [];
    readonly List<LoggedRequest> _requests = [];

    internal StudioSwitches(Lazy<StudioServices> services) => _services = services;

    public DateTimeOffset Now => Services.Now;
    public IReadOnlyList<LoggedRequest> Requests => Locked(_requests.ToList);

    /// <summary>Replies that wait for the server's clock: a test's clock must not wait for them in turn.</summary>
    public int DelayedReplies => Locked(() => _holds.Count(hold => hold.Until > Now));

    /// <summary>The profile changed last comes last.</summary>
    public IReadOnlyList<Profile> Profiles
    {
        get
        {
            lock (Services.Turn)
                return [.. Services.Store.Profiles];
        }
    }

    StudioServices Services => _services.Value;

    public void SetTime(DateTimeOffset time) => MoveTime(time - Now);

    public void MoveTime(TimeSpan span) => Services.ClockShift += span;

    /// <summary>Answers with this error code and changes nothing.</summary>
    public void Fails(string path, string code, int times = 1) => Add(new(path, Effect.Fail, code), times);

    /// <summary>Cuts the connection before the request is looked at, as if the server were off.</summary>
    public void Refuses(string path = "", int times = Always) => Add(new(path, Effect.Refuse), times);

    /// <summary>Carries the request out, then cuts the connection in place of replying.</summary>
    public void Drops(string path, int times = 1) => Add(new(path, Effect.Drop), times);

    /// <summary>Carries the request out, and replies when the server's clock has moved on this far.</summary>
    public void Delays(string path, TimeSpan delay, int times = 1) => Add(new(path, Effect.Delay, Delay: delay), times);

    /// <summary>Ends all faults and lets delayed replies go.</summary>
    public void Heal()
    {
        lock (_lock)
        {
            _faults.Clear();
            _holds.ForEach(hold => hold.Until = DateTimeOffset.MinValue);
        }
    }

    /// <summary>Changes a player's save items as another device would: the state gets a new id.</summary>
    public void EditState(Action<Dictionary<string, string>> edit, string? userId = null)
    {
        lock (Services.Turn)
        {
            var profile = Player(userId);
            var state = profile.State.ToDictionary();
            edit(state);
            Services.Store.SaveNewState(profile with { State = state });
        }
    }

    /// <summary>Deletes a player with their devices and tokens.</summary>
    public void Forget(string? userId = null)
    {
        lock (Services.Turn)
            Services.Store.Delete(Player(userId));
    }

    /// <summary>Books a web-shop payment with a payload such as {"version":"1.0.0","rewards":[{"c":1,"a":100}]}.</summary>
    public Payment AddPayment(string payload, int amountUsdMilli = 499, string product = "web_shop", string? userId = null)
    {
        var payment = new Payment($"{Guid.NewGuid():N}", product, payload, amountUsdMilli, Now.ToUnixTimeMilliseconds());
        lock (Services.Turn)
        {
            var profile = Player(userId);
            Services.Store.Save(profile with { Payments = [.. profile.Payments, payment] });
        }
        return payment;
    }

    /// <summary>Lays a folder of sources over the content.</summary>
    public void PublishFolder(string folder) => Services.Bundles.AddFolder(folder);

    /// <summary>Offers a bundle with exactly these assets, new or in place of the content's.</summary>
    public void Publish(string bundleId, params IEnumerable<Asset> assets) => Services.Bundles.Replace(
        bundleId, new(bundleId, [.. assets.Select(asset => new AssetSource(asset.Name, asset.Kind, () => asset.Bytes))]));

    public void Withdraw(string bundleId) => Services.Bundles.Replace(bundleId, null);

    internal async Task<T?> Intercept<T>(string path, StudioRequest request, Func<T> serve, CancellationToken aborted)
        where T : class
    {
        var fault = Arrive(path, request);
        if (fault?.Effect == Effect.Refuse)
            return null;
        if (fault?.Effect == Effect.Fail)
            throw new StudioError(fault.Code, "switched on");

        try
        {
            var reply = serve();
            return fault?.Effect == Effect.Drop ? null : reply;
        }
        catch (StudioError) when (fault?.Effect == Effect.Drop)
        {
            return null;
        }
        finally
        {
            if (fault?.Effect == Effect.Delay)
                await Wait(new(Now + fault.Delay), aborted);
        }
    }

    Fault? Arrive(string path, StudioRequest request)
    {
        var shown = request.Fields.Where(field => field.Key is not ("ssaToken" or "fbLoginParams"));
        lock (_lock)
        {
            _requests.Add(new(path, shown.ToDictionary()));
            var fault = _faults.Find(fault => fault.TimesLeft > 0 && path.Contains(fault.Path));
            fault?.TimesLeft -= 1;
            return fault;
        }
    }

    // The clock may be anybody's function, so it can only be watched.
    async Task Wait(Hold hold, CancellationToken aborted)
    {
        lock (_lock)
            _holds.Add(hold);
        while (!aborted.IsCancellationRequested && Locked(() => hold.Until > Now))
            await Task.Delay(1, CancellationToken.None);
        lock (_lock)
            _holds.Remove(hold);
    }

    /// <summary>Without an id, the player who was changed last.</summary>
    Profile Player(string? userId) =>
        Services.Store.Profiles.LastOrDefault(profile => userId == null || profile.UserId == userId)
        ?? throw new StudioError("UNKNOWN_USER", "The server knows no such player", 404);

    void Add(Fault fault, int times)
    {
        lock (_lock)
            _faults.Add(fault with { TimesLeft = times });
    }

    T Locked<T>(Func<T> read)
    {
        lock (_lock)
            return read();
    }
}
