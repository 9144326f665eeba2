namespace Velvetine.Ink;

/// <summary>A story or a saved state that can't be read, or a story error that nobody listens for.</summary>
public sealed class StoryException(string message, Exception? cause = null) : Exception(message, cause);

public enum StoryErrorType
{
    /// <summary>The story goes on.</summary>
    Warning,

    /// <summary>The story has ended.</summary>
    Error,
}
