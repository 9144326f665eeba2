namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public abstract partial class ClientRequest<T>
{
    public void UpdateRequestId() => _reqId = Guid.NewGuid().ToString();
}
