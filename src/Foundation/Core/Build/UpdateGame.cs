namespace Velvetine;

/// <summary>Leads to where a newer version is to be had.</summary>
public static class UpdateGame
{
    public static void OpenStorePage() =>
        Game.Links.Open(Game.Client.FillInAddress(AppSettings.Instance.ExternalsSettings.AppStoreLink));
}
