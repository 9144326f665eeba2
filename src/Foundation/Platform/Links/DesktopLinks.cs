using System.ComponentModel;
using System.Diagnostics;

namespace Velvetine;

/// <summary>Hands addresses to the desktop's browser and mail program, and keeps a list of them.</summary>
public sealed class DesktopLinks : ILinks, IDisposable
{
    const string LogChannel = "Links";

    /// <summary>Opens an address or a file. Tests and scripts go without, and look at <see cref="Opened"/> instead.</summary>
    public Action<string>? Opener { get; set; }

    public List<string> Opened { get; } = [];

    public static void OpenWithSystem(string target) =>
        Process.Start(new ProcessStartInfo(target) { UseShellExecute = true })?.Dispose();

    public void Open(string? url) => Open(url, "http", "https", "mailto");

    public void OpenWebPage(string? url) => Open(url, "http", "https");

    /// <summary>A desktop has no settings page for a program, so the request is only noted.</summary>
    public void OpenAppSettings() => Opened.Add("app-settings:");

    public void Dispose() => Signposts.Clear();

    void Open(string? url, params string[] schemes)
    {
        // Addresses come from remote settings, and a desktop's opener would just as well start a program.
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || !schemes.Contains(address.Scheme))
        {
            Tessel.LogError($"'{url}' is neither a web nor a mail address, not opening it", LogChannel);
            return;
        }
        Opened.Add(url);
        if (Opener != null)
            HandTo(Opener, address);
    }

    void HandTo(Action<string> opener, Uri address)
    {
        try
        {
            var isOwnPage = address.IsLoopback && address.Scheme != "mailto"; // the studio's, with a key in its address
            opener(isOwnPage ? Signposts.Raise(address) : address.AbsoluteUri);
        }
        catch (Win32Exception e)
        {
            Tessel.LogError($"No program on this machine opens {address.Scheme} addresses ({e.NativeErrorCode})", LogChannel);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Tessel.LogError($"The browser can't be led to the page: {e.Message}", LogChannel);
        }
    }
}
