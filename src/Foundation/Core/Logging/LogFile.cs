using System.Diagnostics;

namespace Velvetine;

/// <summary>Writes the log of this run to a file, and keeps that of the run before beside it.</summary>
public sealed class LogFile : LogWriter
{
    readonly TextWriter _file;
    readonly Stopwatch _sinceStart = Stopwatch.StartNew();

    /// <summary>If another program holds the file, a second one beside it takes the log.</summary>
    public LogFile(string path)
    {
        _file = TextWriter.Synchronized(new StreamWriter(Open(path)) { AutoFlush = true });
        StartListening();
    }

    public override void Dispose()
    {
        base.Dispose();
        _file.Dispose();
    }

    protected override string Format(LogLevel level, string text, string stackTrace) =>
        $"{_sinceStart.Elapsed:hh\\:mm\\:ss\\.fff} {level,-7} {text}\n{stackTrace}".TrimEnd();

    protected override void AppendLine(string text) => _file.WriteLine(text);

    static FileStream Open(string path)
    {
        try
        {
            return Begin(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return Begin(Path.ChangeExtension(path, "2.log"));
        }
    }

    static FileStream Begin(string path)
    {
        if (File.Exists(path))
            SafeFile.Move(path, Path.ChangeExtension(path, "previous.log"));

        // Without a buffer, what a full disk has refused doesn't fail once more on closing.
        return new(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
    }
}
