namespace Velvetine;

/// <summary>Stands in for the publisher's kit, and notes its calls in the analytics file.</summary>
public sealed class DesktopPublisherKit(AnalyticsFile log) : IPublisherKit
{
    KorbSettingsVO? _settings;

    public bool IsInitialized => _settings != null;
    public string UserId { get; set; } = "";

    /// <summary>A desktop install comes from no campaign.</summary>
    public Dictionary<string, object> ConversionData { get; set; } = new() { ["af_status"] = "Organic" };

    /// <summary>What making an invite link fails with, while it is set.</summary>
    public string? InviteLinkError { get; set; }

    public void Initialize(KorbSettingsVO settings)
    {
        _settings = settings;
        log.Write("publisher", $"started for app {settings.KorbCreds.AppServiceId} on {settings.KorbPlatformAndroid}");
    }

    public Task<IReadOnlyDictionary<string, object>> GetConversionData() =>
        Task.FromResult<IReadOnlyDictionary<string, object>>(ConversionData);

    public Task<string> GenerateInviteLink(string? brandDomain)
    {
        if (InviteLinkError != null)
            return Task.FromException<string>(new IOException(InviteLinkError));

        var domain = brandDomain.IsNullOrEmpty() ? "velvetine.example" : brandDomain;
        var link = $"https://{domain}/{_settings?.AppsflyerSettings.AppInviteOneLinkID}?referrer={Uri.EscapeDataString(UserId)}";
        log.Write("publisher", $"invite link {link}");
        return Task.FromResult(link);
    }

    public void ShowShowcase() => SystemDialog.Ask<bool>(answer => [
        Ui.Sign(Icons.Storefront),
        Ui.PopupTitle("showcase_dialog_title"),
        Ui.PopupBody("showcase_dialog_body"),
        Ui.Buttons([Ui.QuietButton("popup_OK_button", () => answer(true)).AsWayOut()]),
    ]).Forget();
}
