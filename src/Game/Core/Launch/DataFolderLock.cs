namespace Velvetine;

/// <summary>Keeps a second game out of a data folder. The system lets go of it however the process ends.</summary>
public static class DataFolderLock
{
    public static IDisposable Take(string folder)
    {
        EnsureWritable(folder);
        try
        {
            return new FileStream(Path.Combine(folder, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
        }
        catch (IOException)
        {
            throw new LaunchException($"Another running game uses {folder}. Close it, or name another folder with --data");
        }
    }

    static void EnsureWritable(string folder)
    {
        try
        {
            Directory.CreateDirectory(folder);
            File.Create(Path.Combine(folder, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            throw new LaunchException($"The data folder {folder} can't be written: {e.Message}");
        }
    }
}
