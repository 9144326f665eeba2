namespace Velvetine;

/// <summary>Tells the player, once in a run, that progress no longer reaches the disk.</summary>
public sealed class SaveFailureWarning
{
    const float SecondsToRecover = 2;

    readonly Storage _storage;

    public SaveFailureWarning(Storage storage)
    {
        _storage = storage;
        storage.OnWriteFailed += TryAgainSoon;
    }

    // Not at once: a save may be part of opening or closing a screen, or of closing the game, and the trouble may pass.
    void TryAgainSoon(Exception cause)
    {
        _storage.OnWriteFailed -= TryAgainSoon;
        Time.After(SecondsToRecover, () =>
        {
            if (_storage.Save())
                _storage.OnWriteFailed += TryAgainSoon;
            else
                Warn(cause);
        });
    }

    static void Warn(Exception cause)
    {
        var reason = cause.Message.Split(" : ")[0].TrimEnd('.'); // without the file, which the system appends
        var body = "txt_saving_failed".Localize(new LocPair("folder", Game.Platform.DataFolder), new("cause", reason));
        UniversalPopUpView.ShowWarning(UniversalPopUpView.BundlesDiskStorageErrorPopup, body, "title_saving_failed");
    }
}
