/*
 * Carries out single HTTP transfers and reports how each ended as an HttpReply instead of an
 * exception. Get and Post hand Send a function that builds the request; Send races Transfer, which
 * does the work, against a delay, and the loser is cancelled. Every transfer's token is linked to
 * Life, so Dispose ends them all, and only then does Send throw a cancellation. Repeating a failed
 * transfer is left to the caller.
 */
using System.Text;

namespace Velvetine;

/// <summary>
/// ConnectionTimedOut comes from Transfer, TimedOut from the clock in Send. With a connect limit of
/// 20 seconds, a call stuck connecting ends as the first under a 30-second time-out, but as the
/// second under one of 15.
/// </summary>
public enum HttpOutcome { Finished, Error, ConnectionTimedOut, TimedOut }

/// <summary>How a transfer ended. Only a finished one has a status and a body.</summary>
public sealed record HttpReply(HttpOutcome Outcome, int Status = 0, string? Reason = null)
{
    public byte[] Body { get; init; } = [];

    public string Text => Encoding.UTF8.GetString(Body);
    /// <summary>
    /// An unfinished transfer keeps status 0 and so fails this test without a look at Outcome. 304
    /// passes although its body is normally empty.
    /// </summary>
    public bool IsSuccess => Status is (>= 200 and <= 299) or 304;
    public bool IsTimeout => Outcome is HttpOutcome.ConnectionTimedOut or HttpOutcome.TimedOut;

    public string DescribeFailure() => Outcome switch
    {
        HttpOutcome.Finished => $"Network Error {Status}:{Reason}:(binary)",
        HttpOutcome.ConnectionTimedOut => "Connection Timed Out!",
        HttpOutcome.TimedOut => "Processing the request Timed Out!",
        _ => $"Request Finished with Error! {Reason}",
    };
}

/// <summary>Moves bytes off the main thread and times transfers out by the game's clock. Disposing cancels them.</summary>
public sealed class HttpTransport(MirevaleNetworkConfiguration configuration, float connectSeconds) : IDisposable
{
    public const float DefaultTimeoutSeconds = 30;

    /// <summary>Further requests wait: a server may hang up on whoever comes as a crowd, and our own does.</summary>
    const int ConnectionsAtOnce = 32;

    readonly CancellationTokenSource _life = new();

    readonly HttpClient _http = new(new SocketsHttpHandler
    {
        ConnectTimeout = TimeSpan.FromSeconds(connectSeconds),
        MaxConnectionsPerServer = ConnectionsAtOnce,
        UseProxy = !configuration.IsLocal,
        UseCookies = false,
    })
    {
        DefaultRequestHeaders = { Authorization = configuration.Secret is { } secret ? new("Bearer", secret) : null },
    };

    public CancellationToken Life => _life.Token;

    public Task<HttpReply> Get(string url, float timeoutSeconds = DefaultTimeoutSeconds) =>
        Send(() => new(HttpMethod.Get, url), timeoutSeconds);

    /// <summary>
    /// The form is encoded inside the function, so that work happens within Transfer, and an
    /// exception from it becomes an Error reply.
    /// </summary>
    public Task<HttpReply> Post(string url, RequestForm form, float timeoutSeconds = DefaultTimeoutSeconds) =>
        Send(() => new(HttpMethod.Post, url) { Content = ToMultipart(form) }, timeoutSeconds);

    public void Dispose()
    {
        // Cancelled but not disposed, so Life can still be read afterwards and later calls to Send
        // throw at once.
        _life.Cancel();
        _http.Dispose();
    }

    async Task<HttpReply> Send(Func<HttpRequestMessage> build, float timeoutSeconds)
    {
        Life.ThrowIfCancellationRequested();
        using var abort = CancellationTokenSource.CreateLinkedTokenSource(Life);
        var aborted = abort.Token;
        var transfer = Work.Run(() => Transfer(build, aborted));
        var first = await Task.WhenAny(transfer, Time.Delay(timeoutSeconds, aborted));
        // Stops whichever is still running: the transfer after a time-out, or the delay after a
        // reply.
        abort.Cancel();
        var reply = await Work.Track(transfer); // hanging up takes a moment as well
        // Transfer reports a cancellation as a plain Error, so disposal has to be told apart here.
        Life.ThrowIfCancellationRequested();
        // Once the delay has won, the result is TimedOut even if the transfer managed to finish
        // while being cancelled.
        return first == transfer ? reply : new(HttpOutcome.TimedOut);
    }

    async Task<HttpReply> Transfer(Func<HttpRequestMessage> build, CancellationToken aborted)
    {
        try
        {
            using var request = build();
            using var response = await _http.SendAsync(request, aborted);
            var body = await response.Content.ReadAsByteArrayAsync(aborted);
            return new(HttpOutcome.Finished, (int)response.StatusCode, response.ReasonPhrase) { Body = body };
        }
        catch (Exception e)
        {
            // When ConnectTimeout expires, the handler's cancellation exception carries a
            // TimeoutException inside; a cancellation through the token doesn't, and gives Error.
            return new(e.InnerException is TimeoutException ? HttpOutcome.ConnectionTimedOut : HttpOutcome.Error, 0, e.Message);
        }
    }

    static MultipartFormDataContent ToMultipart(RequestForm form)
    {
        var content = new MultipartFormDataContent();
        foreach (var (name, text) in form.Texts)
            Add(new StringContent(text), name, null);
        foreach (var (name, bytes) in form.Files)
            Add(new ByteArrayContent(bytes) { Headers = { ContentType = new("application/octet-stream") } }, name, name + ".dat");
        return content;

        // Quoted by hand: the framework leaves simple names bare, which not every server reads.
        void Add(HttpContent part, string name, string? file)
        {
            // The value includes the quotes, so a field called state is sent as name="state".
            part.Headers.ContentDisposition = new("form-data") { Name = $"\"{name}\"" };
            if (file != null)
                part.Headers.ContentDisposition.FileName = $"\"{file}\"";
            content.Add(part);
        }
    }
}
