namespace Velvetine;

/// <summary>Turns a failed content load into a log line and the fitting error popup.</summary>
public static class ContentLoaderErrorHandler
{
    const string ErrorSource = "Bundle Manager";
    const string LogChannel = "ChatContentLoader";

    /// <summary>Ends when the player has closed the popup. A failure without an exception gets the generic one.</summary>
    public static Task HandleExceptionPopup(Exception? exception) =>
        Bundles.ShowBundlesErrorPopup(exception is null ? BundlesLoadingError.Unknown : LogException(exception), retry: false);

    public static BundlesLoadingError LogException(Exception exception)
    {
        var cause = exception is NetworkException ? exception : exception.InnerException ?? exception;
        var (error, text) = cause switch
        {
            NetworkException network => (BundlesLoadingError.Network, network.description),
            NoDiskSpaceException => (BundlesLoadingError.DiskStorage, exception.ToString()),
            MissingContentException => (BundlesLoadingError.MissingContent, exception.ToString()),
            OperationCanceledException => (BundlesLoadingError.LoadCancelled, null),
            _ => (BundlesLoadingError.Unknown, $"[{ErrorSource}] Unknown exception loading bundles, message: {cause}"),
        };
        if (!text.IsNullOrEmpty())
            Tessel.LogError(text, LogChannel);
        return error;
    }
}
