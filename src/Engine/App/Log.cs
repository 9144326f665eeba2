namespace Velvetine.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>The runtime's log. May be written and heard on any thread.</summary>
public static class Log
{
    /// <summary>Level, text and stack trace (empty unless an exception was logged).</summary>
    public static event Action<LogLevel, string, string>? Written;

    public static void Info(string text) => Written?.Invoke(LogLevel.Info, text, "");

    public static void Warning(string text) => Written?.Invoke(LogLevel.Warning, text, "");

    public static void Error(string text) => Written?.Invoke(LogLevel.Error, text, "");

    public static void Error(Exception exception) =>
        Written?.Invoke(LogLevel.Error, $"{exception.GetType().Name}: {exception.Message}", exception.ToString());

    /// <summary>Runs a callback whose failure must not stop its caller.</summary>
    public static void Guard(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Error(exception);
        }
    }

    /// <summary>Lets a task run on its own and logs its failure. Being cancelled is no failure.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception)
        {
            Error(exception);
        }
    }
}
