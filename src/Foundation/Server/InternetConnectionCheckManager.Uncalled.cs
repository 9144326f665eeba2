namespace Velvetine;

/// <summary>Answers whether the backend can be reached.</summary>
public interface INetworkConnection
{
    bool IsInternetAvailable();
}

// Nobody in the game asks for the interface, but it is part of what this class promises.
public sealed partial class InternetConnectionCheckManager : INetworkConnection;
