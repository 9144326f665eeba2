namespace Velvetine;

public sealed class FolderInUseException(string folder)
    : LaunchException($"Another running game uses {folder}. Close it, or name another folder with --data");

/// <summary>Keeps a second game out of a data folder. The system lets go of it however the process ends.</summary>
public static class DataFolderLock
{
    const int BytesForSaving = 1 << 20;

    // Starting without one of these would pass off a lost profile or purchase as a fresh start.
    static readonly string[] NeededFiles =
        ["data", "data.b", "local", "local.b", "metadata", "metadata.b", "device-id", "preferences.json", "store-orders.json"];

    /// <exception cref="LaunchException">The folder is in use, is full, or can't be read or written.</exception>
    public static IDisposable Take(string folder)
    {
        try
        {
            EnsureWritable(folder);
            EnsureReadable(folder);
            return Lock(folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw Unusable(folder, e);
        }
    }

    public static LaunchException Unusable(string folder, Exception cause) =>
        new($"The data folder {folder} can't be used: {cause.Message}");

    static FileStream Lock(string folder)
    {
        try
        {
            return new(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException)
        {
            throw new FolderInUseException(folder);
        }
    }

    static void EnsureWritable(string folder)
    {
        PrivateFolder.Create(folder);
        if (folder == LaunchOptions.DefaultDataFolder)
            PrivateFolder.Close(folder);
        using var probe = File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose);
        probe.Write(new byte[BytesForSaving]);
    }

    static void EnsureReadable(string folder)
    {
        var studio = Path.Combine(folder, OwnServer.FolderName);
        var records = Directory.Exists(studio) ? Directory.GetFiles(studio, "*.json", SearchOption.AllDirectories) : [];
        foreach (var path in NeededFiles.Select(name => Path.Combine(folder, name)).Where(Path.Exists).Concat(records))
            SafeFile.OpenToRead(path).Dispose();
    }
}
