namespace Velvetine.Files;

/// <summary>Folders that other users of the machine can't look into. Windows protects a user's folders by itself.</summary>
public static class PrivateFolder
{
    const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute;

    /// <summary>Leaves a folder that exists as it is.</summary>
    public static DirectoryInfo Create(string path)
    {
        if (OperatingSystem.IsWindows())
            return Directory.CreateDirectory(path);

        // The system gives the mode to the last folder only.
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } parent && !Directory.Exists(parent))
            Create(parent);
        return Directory.CreateDirectory(path, OwnerOnly);
    }

    /// <summary>For a folder that may be older than this care.</summary>
    public static void Close(string path)
    {
        try
        {
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(path, OwnerOnly);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // Some disks know no modes. That must keep nobody from playing.
        }
    }
}
