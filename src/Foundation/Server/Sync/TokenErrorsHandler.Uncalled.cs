namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class TokenErrorsHandler
{
    /// <summary>Sends once more, as a new request with the new token, when the first token was refused.</summary>
    public async Task<T> SendAndRepeat<T>(ClientRequestWithToken<T> request) where T : class
    {
        if (await SendOnce(request) is { } reply)
            return reply;

        request.UpdateRequestId();
        request.ssaToken = sync.Metadata.token;
        return await sync.Send(request);
    }
}
