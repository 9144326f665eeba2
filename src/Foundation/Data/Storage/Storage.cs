using Newtonsoft.Json;

namespace Velvetine;

/// <summary>The player's progress: the records that are synchronised with the server.</summary>
public sealed class Storage : MultipleItemsStorageBase
{
    const string ChatHistoryPrefix = "ChatHistoryData";

    readonly StorageMigrator _migrator;

    public Storage(string folder) : base(folder, "data")
    {
        _migrator = new(folder);
        Load();
    }

    public SsaPublicPlayerState GetFullState() => GetState(_ => true);

    /// <summary>Every item but the chat histories whose keys are not among <paramref name="ids"/>.</summary>
    public SsaPublicPlayerState GetPartialState(IEnumerable<string> ids)
    {
        var named = ids.ToHashSet();
        return GetState(key => !key.StartsWith(ChatHistoryPrefix, StringComparison.Ordinal) || named.Contains(key));
    }

    /// <summary>
    /// Replaces the whole content with the server's; records fetched earlier no longer belong to the store.
    /// Throws, and changes nothing, when the state can't be read or written.
    /// </summary>
    public void SaveStateToFileSystem(SsaRestLongUserState state)
    {
        var texts = state.playerState
            .Where(entry => !StateKeys.IsMetadataKey(entry.Key))
            .ToDictionary(entry => entry.Key, entry => Compact(entry.Key, entry.Value));
        StorageMigrator.SetVersion(texts);

        var previous = Items;
        SetItems(texts);
        if (!Write() && !IsDeleted)
        {
            Items = previous;
            throw new IOException($"The server's state can't be written to {SavePath}");
        }

        // The replaced state must not come back.
        SafeFile.Delete(BackupPath);
    }

    public override void DeleteData()
    {
        base.DeleteData();
        _migrator.DeleteLegacyFiles();
    }

    protected override void CreateEmptyData() => ApplyLoadedData("{}");

    protected override void ApplyLoadedData(string data) => SetItems(_migrator.Migrate(Json.Members(data)));

    SsaPublicPlayerState GetState(Func<string, bool> includes)
    {
        var state = new SsaPublicPlayerState();
        foreach (var (key, item) in Items.Where(entry => includes(entry.Key)).ToArray())
        {
            item.Capture();
            if (item.Text != null)
                state[key] = item.Text;
        }
        return state;
    }

    static string Compact(string key, string text)
    {
        try
        {
            return Json.Parse(text).ToString(Formatting.None);
        }
        catch (Exception e)
        {
            throw new InvalidDataException($"The item {key} of the server's state can't be read: {e.Message}", e);
        }
    }
}
