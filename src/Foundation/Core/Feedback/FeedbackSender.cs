using System.Net;
using System.Net.Sockets;

namespace Velvetine;

/// <summary>Opens a mail to the support team that already holds what they need to find the player and the device.</summary>
public static class FeedbackSender
{
    public const string AppConfigLoaderSource = "app_config_loader";
    public const string SettingsSource = "settings";
    public const string RateUsSource = "rate_us";

    const string EmailSubject = "Velvetine";
    const string EmailSubjectAppConfigLoader = "Velvetine app_config_loader";
    const string EmailBody = "Hi Velvetine team! Here's a reason I'm writing to you:\n";
    const string NotAvailable = "Not available";

    // Not a plain flag: a reload drops the unfinished mail, and the flag would stay up for ever.
    static Game? _composingIn;

    /// <summary>Ignored while another mail is being put together.</summary>
    public static void SendFeedback(string feedbackSource)
    {
        if (_composingIn != Game.Instance)
            SendAlone(feedbackSource).Forget();
    }

    public static string NetworkIdOf(IEnumerable<IPAddress> addresses) =>
        addresses.FirstOrDefault(address => address.AddressFamily == AddressFamily.InterNetwork) is { } first
            ? string.Join('0', first.GetAddressBytes().Select(part => $"{part:000}"))
            : NotAvailable;

    static async Task SendAlone(string source)
    {
        _composingIn = Game.Instance;
        try
        {
            await Send(source);
        }
        finally
        {
            _composingIn = null;
        }
    }

    static async Task Send(string source)
    {
        var recipient = AppExternalUrlsConfig.Current.supportEmail;
        var subject = source == AppConfigLoaderSource ? EmailSubjectAppConfigLoader : EmailSubject;
        var device = Game.Platform.Device;
        var facts = $"""
            OS: {device.OperatingSystem}
            Build version: {ApplicationVersion.Label}
            Device model: {device.Model}
            User ID: {Game.Player.UserId}
            Linked account: {SsaSnInfo.GetSocialNetworkTypeName(Game.MetadataStorage.socialNetworkType)}
            Backend ID: {Game.MetadataStorage.userId}
            System Language: {device.SystemLanguage.EnglishName}
            App Language: {Game.LocalizationManager.CurrentLanguageCode}
            Feedback Source: {source}
            Region: {await OrNotAvailable(Region)}
            Network ID: {await OrNotAvailable(NetworkId)}

            """;
        EmailController.SendMessage(subject, $"{EmailBody}\n\n{facts}", recipient);
    }

    static async Task<string> Region() => (await Game.Client.GetConfigServerData()).countryCode ?? "";

    static async Task<string> NetworkId() => NetworkIdOf(await Work.Run(Game.Platform.Device.HostAddresses));

    // Players write when things are broken, so no fact may stand between them and the mail.
    static async Task<string> OrNotAvailable(Func<Task<string>> fact)
    {
        try
        {
            return await fact();
        }
        catch (Exception e)
        {
            Log.Warning($"A fact for the support mail is not available: {e.Message}");
            return NotAvailable;
        }
    }
}
