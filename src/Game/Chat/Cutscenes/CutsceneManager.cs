namespace Velvetine;

/// <summary>Keeps the record of every cutscene that a chat has reached, and each character's manifests.</summary>
public sealed class CutsceneManager(Storage storage)
{
    const string LogChannel = nameof(CutsceneManager);

    readonly List<CutsceneCharacterData> _characters = storage.GetOrNew<GeneralCutsceneData>().cutsceneCharactersData ??= [];
    readonly Dictionary<string, List<ChapterCutscene>> _manifests = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>A character's manifests have arrived.</summary>
    public event Action<ChatsManager.DataType>? OnDataStateUpdated;

    public CutsceneData GetOrNew(CharacterInfo character, string cutsceneId)
    {
        if (cutsceneId == "")
        {
            Tessel.LogError("Cutscene ID is null or empty!", LogChannel);
            return new CutsceneData();
        }
        if (FindCharacter(character.Id) is not { } owner)
            _characters.Add(owner = new() { characterGroupId = character.GroupId, characterId = character.Id });
        if (Find(cutsceneId) is not { } cutscene)
            (owner.cutscenesData ??= []).Add(cutscene = new() { cutsceneId = cutsceneId });
        return cutscene;
    }

    /// <summary>Ids are unique over all stories.</summary>
    public CutsceneData? Find(string cutsceneId) =>
        _characters.SelectMany(CutscenesOf).FirstOrDefault(cutscene => IsSame(cutscene.cutsceneId, cutsceneId));

    public CutsceneData? Find(string characterId, string cutsceneId) =>
        GetAllCutscenesData(characterId).FirstOrDefault(cutscene => IsSame(cutscene.cutsceneId, cutsceneId));

    public IReadOnlyList<CutsceneData> GetAllCutscenesData(string characterId) => CutscenesOf(FindCharacter(characterId));

    public bool IsCompleted(string characterId, string cutsceneId) => Find(characterId, cutsceneId) is { IsComplete: true };

    public bool IsOnceCompleted(string characterId, string cutsceneId) =>
        Find(characterId, cutsceneId) is { IsFirstTimeComplete: true };

    /// <summary>Null while the manifests, which tell whether it exists in this language, have not been loaded.</summary>
    public bool? IsOnVergeOfCutscene(string characterId)
    {
        if (GetAllCutscenesData(characterId).FirstOrDefault(cutscene => cutscene.IsOnVerge) is not { } reached)
            return false;
        return _manifests.ContainsKey(characterId) ? IsInCurrentLanguage(characterId, reached.cutsceneId) : null;
    }

    public bool IsInCurrentLanguage(string characterId, string cutsceneId) =>
        GetCutsceneManifests(characterId).FirstOrDefault(pair => IsSame(pair.Cutscene.cutsceneId, cutsceneId)) is { } found
        && found.Cutscene.languages.Contains(BundlePathConstructor.GetLanguageCode());

    public void ResetCutscenes(string groupId)
    {
        foreach (var cutscene in _characters.Where(owner => IsSame(owner.characterGroupId, groupId)).SelectMany(CutscenesOf))
            cutscene.Reset();
    }

    /// <summary>In the order of the story; empty until they have been loaded.</summary>
    public IReadOnlyList<ChapterCutscene> GetCutsceneManifests(string characterId) =>
        _manifests.GetValueOrDefault(characterId) ?? [];

    /// <summary>Fetches the manifests of a character who has reached a cutscene, unless they are there.</summary>
    public void ProcessCutsceneManifests(CharacterInfo character)
    {
        if (GetAllCutscenesData(character.Id).Count > 0 && !_manifests.ContainsKey(character.Id))
            CutsceneContentLoader.LoadCutsceneDataIfExists(character, Game.Instance.GetCancellationToken()).Forget();
    }

    public void FillCutsceneDataForCharacter(CharacterInfo character, List<ChapterCutscene> cutscenes)
    {
        _manifests[character.Id] = cutscenes;
        OnDataStateUpdated?.Invoke(ChatsManager.DataType.Cutscenes);
    }

    static List<CutsceneData> CutscenesOf(CutsceneCharacterData? owner) => owner?.cutscenesData ?? [];

    static bool IsSame(string id, string other) => string.Equals(id, other, StringComparison.OrdinalIgnoreCase);

    CutsceneCharacterData? FindCharacter(string characterId) => _characters.Find(owner => IsSame(owner.characterId, characterId));
}
