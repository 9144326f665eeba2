using System.Text;

namespace Velvetine;

/// <summary>
/// A save file of many records, each under its class's short name and a suffix. Items that nobody fetches are written
/// back as they were read.
/// </summary>
public abstract class MultipleItemsStorageBase(string folder, string fileName) : StorageBase(folder, fileName)
{
    const string LogChannel = nameof(MultipleItemsStorageBase);

    static readonly byte[] Opening = Gzip.Compress("{"), Comma = Gzip.Compress(","), Closing = Gzip.Compress("}");

    /// <summary>Where items go that no longer fit their class, one per line, so that support can still rescue them.</summary>
    public string UnreadablePath => SavePath + ".unreadable";

    private protected Dictionary<string, StoredItem> Items { get; set; } = [];

    /// <summary>The live record, the same one on every call. Change it in place; it is written with the next save.</summary>
    public T GetOrNew<T>(string suffix = "") where T : class, new()
    {
        var key = typeof(T).Name + suffix;
        if (!Items.TryGetValue(key, out var item))
            Items[key] = item = new(key);

        if (item.Record == null)
        {
            item.Record = Read<T>(key, item.Text) ?? new T();
            (item.Record as IStorageOnLoadCallback)?.OnLoad();
        }
        return (T)item.Record;
    }

    public void RemoveSaveIfContains<T>(string suffix = "") => Items.Remove(typeof(T).Name + suffix);

    public void SetAside(string key, string? json)
    {
        using var file = SafeFile.OpenPrivately(UnreadablePath, FileMode.Append);
        file.Write(Encoding.UTF8.GetBytes($"{{{Json.Write(key)}:{json}}}\n"));
        file.Flush(flushToDisk: true);
    }

    public override void DeleteData()
    {
        base.DeleteData();
        SafeFile.Delete(UnreadablePath);
        Items = [];
    }

    protected override void CreateEmptyData() => Items = [];

    protected override void ApplyLoadedData(string data) => SetItems(Json.Members(data));

    protected void SetItems(Dictionary<string, string> texts) =>
        Items = texts.ToDictionary(item => item.Key, item => new StoredItem(item.Key, item.Value));

    protected override byte[] GetSaveData()
    {
        var gzip = new MemoryStream();
        gzip.Write(Opening);
        foreach (var item in Items.Values.ToArray())
        {
            item.Capture();
            if (item.Text == null)
                continue;

            if (gzip.Length > Opening.Length)
                gzip.Write(Comma);
            gzip.Write(item.Compressed);
        }
        gzip.Write(Closing);
        return gzip.ToArray();
    }

    T? Read<T>(string key, string? text) where T : class
    {
        try
        {
            return text == null ? null : Json.ReadOrNull<T>(text);
        }
        catch (Exception e)
        {
            Tessel.LogError($"StorageError: {e.Message}\n{key} is kept in {UnreadablePath} and starts afresh", LogChannel);
            SetAside(key, text);
            return null;
        }
    }
}
