using Velvetine.Ink;

namespace Velvetine;

/// <summary>Plays a cutscene outside its chat, from a fresh copy of its chapter.</summary>
public static class CutsceneRunner
{
    const string LogChannel = nameof(CutsceneRunner), Source = "character_profile_tab_cutscene";

    /// <summary>Null when it can't be opened. Until then the blocker is up, so a second tap opens no second screen.</summary>
    public static async Task<CutsceneScreen?> Run(
        CharacterInfo character, ChapterCutscene cutscene, Action<CutsceneFinishResult, int>? onCutsceneEnded = null)
    {
        var (id, chapter) = (cutscene.Cutscene.cutsceneId, cutscene.Chapter.chapterNumber);
        if (await LoadChapter(character, chapter) is not { } text)
            return null;

        var story = new Story(text);
        ChatInkVariablesKeys.SetNames(story, character);
        if (!InkStoryUtil.TrySkipTillCutscene(story, id))
        {
            Tessel.LogError("Can't skip till cutscene with id: " + id, LogChannel);
            return null;
        }

        var session = Game.ChatsManager.GetCurrentSessionNumber(character);
        var screen = new CutsceneScreen(new(story, character, session, chapter, Source));
        screen.OnCutsceneEnded += (result, points) =>
        {
            if (points > 0)
                character.CharacterProgressController.AddProgressValue(points, source: "");
            onCutsceneEnded?.Invoke(result, points);
        };
        return Game.ScreenManager.Show(screen);
    }

    static async Task<string?> LoadChapter(CharacterInfo character, int chapter)
    {
        var loader = new ContentLoader();
        var blocker = Game.UIBlocker;

        // The popup about a failed download must not lie under the blocker.
        Game.ScreenManager.OnScreensStackChanged += Unblock;
        blocker.Block(loader);
        try
        {
            return await loader.LoadAssetAsync<string>(
                BundlePathConstructor.GetLocalizedStoryChapterPath(character.GroupId, chapter),
                BundlePathConstructor.GetLocalizedStoryChapterName(character.GroupId, chapter), isHandleErrorWithPopup: true);
        }
        finally
        {
            Game.ScreenManager.OnScreensStackChanged -= Unblock;
            Unblock();
            loader.Release();
        }

        void Unblock() => blocker.Unblock(loader);
    }
}
