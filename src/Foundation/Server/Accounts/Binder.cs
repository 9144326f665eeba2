namespace Velvetine;

/// <summary>Finds out who the player is on one network, and says so in that network's bind request.</summary>
public abstract class Binder(SsaSNType network)
{
    public SsaSNType Network => network;

    /// <summary>An obsolete network is never offered to the player.</summary>
    public virtual bool obsolete => false;

    /// <summary>Null when no account could be had.</summary>
    public abstract Task<BindRequest?> CreateRequest();
}
