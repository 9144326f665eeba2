namespace Velvetine;

/// <summary>Reads cutscene manifests and loads the pictures of a cutscene.</summary>
public static partial class CutsceneContentLoader
{
    /// <summary>Null after the player has closed the error popup.</summary>
    public static async Task<CutsceneContent?> LoadCutsceneContent(CharacterInfo character, string cutsceneId)
    {
        Exception? error = null;
        try
        {
            if (await ReadManifest(character, cutsceneId) is { } manifest)
                return new CutsceneContent(await LoadPictures(character, manifest), manifest.version);
        }
        catch (Exception e)
        {
            error = e;
        }
        await ContentLoaderErrorHandler.HandleExceptionPopup(error);
        return null;
    }

    /// <summary>Lists the cutscenes of the character's story and registers them; null when that fails.</summary>
    public static async Task<List<ChapterCutscene>?> LoadCutsceneDataIfExists(
        CharacterInfo character, CancellationToken cancellation = default)
    {
        try
        {
            var cutscenes = await LoadCutsceneManifests(character);
            if (cutscenes is null || cancellation.IsCancellationRequested)
                return null;
            if (cutscenes.Count > 0)
                Game.CutsceneManager.FillCutsceneDataForCharacter(character, cutscenes);
            return cutscenes;
        }
        catch (Exception e)
        {
            if (!cancellation.IsCancellationRequested)
                ContentLoaderErrorHandler.LogException(e);
            return null;
        }
    }

    static async Task<List<ChapterCutscene>?> LoadCutsceneManifests(CharacterInfo character)
    {
        var cutscenes = new List<ChapterCutscene>();
        for (var n = 1; n <= character.ChaptersAmount; n++)
        {
            if (await LoadChapterIfPublished(character, n) is not { } chapter)
                break;
            foreach (var id in chapter.cutscenes)
            {
                if (await ReadManifest(character, id) is not { } cutscene)
                    return null;
                cutscenes.Add(new ChapterCutscene(chapter, cutscene));
            }
        }
        return cutscenes;
    }

    static async Task<StoryChapterManifest?> LoadChapterIfPublished(CharacterInfo character, int chapter)
    {
        try
        {
            return await ChatContentLoader.LoadChapterManifest(character, chapter);
        }
        catch (MissingContentException)
        {
            return null;
        }
    }

    static Task<CutsceneManifest?> ReadManifest(CharacterInfo character, string cutsceneId) =>
        Game.BundlesManager.LoadManifest<CutsceneManifest>(
            BundlePathConstructor.GetCutsceneManifestPath(character.GroupId, cutsceneId));

    static async Task<Dictionary<string, Sprite>> LoadPictures(CharacterInfo character, CutsceneManifest manifest)
    {
        var bundles = await Game.BundlesManager.Load(GetContentList(character, manifest));
        try
        {
            var pictures = await Task.WhenAll(
                from name in manifest.characterEmotions.Union(manifest.backgroundIds)
                from bundle in bundles.Where(bundle => bundle.HasAsset(name)).Take(1)
                select bundle.LoadAssetAsync<Sprite>(name));
            return pictures.OfType<Sprite>().ToDictionary(picture => picture.Name);
        }
        finally
        {
            Game.BundlesManager.UnloadBundles(bundles);
        }
    }

    static List<string> GetContentList(CharacterInfo character, CutsceneManifest manifest) =>
    [
        BundlePathConstructor.GetCharacterChatPreviewAssetPath(character.Id),
        .. manifest.characterEmotions.Select(emotion => BundlePathConstructor.GetCharacterEmotionPath(character.Id, emotion)),
        .. manifest.backgroundIds.Select(BundlePathConstructor.GetCutsceneBackgroundPath),
    ];
}

/// <summary>A cutscene's version, and its pictures by name, decoded so that no tap has to wait.</summary>
public sealed record CutsceneContent(IReadOnlyDictionary<string, Sprite> Pictures, Version Version);

/// <summary>A cutscene and the chapter that starts it.</summary>
public sealed record ChapterCutscene(StoryChapterManifest Chapter, CutsceneManifest Cutscene);
