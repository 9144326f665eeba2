namespace Velvetine;

/// <summary>A saved record that is told once after it was read or created.</summary>
public interface IStorageOnLoadCallback
{
    void OnLoad();
}

/// <summary>A saved record that is told right before it is turned into JSON.</summary>
public interface IStorageOnSaveCallback
{
    void OnSave();
}

/// <summary>A large saved record that spares the saves its serialisation while it hasn't changed.</summary>
public interface IStorageRevision
{
    /// <summary>Must differ after every change of the record, or that change is not saved.</summary>
    long Revision { get; }
}

/// <summary>One item of a save file: its last good JSON, and the live record once somebody has fetched it.</summary>
sealed class StoredItem(string key, string? text = null)
{
    const string LogChannel = "MultipleItemsStorageBase";

    byte[]? _compressed;
    long? _revision;

    /// <summary>Null for a new record that has not been captured yet.</summary>
    public string? Text { get; private set; } = text;

    public object? Record { get; set; }

    /// <summary>The item as a member of the file's JSON object.</summary>
    public byte[] Compressed => _compressed ??= Gzip.Compress($"{Json.Write(key)}:{Text}");

    /// <summary>Brings the text up to date with the record. One that fails must not keep the others from being saved.</summary>
    public void Capture()
    {
        if (Record == null || (Record is IStorageRevision tracked && tracked.Revision == _revision))
            return;

        try
        {
            (Record as IStorageOnSaveCallback)?.OnSave();
            var current = Json.Write(Record);
            _revision = (Record as IStorageRevision)?.Revision;
            if (current != Text)
            {
                Text = current;
                _compressed = null;
            }
        }
        catch (Exception e)
        {
            Tessel.LogError($"{key} can't be saved, keeping its last good state: {e}", LogChannel);
        }
    }
}
