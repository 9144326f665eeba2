namespace Velvetine;

/// <summary>
/// A save file that survives a kill at any instant: JSON as gzip and Base64, then ";" and the length of that text.
/// It is written beside its place and then swapped in, and the file it replaces stays as the backup.
/// </summary>
public abstract class StorageBase(string folder, string fileName)
{
    const string LogChannel = nameof(StorageBase);
    const string DamagedSuffix = ".damaged";

    readonly List<Action> _announcements = [];
    int _holds;

    /// <summary>The content did not reach the disk.</summary>
    public event Action<Exception>? OnWriteFailed;

    public string SavePath { get; } = Path.Combine(folder, fileName);
    public string BackupPath => SavePath + ".b";
    public string TempPath => SafeFile.TempPath(SavePath);

    /// <summary>Neither the file nor its backup could be read, and nothing has been written since.</summary>
    public bool IsFileMissing { get; private set; }

    /// <summary>The file could not be read, and the save before it has taken its place.</summary>
    public bool IsBackupRestored { get; private set; }

    /// <summary>By the file system's clock, so only to be compared with another file's.</summary>
    public DateTime WrittenAt => File.GetLastWriteTimeUtc(SavePath);

    public bool HasLastWriteFailed { get; private set; }

    protected bool IsDeleted { get; private set; }

    /// <summary>True once the content is on the disk; false while saves are held, and after a failure, which is logged.</summary>
    public bool Save() => _holds == 0 && Write();

    /// <summary>
    /// Makes several changes reach the disk together or not at all: nothing is written until the outermost scope ends,
    /// and then once. Never await inside it.
    /// </summary>
    public IDisposable HoldSaves() => new Hold(this);

    /// <summary>
    /// Runs at once or, inside <see cref="HoldSaves"/>, one time just before the write: listeners never see half a change,
    /// and what they change in turn is written with it.
    /// </summary>
    public void OnceComplete(Action announce)
    {
        if (_holds == 0)
            announce();
        else if (!_announcements.Contains(announce))
            _announcements.Add(announce);
    }

    /// <summary>Deletes the files and stops all later writes.</summary>
    public virtual void DeleteData()
    {
        IsDeleted = true;
        SafeFile.Delete(TempPath);
        SafeFile.Delete(BackupPath + DamagedSuffix);
        SafeFile.Delete(SavePath + DamagedSuffix);
        SafeFile.Delete(BackupPath);
        SafeFile.Delete(SavePath);
    }

    protected abstract void CreateEmptyData();

    protected abstract void ApplyLoadedData(string data);

    /// <summary>The JSON text to write, as gzip.</summary>
    protected abstract byte[] GetSaveData();

    protected void Load()
    {
        Directory.CreateDirectory(folder);
        if (TryLoadingFrom(SavePath))
            return;

        if (TryLoadingFrom(BackupPath))
        {
            IsBackupRestored = true;
            RestoreBackup();
            return;
        }

        IsFileMissing = true;
        KeepDamaged(SavePath);
        KeepDamaged(BackupPath);
        CreateEmptyData();
    }

    protected bool Write()
    {
        if (IsDeleted)
            return false;

        try
        {
            var text = Convert.ToBase64String(GetSaveData());
            SafeFile.Write(SavePath, $"{text};{text.Length}", BackupPath);
            IsFileMissing = false;
            HasLastWriteFailed = false;
            return true;
        }
        catch (Exception e)
        {
            Tessel.LogError($"Storage: saving done with exception: {e.Message}", LogChannel);
            HasLastWriteFailed = true;
            OnWriteFailed.RaiseGuarded(e);
            return false;
        }
    }

    bool TryLoadingFrom(string path)
    {
        if (!File.Exists(path))
            return false;

        string? data = null;
        try
        {
            data = LoadFromPath(path);
            if (data == "")
                return false;

            ApplyLoadedData(data);
            return true;
        }
        catch (Exception e)
        {
            var failure = data == null ? $"Exception while loading from {path}" : $"Error applying data from {path}:";
            Tessel.LogError($"{failure}\n{e}", LogChannel);
            return false;
        }
    }

    static string LoadFromPath(string path)
    {
        var parts = SafeFile.ReadText(path).Split(';', 2);
        if (parts is [var text, var length] && !(int.TryParse(length, out var expected) && expected == text.Length))
            Tessel.LogError($"Save file size mismatch - {path}", LogChannel);
        return Gzip.DecompressBase64(parts[0]);
    }

    /// <summary>Out of the next write's way, so that support can still rescue it.</summary>
    static void KeepDamaged(string path)
    {
        if (File.Exists(path))
            Log.Guard(() => SafeFile.Move(path, path + DamagedSuffix));
    }

    void RestoreBackup()
    {
        try
        {
            SafeFile.Move(BackupPath, SavePath);
        }
        catch (Exception e)
        {
            Tessel.LogError($"The backup can't replace {SavePath} ({e.Message}), going on with its content", LogChannel);
        }
    }

    void Announce()
    {
        while (_announcements is [var next, ..])
        {
            _announcements.RemoveAt(0);
            Log.Guard(next);
        }
    }

    sealed class Hold : IDisposable
    {
        StorageBase? _storage;

        public Hold(StorageBase storage)
        {
            _storage = storage;
            storage._holds++;
        }

        public void Dispose()
        {
            if (_storage == null)
                return;

            if (_storage._holds == 1)
                _storage.Announce();
            _storage._holds--;
            _storage.Save();
            _storage = null;
        }
    }
}
