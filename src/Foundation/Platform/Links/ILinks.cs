namespace Velvetine;

/// <summary>Opens addresses outside the game. One of another kind than asked for is logged and stays shut.</summary>
public interface ILinks
{
    /// <summary>A web page or a mail.</summary>
    void Open(string? url);

    void OpenWebPage(string? url);

    void OpenAppSettings();
}
