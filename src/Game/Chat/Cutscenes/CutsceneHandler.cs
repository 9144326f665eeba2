namespace Velvetine;

/// <summary>Stops a chat at a cutscene and offers it; afterwards the chat goes on, or stands there again.</summary>
public sealed class CutsceneHandler(ChatScreen chat)
{
    const string LogChannel = nameof(CutsceneHandler), Source = "chat_screen";

    readonly CutsceneManager _cutscenes = Game.CutsceneManager;

    CharacterInfo Character => chat.CharacterInfo;

    public void CheckCutsceneAndSetup(MessageMetadata line)
    {
        if (line[MessageMetadata.CutsceneId] is not [_, ..] id)
        {
            Tessel.LogError("Can't find cutscene id! Cutscene can't start.", LogChannel);
        }
        else if (_cutscenes.IsCompleted(Character.Id, id) || chat.Resources.GetCutsceneManifest(id) is not { } manifest)
        {
            chat.Runner.SkipCutscene();
        }
        else if (CutsceneHelper.IsCutsceneCanBeLaunched(id, manifest.version))
        {
            Unlock(id, manifest.version);
            Offer(id, line);
        }
        else
        {
            AnalyticsForCutscene.SendCutsceneSkipped(
                Character.Id, id, chat.CurrentSessionNumber, chat.CurrentChapterNumber, manifest.version);
            chat.Runner.SkipCutscene();
        }
    }

    /// <summary>The cutscene on offer may have been played from the character's profile meanwhile.</summary>
    public void UpdateCutsceneState()
    {
        if (chat.BottomMenu.Type != ChatBottomMenuType.Cutscene
            || new MessageMetadata(chat.Story.CurrentTags)[MessageMetadata.CutsceneId] is not { } id
            || !_cutscenes.IsCompleted(Character.Id, id))
        {
            return;
        }

        InkStoryUtil.SkipCutscene(chat.Story);
        Count(id, points: 0);
        chat.StartRoutine(GoOn());
    }

    void Unlock(string id, Version version)
    {
        var (session, chapter) = (chat.CurrentSessionNumber, chat.CurrentChapterNumber);
        if (!_cutscenes.TryGetCutsceneData(id, out _))
            AnalyticsForCutscene.SendCutsceneUnlocked(Character.Id, id, session, chapter, version);
        _cutscenes.GetOrNew(Character, id).Init();
    }

    void Offer(string id, MessageMetadata line)
    {
        chat.Runner.SetStoryBlocked(true);
        chat.BottomMenu.SetActiveBottomMenuType(ChatBottomMenuType.Cutscene,
            new StartCutsceneButton(InkStoryUtil.FindFirstBackground(chat.Story), line,
                () => StartCutscene(id, offerAgain: () => Offer(id, line))));
    }

    // The cutscene plays the chat's own story, so leaving it early must wind that back.
    void StartCutscene(string id, Action offerAgain)
    {
        chat.SaveOnLeaving();
        var backup = chat.Story.SaveState();
        chat.Runner.SaveManager.IsAutoSaveEnabled = false;

        var start = new CutsceneStart(chat.Story, Character, chat.CurrentSessionNumber, chat.CurrentChapterNumber, Source)
        {
            PurchaseSource = chat.SourceInfo.Source,
            WarnsOfNoSave = !_cutscenes.IsOnceCompleted(Character.Id, id),
        };
        var date = Game.ScreenManager.Show(new CutsceneScreen(start));
        date.OnCutsceneEnded += (result, points) =>
        {
            chat.Runner.SaveManager.IsAutoSaveEnabled = true;
            if (result == CutsceneFinishResult.Ended)
            {
                Count(id, points);
                date.OnClose += () => chat.StartRoutine(GoOn());
                return;
            }

            chat.Story.LoadState(backup);
            offerAgain();
        };
    }

    /// <summary>Nobody writes behind the lucky chance.</summary>
    IEnumerator GoOn()
    {
        if (Game.LuckyChanceManager.TryShowLuckyChance())
            yield return Game.ScreenManager.FindScreen<LuckyChanceScreen>()!.ClosedAsync;
        chat.Runner.SetStoryBlocked(false);
    }

    void Count(string id, int points)
    {
        chat.HideBottomMenu();
        chat.Runner.FinishCutscene(id);
        chat.Runner.Progress.UpdateProgress(points);
    }
}
