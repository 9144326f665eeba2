using System.Text.Json;

namespace Velvetine.Studio;

/// <summary>Records by key, each in a file that is replaced whole or not at all. Without a folder they live in memory.</summary>
sealed class RecordFolder<T> where T : class
{
    readonly string? _folder;
    readonly OrderedDictionary<string, T> _records = [];

    public RecordFolder(string? folder, Action<string> log)
    {
        _folder = folder;
        if (folder == null)
            return;

        foreach (var file in PrivateFolder.Create(folder).GetFiles("*.json").OrderBy(file => file.LastWriteTimeUtc))
        {
            try
            {
                _records[Path.GetFileNameWithoutExtension(file.Name)] = StudioJson.Read<T>(SafeFile.ReadText(file.FullName));
            }
            catch (JsonException e)
            {
                log($"{file.FullName} can't be read ({e.Message}), setting it aside");
                SafeFile.Move(file.FullName, file.FullName + ".damaged");
            }
        }
    }

    /// <summary>The record written last comes last.</summary>
    public IReadOnlyList<T> All => _records.Values;

    public T? Find(string key) => _records.GetValueOrDefault(key);

    /// <summary>The key becomes a file name, so it must be one that the server made.</summary>
    public T Save(string key, T record)
    {
        if (_folder != null)
            SafeFile.Write(PathOf(key), StudioJson.Write(record));
        _records.Remove(key);
        return _records[key] = record;
    }

    public void Delete(string key)
    {
        if (_folder != null)
            SafeFile.Delete(PathOf(key));
        _records.Remove(key);
    }

    string PathOf(string key) => Path.Combine(_folder!, key + ".json");
}
