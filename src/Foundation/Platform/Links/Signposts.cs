using System.Net;
using System.Security.Cryptography;

namespace Velvetine;

/// <summary>
/// Lead a browser to an address that may hold a key. Every user of this machine can read the command line with which a
/// browser starts, so it names only a small file, which nobody but the player can open and which soon goes again.
/// </summary>
public sealed class Signposts : IDisposable
{
    const string Prefix = "velvetine-signpost-";
    const float StandingSeconds = 120; // a browser may take long to start

    // Packaged browsers see neither hidden folders nor those for temporary files.
    static readonly string Folder =
        Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);

    readonly HashSet<string> _standing = [];

    /// <summary>The path of a page that leads on at once.</summary>
    public string Raise(Uri address)
    {
        Array.ForEach(Directory.GetFiles(Folder, $"{Prefix}*.html").Except(_standing).ToArray(), Remove); // a kill left them
        var path = Path.Combine(Folder, $"{Prefix}{RandomNumberGenerator.GetHexString(32, lowercase: true)}.html");
        _standing.Add(path);
        Time.After(StandingSeconds, () => Remove(path));

        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) // where the folder is closed to others
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var page = new StreamWriter(path, options);
        var url = WebUtility.HtmlEncode(address.AbsoluteUri);
        page.Write($"""
            <!doctype html>
            <meta charset="utf-8">
            <meta http-equiv="refresh" content="0; url={url}">
            <title>Velvetine</title>
            <a href="{url}">Velvetine</a>
            """);
        return path;
    }

    public void Dispose() => Array.ForEach(_standing.ToArray(), Remove);

    void Remove(string path)
    {
        _standing.Remove(path);
        Log.Guard(() => File.Delete(path));
    }
}
