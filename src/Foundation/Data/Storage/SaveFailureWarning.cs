namespace Velvetine;

/// <summary>Tells the player, once in a run, that progress no longer reaches the disk.</summary>
public sealed class SaveFailureWarning
{
    readonly Storage _storage;

    public SaveFailureWarning(Storage storage)
    {
        _storage = storage;
        storage.OnWriteFailed += WarnSoon;
    }

    // Not at once: a save may be part of opening or closing a screen, or of closing the game.
    void WarnSoon(Exception cause)
    {
        _storage.OnWriteFailed -= WarnSoon;
        Time.After(0, () => Warn(cause));
    }

    static void Warn(Exception cause)
    {
        var reason = cause.Message.Split(" : ")[0]; // without the file, which the system appends
        var body = "txt_saving_failed".Localize(new LocPair("folder", Game.Platform.DataFolder), new("cause", reason));
        UniversalPopUpView.ShowWarning(UniversalPopUpView.BundlesDiskStorageErrorPopup, body, "title_saving_failed");
    }
}
