namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class SynchronizationWrapper
{
    public Task<T> SendAndHandleTokenErrorsAsync<T>(ClientRequestWithToken<T> request) where T : class =>
        Started.TokenErrors.SendAndRepeat(request);
}
