namespace Velvetine;

/// <summary>The characters and stories of the current language. A character stays the same object across languages.</summary>
public sealed partial class CharacterInfoDB : IDisposable
{
    const string LogChannel = nameof(CharacterInfoDB);

    readonly OrderedDictionary<string, CharactersManifest> _manifests = [];
    readonly Dictionary<string, CharacterInfo> _foreignCharacters = [];
    readonly CharacterPrioritiesManager _priorities;
    OrderedDictionary<string, CharacterInfo> _characters = [];
    Dictionary<string, StoryManifestVO> _stories = [];

    public CharacterInfoDB(GameBalance balance)
    {
        _priorities = new(this, balance.CharacterPrioritiesConfig);
        ReadManifests();
        ReloadCharactersList();
        LocalizationManager.OnLocalized += ReloadCharactersList;
    }

    public event Action? OnCharactersListChanged;
    public event Action? OnStoriesDataChanged;

    public IReadOnlyList<CharacterInfo> AllCharInfos() => _characters.Values;

    public CharacterInfo? GetCharInfoById(string? id) => _characters.GetValueOrDefault(id ?? "");

    public bool IsCharacterExist(string? id) => GetCharInfoById(id) is not null;

    public StoryManifestVO? GetStoryManifest(string? groupId) => _stories.GetValueOrDefault(groupId ?? "");

    /// <summary>The manifest of a lower-case language code, or else of the current language.</summary>
    public CharactersManifest? GetCharactersManifest(string? languageCode = null) => _manifests.GetValueOrDefault(
        BundlePathConstructor.CharactersManifestPrefix + (languageCode ?? BundlePathConstructor.GetLanguageCode()));

    /// <summary>The length of the story in the language that has most of it.</summary>
    public int GetChaptersAmountForGoldenTicket(string groupId)
    {
        var longest = _manifests.Values.SelectMany(manifest => manifest.storiesManifest.charactersForStoriesId)
            .Where(story => story.groupId == groupId)
            .MaxBy(story => story.chaptersAmount);
        if (longest is null)
            Tessel.LogError($"Characters group with id {groupId} isn't found", LogChannel);
        return longest?.chaptersAmount ?? 0;
    }

    /// <summary>The cast of the language that has the largest one.</summary>
    public CharacterInfoVO[] GetBiggestManifestCharacters() =>
        _manifests.Values.MaxBy(manifest => manifest.characters.Length)?.characters ?? [];

    /// <summary>Also gives characters that the current language lacks; those have no story.</summary>
    public CharacterInfo GetCharInfoForMiniGames(CharacterInfoVO entry) =>
        GetCharInfoById(entry.id)
        ?? _foreignCharacters.GetValueOrDefault(entry.id)
        ?? (_foreignCharacters[entry.id] = new(entry));

    public void ReloadCharactersList()
    {
        if (GetCharactersManifest() is not { } manifest)
        {
            var language = BundlePathConstructor.GetLanguageCode();
            Tessel.LogError("Can't fill characters list characters manifest is empty for language: " + language, LogChannel);
            return;
        }

        FillCharacters(manifest);
        ForgetForeignCharacters();
        _priorities.FillCharacterPriorities();
        OnCharactersListChanged.RaiseGuarded();
        OnStoriesDataChanged.RaiseGuarded();
    }

    /// <summary>For the testers' menu: whose pictures are held or about to be released, line by line.</summary>
    public IEnumerable<(string Id, string Usage)> GetCharactersUsageInfo() => [
        .. UsageLines("Characters", _characters.Values.Where(character => character.IsInUse)),
        .. UsageLines("Pending unload", _characters.Values.Where(character => character.IsPendingUnload)),
        .. UsageLines("En characters", _foreignCharacters.Values.Where(character => character.IsInUse)),
        .. UsageLines("Pending unload En", _foreignCharacters.Values.Where(character => character.IsPendingUnload)),
    ];

    public void Dispose() => LocalizationManager.OnLocalized -= ReloadCharactersList;

    static IEnumerable<(string, string)> UsageLines(string header, IEnumerable<CharacterInfo> characters) =>
        characters.Select(it => (it.Id, it.IsInUse ? it.GetUsageInfo() : "")).Prepend(($"<b>{header}:</b>", ""));

    void ReadManifests()
    {
        if (!Game.BundlesManager.TryGetLoadedBundle(BundlePathConstructor.GetCharactersSourceBundlePath(), out var settings))
        {
            Tessel.LogError("character data base not loaded", LogChannel);
            return;
        }

        foreach (var name in settings.AssetNames.Where(name => name.Contains(BundlePathConstructor.CharactersManifestPrefix)))
        {
            if (settings.ReadText<CharactersManifest>(name) is { } manifest)
                _manifests[name] = manifest;
        }
    }

    // Where the content repeats an id, the first entry counts.
    void FillCharacters(CharactersManifest manifest)
    {
        var stories = manifest.storiesManifest.charactersForStoriesId;
        _stories = stories.DistinctBy(story => story.groupId).ToDictionary(story => story.groupId);
        var groups = stories.SelectMany(story => story.charactersIds, (story, id) => (story.groupId, id))
            .ToLookup(entry => entry.id, entry => entry.groupId);

        var leaving = _characters;
        _characters = [];
        foreach (var entry in manifest.characters.DistinctBy(entry => entry.id))
        {
            var character = leaving.Remove(entry.id, out var known) ? known : new CharacterInfo(entry);
            character.GroupId = groups[entry.id].FirstOrDefault("");
            _characters.Add(entry.id, character);
        }

        foreach (var character in leaving.Values)
            character.ForceUnload();
    }

    void ForgetForeignCharacters()
    {
        var inUse = _foreignCharacters.Values.Where(character => character.IsInUse).ToList();
        foreach (var character in inUse)
        {
            Tessel.LogError(
                $"En character info is in use when language changes. Did you forget to unload it? Id = {character.Id}",
                LogChannel);
        }
        if (inUse.Count == 0)
            _foreignCharacters.Clear();
    }
}
