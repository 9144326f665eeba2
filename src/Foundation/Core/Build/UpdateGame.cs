namespace Velvetine;

/// <summary>Leads to where a newer version is to be had.</summary>
public static class UpdateGame
{
    public static void OpenStorePage() => Game.Links.Open(AppSettings.Instance.ExternalsSettings.AppStoreLink);
}
