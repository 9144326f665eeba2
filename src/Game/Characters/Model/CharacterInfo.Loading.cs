namespace Velvetine;

// Texts, once loaded, stay. Pictures stay while anybody uses them, and a while longer for the next screen.
public sealed partial class CharacterInfo
{
    const float ReleaseDelaySeconds = 20;

    readonly HashSet<object> _usages = [];
    CharacterLocalizedInfoVO _texts = new();
    string? _textsBundleId;
    CharacterPictures? _pictures;
    Task _picturesLoad = Task.CompletedTask;
    bool _isAvatarWanted;
    Alarm? _release;

    public event Action? OnUpdated;
    public event Action? OnError;
    public event Action? OnLocalizedInfoUpdated;
    public event Action? OnIconsUpdated;

    /// <summary>Like the other texts, empty until loaded.</summary>
    public string CharName => _texts.characterName;

    public string CharNameShort => _texts.characterNameShort;
    public string DescShort => _texts.descriptionShort;
    public string DescLong => _texts.descriptionLong;

    public Sprite? Icon => _pictures?.Icon;
    public Sprite? Avatar => _pictures?.Avatar;

    /// <summary>The point of the avatar to crop around, with y upwards.</summary>
    public Vector2 AvatarPivot => _pictures?.AvatarPivot ?? CharacterIconsAsset.DefaultAvatarPivot;

    public bool IsLocalizedInfoLoaded => _textsBundleId is not null;
    public bool IsLoaded => IsLocalizedInfoLoaded && _pictures is { IsAvatarLoaded: true };
    public bool IsInUse => _usages.Count > 0;
    public bool IsPendingUnload => _release is not null;

    bool HasWantedPictures => _pictures is not null && (_pictures.IsAvatarLoaded || !_isAvatarWanted);

    public async Task<bool> Load(object usageLink, bool withAvatar = true) =>
        await Task.WhenAll(LoadLocalization(), LoadIcons(usageLink, withAvatar: withAvatar)) is [true, true];

    /// <summary>The link counts also when the load fails.</summary>
    public async Task<bool> LoadIcons(object usageLink, bool throwException = false, bool withAvatar = true)
    {
        _usages.Add(usageLink);
        _isAvatarWanted |= withAvatar;
        CancelRelease();
        if (HasWantedPictures)
            return true;

        try
        {
            if (_picturesLoad.IsCompleted)
                _picturesLoad = LoadPictures();
            await _picturesLoad;
            return HasWantedPictures;
        }
        catch (Exception) when (!throwException)
        {
            return false;
        }
    }

    public async Task<bool> LoadLocalization()
    {
        var bundleId = BundlePathConstructor.GetCharacterLocalizedInfoPath(Id);
        if (bundleId == _textsBundleId)
            return true;

        CharacterLocalizedInfoVO? texts;
        try
        {
            texts = await Game.BundlesManager.LoadManifest<CharacterLocalizedInfoVO>(bundleId);
        }
        catch (Exception e)
        {
            Fail(e);
            return false;
        }

        if (bundleId != BundlePathConstructor.GetCharacterLocalizedInfoPath(Id))
            return await LoadLocalization(); // the language changed meanwhile
        _texts = texts ?? new();
        _textsBundleId = bundleId;
        OnLocalizedInfoUpdated.RaiseGuarded();
        OnUpdated.RaiseGuarded();
        return true;
    }

    public void Unload(object usageLink)
    {
        if (_usages.Remove(usageLink) && !IsInUse)
            _release = Time.After(ReleaseDelaySeconds, ForceUnload);
        if (_usages.Any(IsDestroyed))
            DropDestroyedUsers().Forget();
    }

    public void ForceUnload()
    {
        CancelRelease();
        _usages.Clear();
        _pictures?.Dispose();
        _pictures = null;
        _isAvatarWanted = false;
    }

    /// <summary>For the testers' menu: how many hold the pictures, and who.</summary>
    public string GetUsageInfo() =>
        $"{_usages.Count}: {string.Join(", ", _usages.Select(user => $"{user}".ContentBasedColorize()))}";

    async Task LoadPictures()
    {
        try
        {
            _pictures ??= await CharacterPictures.Load(Id);
            if (_isAvatarWanted)
                await _pictures.LoadAvatar();
        }
        catch (Exception e)
        {
            Fail(e);
            throw;
        }

        if (!IsInUse && !IsPendingUnload)
        {
            ForceUnload();
            return;
        }
        OnIconsUpdated.RaiseGuarded();
        OnUpdated.RaiseGuarded();
    }

    /// <summary>Most views have no button to try again, so what the network has kept from them follows the next ping.</summary>
    void Fail(Exception error)
    {
        if (error is NetworkException && Game.Find<InternetConnectionCheckManager>() is { } connection)
        {
            connection.OnReceivedPingResponse -= LoadAgain;
            connection.OnReceivedPingResponse += LoadAgain;
        }
        OnError.RaiseGuarded();
    }

    void LoadAgain()
    {
        Game.Connection.OnReceivedPingResponse -= LoadAgain;
        if (_usages.FirstOrDefault() is { } user)
            Load(user, _isAvatarWanted).Forget();
    }

    void CancelRelease()
    {
        _release?.Cancel();
        _release = null;
    }

    async Task DropDestroyedUsers()
    {
        // Users that were destroyed together hear of it one after the other, at the end of a frame.
        var destroyed = _usages.Where(IsDestroyed).ToList();
        await Time.NextFrame();
        await Time.NextFrame();
        foreach (var user in destroyed.Where(_usages.Contains))
        {
            Tessel.LogError($"Destroyed users of {Id} were detected: each must call Unload when it is destroyed", LogChannel);
            Unload(user);
        }
    }

    static bool IsDestroyed(object user) => user is IDestroyable { IsDestroyed: true };
}
