using System.Diagnostics.CodeAnalysis;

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
        if (!TryGetCharacterData(character.Id, out var owner))
            _characters.Add(owner = new() { characterGroupId = character.GroupId, characterId = character.Id });
        if (!TryGetCutsceneData(cutsceneId, out var cutscene))
            (owner.cutscenesData ??= []).Add(cutscene = new() { cutsceneId = cutsceneId });
        return cutscene;
    }

    /// <summary>Ids are unique over all stories.</summary>
    public bool TryGetCutsceneData(string cutsceneId, [NotNullWhen(true)] out CutsceneData? data) =>
        (data = _characters.SelectMany(CutscenesOf).FirstOrDefault(cutscene => IsSame(cutscene.cutsceneId, cutsceneId))) != null;

    public bool TryGetCutsceneData(string characterId, string cutsceneId, [NotNullWhen(true)] out CutsceneData? data) =>
        (data = FindCutscene(characterId, cutscene => IsSame(cutscene.cutsceneId, cutsceneId))) != null;

    public bool TryGetAllCutscenesData(string characterId, [NotNullWhen(true)] out List<CutsceneData>? cutscenes) =>
        (cutscenes = TryGetCharacterData(characterId, out var owner) ? CutscenesOf(owner) : null) != null;

    public bool TryGetCharacterData(string characterId, [NotNullWhen(true)] out CutsceneCharacterData? data) =>
        (data = _characters.Find(owner => IsSame(owner.characterId, characterId))) != null;

    public bool TryGetVergeOfCutscene(string characterId, [NotNullWhen(true)] out string? cutsceneId) =>
        (cutsceneId = FindCutscene(characterId, cutscene => cutscene.IsOnVerge)?.cutsceneId) != null;

    public bool IsCompleted(string characterId, string cutsceneId) =>
        TryGetCutsceneData(characterId, cutsceneId, out var cutscene) && cutscene.IsComplete;

    public bool IsOnceCompleted(string characterId, string cutsceneId) =>
        TryGetCutsceneData(characterId, cutsceneId, out var cutscene) && cutscene.IsFirstTimeComplete;

    /// <summary>Null while the manifests, which tell whether it exists in this language, have not been loaded.</summary>
    public bool? IsOnVergeOfCutscene(string characterId)
    {
        if (!TryGetVergeOfCutscene(characterId, out var cutsceneId))
            return false;
        return _manifests.ContainsKey(characterId) ? IsInCurrentLanguage(characterId, cutsceneId) : null;
    }

    public bool IsInCurrentLanguage(string characterId, string cutsceneId) =>
        TryGetCutsceneManifests(characterId, out var manifests)
        && manifests.FirstOrDefault(pair => IsSame(pair.Cutscene.cutsceneId, cutsceneId)) is { } found
        && found.Cutscene.languages.Contains(BundlePathConstructor.GetLanguageCode());

    public void ResetCutscenes(string groupId)
    {
        foreach (var cutscene in _characters.Where(owner => IsSame(owner.characterGroupId, groupId)).SelectMany(CutscenesOf))
            cutscene.Reset();
    }

    /// <summary>The chat was put back to before the cutscene that it stood at.</summary>
    public void LeaveVerge(string characterId)
    {
        if (TryGetAllCutscenesData(characterId, out var reached))
            reached.ForEach(cutscene => cutscene.LeaveVerge());
    }

    /// <summary>In the order of the story; false until they have been loaded.</summary>
    public bool TryGetCutsceneManifests(string characterId, [NotNullWhen(true)] out List<ChapterCutscene>? manifests) =>
        _manifests.TryGetValue(characterId, out manifests) && manifests.Count > 0;

    /// <summary>Fetches the manifests of a character who has reached a cutscene, unless they are there.</summary>
    public void ProcessCutsceneManifests(CharacterInfo character)
    {
        if (TryGetAllCutscenesData(character.Id, out var reached) && reached.Count > 0 && !_manifests.ContainsKey(character.Id))
            CutsceneContentLoader.LoadCutsceneDataIfExists(character, Game.Instance.GetCancellationToken()).Forget();
    }

    public void FillCutsceneDataForCharacter(CharacterInfo character, List<ChapterCutscene> cutscenes)
    {
        _manifests[character.Id] = cutscenes;
        OnDataStateUpdated.RaiseGuarded(ChatsManager.DataType.Cutscenes);
    }

    static List<CutsceneData> CutscenesOf(CutsceneCharacterData owner) => owner.cutscenesData ?? [];

    static bool IsSame(string id, string other) => string.Equals(id, other, StringComparison.OrdinalIgnoreCase);

    CutsceneData? FindCutscene(string characterId, Predicate<CutsceneData> match) =>
        TryGetAllCutscenesData(characterId, out var cutscenes) ? cutscenes.Find(match) : null;
}
