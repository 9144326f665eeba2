namespace Velvetine;

/// <summary>The web shop. Its addresses are filled in by <see cref="Client.FillInAddress"/>.</summary>
[BalanceConfig(FirebaseNames.TopUpsConfig)]
public sealed class TopUpsConfig : ConfigBase, IValidation
{
    public bool enabled = true;
    public bool isProfileButtonEnabled = true;
    public bool isAndroidReminderEnabled;
    public float timeBetweenUpdatesSeconds;
    public string? url;
    public string? showcaseUrl;

    public bool IsValid()
    {
        var fault = this switch
        {
            { enabled: false } => null,
            { url: null or "" } => "Url is null or empty",
            { timeBetweenUpdatesSeconds: <= 0 } => "timeBetweenUpdatesSeconds is zero or negative",
            { isAndroidReminderEnabled: true, showcaseUrl: null or "" } =>
                "Android reminder is enabled, but showcase Url is empty",
            _ => null,
        };
        return Passes(fault, nameof(TopUpsConfig));
    }
}
