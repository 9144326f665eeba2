using System.Text;

namespace Velvetine.Files;

/// <summary>
/// Changes files that have to outlast a kill, a power cut and other programs. Windows lets nobody move or open what a virus
/// scanner is looking at, and scanners look at whatever is new: it takes them a moment.
/// </summary>
public static class SafeFile
{
    static readonly int[] PausesInMilliseconds = [15, 45, 135];

    /// <summary>Where the new content is written before it is swapped in. After a kill it may stay behind.</summary>
    public static string TempPath(string path) => path + ".temp";

    public static void Write(string path, string text, string? backupPath = null) =>
        Write(path, Encoding.UTF8.GetBytes(text), backupPath);

    /// <summary>Replaces the file whole or not at all. With a path for the backup, the replaced file goes there.</summary>
    public static void Write(string path, ReadOnlySpan<byte> content, string? backupPath = null)
    {
        using (var file = Patiently(() => CreateTemporary(TempPath(path))))
        {
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        Patiently(() => SwapIn(path, backupPath));
    }

    /// <summary>Lets others change the file meanwhile.</summary>
    public static FileStream OpenToRead(string path) =>
        Patiently(() => File.Open(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete));

    public static string ReadText(string path)
    {
        using var reader = new StreamReader(OpenToRead(path));
        return reader.ReadToEnd();
    }

    /// <summary>Replaces whatever is there.</summary>
    public static void Move(string from, string to) => Patiently(() => File.Move(from, to, overwrite: true));

    public static void Delete(string path) => Patiently(() => File.Delete(path));

    /// <summary>Other users of the machine can't read it.</summary>
    public static FileStream OpenPrivately(string path, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new(path, options);
    }

    static FileStream CreateTemporary(string path)
    {
        File.Delete(path);
        return OpenPrivately(path, FileMode.CreateNew);
    }

    /// <summary>Windows may fail halfway, with the old file already moved to the backup: then the next try does the rest.</summary>
    static void SwapIn(string path, string? backupPath)
    {
        if (backupPath != null && File.Exists(path))
            File.Replace(TempPath(path), path, backupPath);
        else
            File.Move(TempPath(path), path, overwrite: true);
    }

    static void Patiently(Action action) => Patiently(() =>
    {
        action();
        return true;
    });

    static T Patiently<T>(Func<T> action)
    {
        foreach (var pause in PausesInMilliseconds)
        {
            try
            {
                return action();
            }
            catch (Exception e) when (e is IOException and not FileNotFoundException or UnauthorizedAccessException)
            {
                Thread.Sleep(pause);
            }
        }
        return action();
    }
}
