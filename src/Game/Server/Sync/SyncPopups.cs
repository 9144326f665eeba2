namespace Velvetine;

/// <summary>The plain messages of synchronization.</summary>
public static class SyncPopups
{
    // PENDING(UniversalPopUpView): the three popups (server)
    public static void Wait(string subType)
    {
    }

    public static Task AnnounceReload() => Task.CompletedTask;

    public static Task Warn(string subType, string text) => Task.CompletedTask;
}
