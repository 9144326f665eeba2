using System.ComponentModel;
using System.Diagnostics;

namespace Velvetine;

/// <summary>Hands addresses to the desktop's browser and mail program, and keeps a list of them.</summary>
public sealed class DesktopLinks : ILinks
{
    const string LogChannel = "Links";

    /// <summary>Off for tests and scripted runs, which look at <see cref="Opened"/> instead.</summary>
    public bool UsesSystemOpener { get; set; }

    public List<string> Opened { get; } = [];

    public void Open(string? url) => Open(url, "http", "https", "mailto");

    public void OpenWebPage(string? url) => Open(url, "http", "https");

    /// <summary>A desktop has no settings page for a program, so the request is only noted.</summary>
    public void OpenAppSettings() => Opened.Add("app-settings:");

    void Open(string? url, params string[] schemes)
    {
        // Addresses come from remote settings, and a desktop's opener would just as well start a program.
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || !schemes.Contains(address.Scheme))
        {
            Tessel.LogError($"'{url}' is neither a web nor a mail address, not opening it", LogChannel);
            return;
        }
        Opened.Add(url);
        if (UsesSystemOpener)
            HandToSystem(address);
    }

    static void HandToSystem(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Win32Exception e)
        {
            Tessel.LogError($"No program on this machine opens {address.Scheme} addresses ({e.NativeErrorCode})", LogChannel);
        }
    }
}
