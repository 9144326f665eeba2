using System.Text;

namespace Velvetine.Studio;

/// <summary>Takes players' states, notices when two of them compete, and binds profiles to social accounts.</summary>
sealed class SyncService(ProfileStore store)
{
    const int Google = 1, Facebook = 3, AdvertisingId = 4;
    const int MaxChecksumDigits = 10;
    const int RememberedUploads = 4;

    sealed record FacebookLogin(string FacebookAccessToken, string FaceBookUserId);

    /// <summary>The upload of each device that met a conflict, until the device has chosen.</summary>
    readonly OrderedDictionary<string, Profile> _contested = [];

    public object Install(StudioRequest request) => Installed(store.Install(request.Text("deviceId")));

    public object GetState(StudioRequest request) => Installed(store.Authenticate(request));

    public object SetState(StudioRequest request)
    {
        var caller = store.Authenticate(request);
        var current = caller.Profile;
        var state = Merge([], request.GzippedJson<Dictionary<string, string?>>("state"));
        var uploaded = current with { StateId = request.Number("lastStateId"), State = state };

        if (current.HasLostAccount)
            return new { ifConflict = Conflict(uploaded, current) };
        if (current.StateId == 0 || current.StateId == uploaded.StateId)
            return new { ifBindOk = Sent(caller, store.SaveNewState(uploaded)) };

        _contested.Remember(caller.Device.Id, uploaded, RememberedUploads);
        return new { ifConflict = Conflict(uploaded, uploaded, current) };
    }

    public object SetPartialState(StudioRequest request)
    {
        var caller = store.Authenticate(request);
        var state = Merge(caller.Profile.State, request.Json<Dictionary<string, string?>>("state", StudioRequest.MaxBytes));
        return request.Number("lastStateId") == caller.Profile.StateId
            ? Sent(caller, store.SaveNewState(caller.Profile with { State = state }))
            : throw new StudioError("STATE_CONFLICT", status: 409);
    }

    public object ResolveConflict(StudioRequest request)
    {
        var caller = store.Authenticate(request);
        var (profile, selected) = (caller.Profile, request.Number("selectedStateId"));
        var upload = _contested.GetValueOrDefault(caller.Device.Id);
        if (selected == profile.StateId)
            profile = store.Save(profile with { HasLostAccount = false });
        else if (upload?.StateId == selected && upload.UserId == profile.UserId)
            profile = store.SaveNewState(profile with { State = upload.State });
        else
            throw new StudioError("NO_CONFLICT", status: 409);

        _contested.Remove(caller.Device.Id);
        return Installed(caller with { Profile = profile });
    }

    public object Archive(StudioRequest request)
    {
        var profile = store.Authenticate(request).Profile;
        if (store.LeftBehindBy(profile) is { } left)
            store.Delete(left);
        store.Delete(profile);
        return new { };
    }

    public object BindFacebook(StudioRequest request) =>
        request.Json<FacebookLogin>("fbLoginParams") is { FacebookAccessToken: not "", FaceBookUserId: not "" and var id }
            ? Bind(request, new(id, Facebook))
            : throw new StudioError("CANT_LOGIN_USER_USING_SN", status: 401);

    public object BindGoogle(StudioRequest request) => Bind(request, new(request.Text("googleId"), Google));

    public object BindAdvertisingId(StudioRequest request) =>
        Bind(request, new(WithoutChecksum(request.Text("googleAdvId")), AdvertisingId));

    public object KnowsAdvertisingId(StudioRequest request) =>
        new { isPresent = store.Holding(new(request.Text("googleAdvId"), AdvertisingId)) != null };

    /// <summary>
    /// The account keeps its profile for other devices, and this one goes on with a copy. The payments are copied as well,
    /// because a gift is given only once.
    /// </summary>
    public object Unbind(StudioRequest request)
    {
        var caller = store.Authenticate(request);
        var left = caller.Profile;
        if (left.Account == null)
            return Installed(caller);

        var copy = left with { UserId = store.NewProfile().UserId, Account = null, LeftStateId = left.StateId };
        return Installed(store.Move(caller, store.SaveNewState(copy)));
    }

    object Bind(StudioRequest request, SocialAccount account)
    {
        var caller = store.Authenticate(request);
        var own = caller.Profile;
        var holder = store.Holding(account);
        var selected = request.Optional("selectedState");
        if (request.Flag("updateToken") && holder == own)
            return new { ifUpdateToken = new { caller.Token } };

        if (holder != null && holder != own)
        {
            // Whoever returns to an account has gone on from what it kept.
            var competes = holder.StateId != 0 && holder != store.LeftBehindBy(own);
            if (competes && selected == $"{holder.StateId}")
                return new { ifBindOk = Installed(store.Move(caller, holder)) };
            if (competes && selected != $"{own.StateId}")
                return new { ifConflict = Conflict(own, own, holder) };
            store.TakeAccount(holder);
        }
        var bound = store.Save(own with { Account = account, HasLostAccount = false, LeftStateId = null });
        return new { ifBindOk = Installed(caller with { Profile = bound }) };
    }

    /// <summary>A bind sends the advertising id behind its checksum; asking whether it is known sends it bare.</summary>
    static string WithoutChecksum(string text)
    {
        for (var digits = 1; digits <= MaxChecksumDigits && digits < text.Length; digits++)
        {
            if (text[..digits] == $"{Crc32.Of(Encoding.ASCII.GetBytes(text[digits..]))}")
                return text[digits..];
        }
        throw StudioError.BadRequest("googleAdvId has no checksum");
    }

    /// <summary>An item sent as null is removed. No state grows beyond what a full upload may bring.</summary>
    static Dictionary<string, string> Merge(IEnumerable<KeyValuePair<string, string>> state, Dictionary<string, string?> changes)
    {
        var merged = state.ToDictionary();
        foreach (var (key, json) in changes)
        {
            if (json == null)
                merged.Remove(key);
            else
                merged[key] = json;
        }
        return merged.Sum(item => item.Key.Length + item.Value.Length) <= StudioRequest.MaxBytes
            ? merged
            : throw StudioError.TooLarge("state");
    }

    static object Installed(Caller caller) =>
        new { caller.Token, playerState = caller.Profile.ToUser(), moreInfo = (object?)null };

    static object Sent(Caller caller, Profile saved) => new { saved.StateId, caller.Token, moreInfo = (object?)null };

    static object Conflict(Profile client, params Profile[] choices) => new
    {
        conflictChoices = choices.ToDictionary(choice => $"{choice.StateId}", choice => choice.ToUser()),
        clientStateId = $"{client.StateId}",
        singleConflict = 0,
    };
}
