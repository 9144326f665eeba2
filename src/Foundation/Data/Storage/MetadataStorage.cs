using System.Globalization;
using Newtonsoft.Json;

namespace Velvetine;

/// <summary>What ties this device's save to the server's copy. The setters don't write the file.</summary>
public sealed class MetadataStorage : StorageBase
{
    public const string StateVersion = "0.0.1";

    readonly ITimeManager _time;
    Metadata _metadata;

    /// <param name="newDeviceId">Kept only when there is no file yet.</param>
    public MetadataStorage(string folder, ITimeManager time, string newDeviceId) : base(folder, "metadata")
    {
        _time = time;
        _metadata = new() { DeviceId = newDeviceId };
        Load();
    }

    public string? token { get => _metadata.Token; set => _metadata.Token = value; }
    public string? deviceId { get => _metadata.DeviceId; set => _metadata.DeviceId = value; }
    public string? userId { get => _metadata.UserId; set => _metadata.UserId = value; }

    /// <summary>The last state that the server confirmed.</summary>
    public long stateId { get => _metadata.StateId; set => _metadata.StateId = value; }

    /// <summary>The server was asked to delete the profile, and has not said since that it still has it.</summary>
    public bool isArchiveRequested { get => _metadata.IsArchiveRequested; set => _metadata.IsArchiveRequested = value; }

    public SsaSNType socialNetworkType => _metadata.SnInfo?.type ?? SsaSNType.NONE;

    /// <summary>The game has started from a backup that is older than the server's copy.</summary>
    public bool IsServerAhead { get; private set; }

    /// <summary>
    /// The state id must not speak for a save that is gone, or what is left would be uploaded over the server's copy.
    /// This file is written with every upload, so a backup that is older than it has been overtaken.
    /// </summary>
    public void DisownLostSave(Storage storage)
    {
        if (stateId == 0)
            return;

        IsServerAhead = storage.IsBackupRestored && storage.WrittenAt <= WrittenAt;
        if (!IsServerAhead && !storage.IsFileMissing)
            return;

        stateId = 0;
        Save();
    }

    public SsaPublicPlayerState GetStateCopyWithMetadata(SsaPublicPlayerState state) => new(state)
    {
        [StateKeys.Version] = StateVersion,
        [StateKeys.LastSaved] = _metadata.LastSaveDate.ToString("o", CultureInfo.InvariantCulture),
    };

    /// <summary>
    /// Always moves forward, also over a restart with an earlier clock: in a conflict with the device's own earlier upload,
    /// the later date must win.
    /// </summary>
    public void UpdateLastSavedDate()
    {
        _metadata.LastSaveDate = _time.UtcNow > _metadata.LastSaveDate ? _time.UtcNow : _metadata.LastSaveDate.AddTicks(1);
        Save();
    }

    public void ApplyMetadataFromState(SsaRestLongUserState stateToApply)
    {
        _metadata.StateId = stateToApply.stateId;
        _metadata.LastSaveDate = stateToApply.playerState.GetLastSaveDate();
        _metadata.SnInfo = stateToApply.sn ?? new();
        Save();
    }

    protected override void CreateEmptyData() => Save();

    protected override void ApplyLoadedData(string data) => _metadata = Json.Read<Metadata>(data);

    protected override byte[] GetSaveData() => Gzip.Compress(Json.Write(_metadata));

    /// <summary>The field names are keys in the file.</summary>
    public sealed class Metadata
    {
        public string? Token;
        public string? DeviceId;
        public string? UserId;
        public long StateId;
        public SsaSnInfo? SnInfo;
        public DateTime LastSaveDate;

        [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
        public bool IsArchiveRequested;
    }
}
