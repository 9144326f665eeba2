namespace Velvetine;

/// <summary>Tells the player that content could not be loaded.</summary>
public static class Bundles
{
    /// <summary>Ends when the popup has closed; what a retry means is up to the caller.</summary>
    public static Task ShowBundlesErrorPopup(BundlesLoadingError error, bool retry)
    {
        var (subType, header, body) = error switch
        {
            BundlesLoadingError.Network => (UniversalPopUpView.BundlesNetworkErrorPopup, "title_warning", "txt_connection_error"),
            BundlesLoadingError.DiskStorage =>
                (UniversalPopUpView.BundlesDiskStorageErrorPopup, "title_warning_storage", "txt_not_enough_storage"),
            _ => (UniversalPopUpView.BundlesErrorPopup, "error_title", "error_desc"),
        };
        var button = retry ? "error_retry" : "btn_continue";
        return UniversalPopUpView.ShowWarning(subType, body.Localize(), header, button).ClosedAsync;
    }
}
