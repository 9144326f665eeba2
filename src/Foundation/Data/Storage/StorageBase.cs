using System.Buffers.Text;
using System.Text;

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
    public string TempPath => SavePath + ".temp";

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
        File.Delete(TempPath);
        File.Delete(BackupPath + DamagedSuffix);
        File.Delete(SavePath + DamagedSuffix);
        File.Delete(BackupPath);
        File.Delete(SavePath);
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
            WriteTemporaryFile(GetSaveData());
            if (File.Exists(SavePath))
                File.Replace(TempPath, SavePath, BackupPath);
            else
                File.Move(TempPath, SavePath);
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

    /// <summary>Saves hold the server's token and personal data, so other users of the machine can't read them.</summary>
    protected static FileStream OpenPrivately(string path, FileMode mode)
    {
        var options = new FileStreamOptions { Mode = mode, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        return new(path, options);
    }

    void WriteTemporaryFile(byte[] gzip)
    {
        var text = new byte[Base64.GetMaxEncodedToUtf8Length(gzip.Length)];
        Base64.EncodeToUtf8(gzip, text, out _, out _);

        File.Delete(TempPath);
        using var file = OpenPrivately(TempPath, FileMode.CreateNew);
        file.Write(text);
        file.Write(Encoding.ASCII.GetBytes($";{text.Length}"));
        file.Flush(flushToDisk: true);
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
        var parts = File.ReadAllText(path).Split(';', 2);
        if (parts is [var text, var length] && !(int.TryParse(length, out var expected) && expected == text.Length))
            Tessel.LogError($"Save file size mismatch - {path}", LogChannel);
        return Gzip.DecompressBase64(parts[0]);
    }

    /// <summary>Out of the next write's way, so that support can still rescue it.</summary>
    static void KeepDamaged(string path)
    {
        if (File.Exists(path))
            Log.Guard(() => File.Move(path, path + DamagedSuffix, overwrite: true));
    }

    void RestoreBackup()
    {
        try
        {
            File.Move(BackupPath, SavePath, overwrite: true);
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
