namespace Velvetine;

/// <summary>Asks, in the first session, whether the content may be downloaded, until the answer is yes.</summary>
public sealed class InternetTrafficPopupManager(Player player, GameBalance balance)
{
    readonly InternetTrafficPopupConfig _config = balance.InternetTrafficPopupConfig;

    public async Task ShowPopupIfNeeded()
    {
        if (!player.IsFirstSession || !_config.isEnabled)
            return;
        while (!await AskForDownload())
            await ShowGameWontStartPopup();
    }

    async Task<bool> AskForDownload()
    {
        var isApproved = false;
        var popup = UniversalPopUpView.Create(UniversalPopUpView.InternetTrafficConfirmPopup);
        popup.ShowMessagePopupTwoButtons("update_ios_desc".Localize(new LocPair("size", _config.megabytesToDownload)),
            "cancel_button".Localize(), null, "button_download".Localize(), () => isApproved = true);
        popup.SetImage(Icons.CloudArrowDown);
        await popup.ClosedAsync;
        return isApproved;
    }

    static Task ShowGameWontStartPopup() => UniversalPopUpView
        .ShowWarning(UniversalPopUpView.GameWontStartPopup, "update_ios_warning".Localize(), "conflict_warning").ClosedAsync;
}

/// <summary>Whether to ask before the first download, and the size to name.</summary>
[BalanceConfig(FirebaseNames.InternetTrafficPopupConfig)]
public sealed class InternetTrafficPopupConfig : ConfigBase
{
    public bool isEnabled;
    public float megabytesToDownload;
}
