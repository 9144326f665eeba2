using System.Diagnostics;

namespace Velvetine;

/// <summary>Writes the log of this run to a file, and keeps that of the run before beside it.</summary>
public sealed class LogFile : LogWriter
{
    readonly TextWriter _file;
    readonly Stopwatch _sinceStart = Stopwatch.StartNew();

    public LogFile(string path)
    {
        if (File.Exists(path))
            File.Move(path, Path.ChangeExtension(path, "previous.log"), overwrite: true);

        // Without a buffer, what a full disk has refused doesn't fail once more on closing.
        var stream = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        _file = TextWriter.Synchronized(new StreamWriter(stream) { AutoFlush = true });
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
}
