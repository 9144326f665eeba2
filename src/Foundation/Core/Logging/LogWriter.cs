namespace Velvetine;

/// <summary>Copies the log into a file, from whichever thread it is written.</summary>
public abstract class LogWriter : IDisposable
{
    public virtual void Dispose() => Log.Written -= Write;

    protected void StartListening() => Log.Written += Write;

    protected abstract string Format(LogLevel level, string text, string stackTrace);

    protected abstract void AppendLine(string text);

    void Write(LogLevel level, string text, string stackTrace)
    {
        try
        {
            AppendLine(Format(level, text, stackTrace));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ObjectDisposedException)
        {
            // A full disk must not turn every log line into another failure.
            Console.Error.WriteLine(text);
        }
    }
}
