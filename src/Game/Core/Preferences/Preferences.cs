namespace Velvetine;

/// <summary>The account's share of the preferences.</summary>
public static class Preferences
{
    public static string UserId
    {
        get => AppPlayerPrefs.GetString(nameof(UserId));
        set => Game.Platform.Preferences.Set(nameof(UserId), value);
    }

    public static void Save()
    {
        try
        {
            AppPlayerPrefs.Save();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Save Error: {e}");
        }
    }

    public static void ResetProfile()
    {
        AppPlayerPrefs.DeleteAll();
        Save();
    }
}
