namespace Velvetine;

/// <summary>The account's share of the preferences.</summary>
public static class Preferences
{
    public static string UserId
    {
        get => AppPlayerPrefs.GetString(nameof(UserId));
        set => Game.Platform.Preferences.Set(nameof(UserId), value);
    }

    public static void Save() => AppPlayerPrefs.Save();

    public static void ResetProfile()
    {
        AppPlayerPrefs.DeleteAll();
        Save();
    }
}
