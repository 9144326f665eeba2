using Velvetine.Ink;

namespace Velvetine;

/// <summary>Plays a cutscene outside its chat, from a copy of its chapter that is wound on along the player's answers.</summary>
public static class CutsceneRunner
{
    const string LogChannel = nameof(CutsceneRunner), Source = "character_profile_tab_cutscene";

    /// <summary>Null when it can't be opened. Until then the blocker is up, so a second tap opens no second screen.</summary>
    public static async Task<CutsceneScreen?> Run(
        CharacterInfo character, ChapterCutscene cutscene, Action<CutsceneFinishResult, int>? onCutsceneEnded = null)
    {
        if (await LoadChapter(character, cutscene.Chapter.chapterNumber) is not { } text
            || WindOn(text, character, cutscene) is not { } story)
        {
            return null;
        }

        var session = Game.ChatsManager.GetCurrentSessionNumber(character);
        var screen = new CutsceneScreen(new(story, character, session, cutscene.Chapter.chapterNumber, Source));
        screen.OnCutsceneEnded += (result, points) =>
        {
            if (points > 0)
                character.CharacterProgressController.AddProgressValue(points, source: "");
            onCutsceneEnded?.Invoke(result, points);
        };
        return Game.ScreenManager.Show(screen);
    }

    /// <summary>The background with which the cutscene begins: the player's answers may have decided where the two meet.</summary>
    public static async Task<string?> FindPlace(CharacterInfo character, ChapterCutscene cutscene)
    {
        var loader = new ContentLoader();
        var text = await ReadChapter(loader, character, cutscene.Chapter.chapterNumber);
        loader.Release();
        return text is not null && WindOn(text, character, cutscene) is { } story
            ? InkStoryUtil.FindFirstBackground(story)
            : cutscene.Cutscene.backgroundIds.FirstOrDefault();
    }

    static Story? WindOn(string text, CharacterInfo character, ChapterCutscene cutscene)
    {
        var story = new Story(text);
        ChatInkVariablesKeys.SetNames(story, character);
        var history = Game.ChatHistories.For(character).Data.FindChapter(cutscene.Chapter.chapterNumber);
        var given = history is null ? null : new ChoiceProcessor(history, ChoiceProcessorType.CompletedChapter);
        if (InkStoryUtil.TrySkipTillCutscene(story, cutscene.Cutscene.cutsceneId, given))
            return story;

        Tessel.LogError("Can't skip till cutscene with id: " + cutscene.Cutscene.cutsceneId, LogChannel);
        return null;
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
            return await ReadChapter(loader, character, chapter, isHandleErrorWithPopup: true);
        }
        finally
        {
            Game.ScreenManager.OnScreensStackChanged -= Unblock;
            Unblock();
            loader.Release();
        }

        void Unblock() => blocker.Unblock(loader);
    }

    static Task<string?> ReadChapter(
        ContentLoader loader, CharacterInfo character, int chapter, bool isHandleErrorWithPopup = false) =>
        loader.LoadAssetAsync<string>(
            BundlePathConstructor.GetLocalizedStoryChapterPath(character.GroupId, chapter),
            BundlePathConstructor.GetLocalizedStoryChapterName(character.GroupId, chapter), isHandleErrorWithPopup);
}
