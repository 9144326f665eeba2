namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class CutsceneContentLoader
{
    public static async Task<CutsceneManifest?> LoadManifest(CharacterInfo character, string cutsceneId)
    {
        try
        {
            return await ReadManifest(character, cutsceneId);
        }
        catch (Exception e)
        {
            ContentLoaderErrorHandler.LogException(e);
            return null;
        }
    }
}
