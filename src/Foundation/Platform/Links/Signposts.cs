using System.Net;
using System.Security.Cryptography;

namespace Velvetine;

/// <summary>
/// Lead a browser to an address that may hold a key. Every user of this machine can read the command line with which a
/// browser starts, so it names only a small file, which nobody but the player can open and which soon goes again.
/// </summary>
public static class Signposts
{
    const string Prefix = "velvetine-signpost-";
    static readonly TimeSpan StandingTime = TimeSpan.FromMinutes(2); // a browser may take long to start

    // Packaged browsers see neither hidden folders nor those for temporary files.
    static readonly string Folder =
        Environment.GetFolderPath(Environment.SpecialFolder.UserProfile, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>The path of a page that leads on at once.</summary>
    public static string Raise(Uri address)
    {
        var path = Path.Combine(Folder, $"{Prefix}{RandomNumberGenerator.GetHexString(32, lowercase: true)}.html");
        // An alarm would end with the scene.
        new CancellationTokenSource(StandingTime).Token.Register(() => Log.Guard(() => File.Delete(path)));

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

    /// <summary>Removes all, also those of a game that was killed.</summary>
    public static void Clear() =>
        Log.Guard(() => Array.ForEach(Directory.GetFiles(Folder, $"{Prefix}*.html"), File.Delete));
}
