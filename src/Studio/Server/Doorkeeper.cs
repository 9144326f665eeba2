using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Velvetine.Studio;

/// <summary>
/// Every user of this machine can reach the loopback address, and so can any page open in a browser. A private server
/// therefore answers only who knows its secret. Browsers show an address to other programs, so the pages have a key of
/// their own, which opens nothing else.
/// </summary>
sealed class Doorkeeper(string address, bool isPrivate)
{
    readonly string? _pageKey = isPrivate ? NewKey() : null;

    public string? Secret { get; } = isPrivate ? NewKey() : null;

    public Doorstep Step { get; } = new();

    public string PagesAddress => _pageKey == null ? address : $"{address}/{_pageKey}";

    /// <summary>The page that is asked for, null for everything else.</summary>
    /// <exception cref="StudioError">The sender may not have what it asks for.</exception>
    public WebPage? Admit(HttpRequest request, string path)
    {
        var page = PageAt(path);
        var isForeign = request.Headers.Origin is [var origin, ..] && !(page != null && origin == $"http://{request.Host}");
        if (isForeign || request.Host.Host is not ("127.0.0.1" or "localhost"))
            throw Refusal("only programs on this machine are served");
        if (page == null && Secret != null && !Matches(request.Headers.Authorization, $"Bearer {Secret}"))
            throw Refusal("only the game that started this server is served");
        Step.LetIn(request.HttpContext.Connection.Id);
        return page;
    }

    WebPage? PageAt(string path)
    {
        if (_pageKey == null)
            return WebPage.Find(path);
        return path.Split('/', 2) is [var key, var page] && Matches(key, _pageKey) ? WebPage.Find(page) : null;
    }

    static string NewKey() => RandomNumberGenerator.GetHexString(48, lowercase: true);

    static bool Matches(string? given, string expected) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(given ?? ""), Encoding.UTF8.GetBytes(expected));

    static StudioError Refusal(string why) => new("FORBIDDEN", why, StatusCodes.Status403Forbidden);
}
