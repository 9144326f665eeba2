using System.Security.Cryptography;
using System.Text;

namespace Velvetine.Studio;

/// <summary>The sender of a request whose token was good.</summary>
sealed record Caller(string Token, Device Device, Profile Profile);

/// <summary>Keeps profiles, the devices that play them and their tokens. Not thread-safe: the server takes turns.</summary>
sealed class ProfileStore
{
    const int TokensPerDevice = 8;
    const int DevicesPerProfile = 32;
    const int MaxProfiles = 256;
    const long MaxCharacters = 8L * StudioRequest.MaxBytes;

    readonly RecordFolder<Profile> _profiles;
    readonly RecordFolder<Device> _devices;
    long _lastStateId;

    public ProfileStore(string? folder, Action<string> log)
    {
        _profiles = new(folder == null ? null : Path.Combine(folder, "profiles"), log);
        _devices = new(folder == null ? null : Path.Combine(folder, "devices"), log);
        _lastStateId = _profiles.All.Select(profile => profile.StateId).DefaultIfEmpty().Max();
    }

    /// <summary>The profile changed last comes last.</summary>
    public IReadOnlyList<Profile> Profiles => _profiles.All;

    /// <summary>Gives the device a new token, and a new profile if it has none.</summary>
    public Caller Install(string deviceId)
    {
        var known = _devices.Find(Digest(deviceId));
        var profile = _profiles.Find(known?.UserId ?? "") ?? Save(NewProfile());
        var token = RandomNumberGenerator.GetHexString(48, lowercase: true);
        var kept = known?.UserId == profile.UserId ? known.TokenDigests.TakeLast(TokensPerDevice - 1) : [];
        return new(token, Save(new Device(Digest(deviceId), profile.UserId, [.. kept, Digest(token)])), profile);
    }

    public Caller Authenticate(StudioRequest request)
    {
        var token = request.Optional("ssaToken") ?? "";
        var digest = Digest(token);
        return _devices.All.FirstOrDefault(device => device.TokenDigests.Contains(digest)) is { } device
            && _profiles.Find(device.UserId) is { } profile
            ? new(token, device, profile)
            : throw new StudioError("WRONG_TOKEN", status: 401);
    }

    public Profile? Holding(SocialAccount account) => Profiles.FirstOrDefault(profile => profile.Account == account);

    /// <summary>What this profile's player left with an account, unless somebody has gone on with it.</summary>
    public Profile? LeftBehindBy(Profile profile) =>
        Profiles.FirstOrDefault(other => other.StateId == profile.LeftStateId && !IsPlayed(other));

    public bool IsPlayed(Profile profile) => DevicesOf(profile.UserId) is not [];

    public Profile Save(Profile profile) => _profiles.Save(profile.UserId, profile);

    /// <summary>Saves under a state id that no other state has, so that an id names one choice in any conflict.</summary>
    public Profile SaveNewState(Profile profile)
    {
        var others = Profiles.Where(other => other.UserId != profile.UserId);
        return others.Append(profile).Sum(it => it.Length) <= MaxCharacters
            ? Save(profile with { StateId = ++_lastStateId })
            : throw StudioError.TooLarge("all that is kept here");
    }

    /// <summary>From now on the caller's device plays this profile. The one that it leaves goes if nobody can return to it.</summary>
    public Caller Move(Caller caller, Profile profile)
    {
        var moved = new Caller(caller.Token, Save(caller.Device with { UserId = profile.UserId }), profile);
        if (caller.Profile.Account == null && !IsPlayed(caller.Profile))
            Delete(caller.Profile);
        return moved;
    }

    /// <summary>Its account goes on with another profile. Without a device, nobody could return to this one.</summary>
    public void TakeAccount(Profile profile)
    {
        if (IsPlayed(profile))
            SaveNewState(profile with { Account = null, HasLostAccount = profile.StateId != 0 });
        else
            Delete(profile);
    }

    public void Delete(Profile profile)
    {
        _profiles.Delete(profile.UserId);
        DevicesOf(profile.UserId).ForEach(device => _devices.Delete(device.Id));
    }

    /// <summary>Whoever has never uploaded anything makes room for another player, and loses nothing by it.</summary>
    public Profile NewProfile()
    {
        if (Profiles.Count >= MaxProfiles)
        {
            Delete(Profiles.FirstOrDefault(profile => profile is { StateId: 0, Account: null, Payments: [] })
                ?? throw new StudioError("TOO_MANY_PLAYERS", status: 503));
        }
        return new(RandomNumberGenerator.GetHexString(16, lowercase: true));
    }

    Device Save(Device device)
    {
        _devices.Save(device.Id, device);
        DevicesOf(device.UserId).SkipLast(DevicesPerProfile).ToList().ForEach(old => _devices.Delete(old.Id));
        return device;
    }

    /// <summary>The one used last comes last.</summary>
    List<Device> DevicesOf(string userId) => [.. _devices.All.Where(device => device.UserId == userId)];

    // A device id opens its profile as a token does, so neither is stored as it came.
    static string Digest(string secret) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}
