namespace Velvetine;

/// <summary>Opens the player's mail program on a prepared mail. Sending it is up to the player.</summary>
public static class EmailController
{
    public static void SendMessage(string subject, string body, params string?[] recipients)
    {
        var to = string.Join(',', recipients.Select(address => Uri.EscapeDataString(address ?? "").Replace("%40", "@")));
        Game.Links.Open($"mailto:{to}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
    }
}
