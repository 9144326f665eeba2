using Velvetine.Ink;

namespace Velvetine;

/// <summary>What a cutscene is played from: a story that stands on its first line, and where that is.</summary>
/// <param name="Source">What analytics calls the place that the player comes from.</param>
public sealed record CutsceneStart(Story Story, CharacterInfo Character, int SessionNumber, int ChapterNumber, string Source)
{
    /// <summary>Purchases in a replay name no source.</summary>
    public string PurchaseSource { get; init; } = "";

    public bool WarnsOfNoSave { get; init; }
}

/// <summary>A date or a call: the curtain closes while the pictures load, the scene plays, and it closes again.</summary>
public sealed class CutsceneScreen : StoryScreen, IHasMusic
{
    readonly Game _game = Game.Instance;
    readonly CutsceneStart _start;
    readonly MessageMetadata _firstLine;
    readonly CutsceneData _record;
    readonly CutsceneController _scene;
    CutscenePlayer? _player;
    CutsceneTransitionScreen? _exit;
    MessageMetadata? _lastLine;
    bool _owesWarning;
    bool _isReported;

    public CutsceneScreen(CutsceneStart start) : base(start.Character, start.PurchaseSource)
    {
        _start = start;
        _firstLine = new MessageMetadata(start.Story.CurrentTags);
        CurrentSessionNumber = start.SessionNumber;
        CurrentChapterNumber = start.ChapterNumber;
        _record = Game.CutsceneManager.GetOrNew(start.Character, CutsceneId);
        Children = [_scene = new CutsceneController(this, () => _player?.Tap()).Hidden()];
    }

    /// <summary>
    /// Once, however the player leaves, and perhaps still behind the last curtain: what shows anything waits for the close.
    /// Only the first completion ever brings relationship points.
    /// </summary>
    public event Action<CutsceneFinishResult, int>? OnCutsceneEnded;

    public BackgroundMusicType Music => BackgroundMusicType.Cutscene;

    // Leaving costs the scene, and so is asked first.
    public override Moment Moment => Moment.Bound;

    // The scene must not lose its place while the player buys gems.
    public override bool DisableGameObjectOnSleep => false;

    protected override bool IsFullscreenOpaqueInitialValue => false;

    string CutsceneId => _firstLine[MessageMetadata.CutsceneId] ?? "";

    public override void AcceptChoice(InkChoiceVO choice, MessageMetadata metadata) => _player?.AcceptChoice(choice, metadata);

    public override EventParameter[] GetAdditionalAnalyticParameters(string eventName) =>
        [(ParameterNames.CutsceneId, CutsceneId)];

    public void ShowAbortCutsceneWarningPopup() => CutsceneHelper.ShowAbortCutsceneWarningPopup(CharacterInfo, AbortCutscene);

    public override void OnScreenFocusEnter()
    {
        base.OnScreenFocusEnter();

        // Who comes back from buying gems wants to find the answers where they were.
        _scene.NoteInteraction();
        ShowOwedWarning();
    }

    public override void CloseScreen()
    {
        Report();
        base.CloseScreen();
    }

    protected override void OnEnable() => _game.ApplicationWillSave += ReportEnding;

    protected override void OnStart() => StartRoutine(Begin());

    protected override void OnDisable() => _game.ApplicationWillSave -= ReportEnding;

    static string Description(MessageMetadata line, string usualKey) =>
        line[MessageMetadata.Type] is [_, ..] key ? key : usualKey;

    IEnumerator Begin()
    {
        var loading = LoadContent();
        var call = Add(new CutsceneTransitionScreen(CharacterInfo, Description(_firstLine, "cutscene_date_start")));
        yield return call.Show();
        IsFullscreenOpaque = true;
        yield return loading;
        if (_player is null)
        {
            AbortCutscene();
            yield break;
        }

        _scene.ShowCutscene();
        _player.NextStoryStep();
        yield return call.Hide();
        _scene.Navbar.IsActive = true;
        _owesWarning = _start.WarnsOfNoSave;
        _scene.NoteInteraction();
        ShowOwedWarning();
    }

    async Task LoadContent()
    {
        if (await CutsceneContentLoader.LoadCutsceneContent(CharacterInfo, CutsceneId) is not { } content || IsDestroyed)
            return;

        AnalyticsForCutscene.SendCutsceneOpened(
            CharacterInfo, CutsceneId, CurrentSessionNumber, CurrentChapterNumber, content.Version, _start.Source);
        _player = new CutscenePlayer(_start.Story, CharacterInfo, _record, _scene, content.Pictures);
        _player.OnEnded += lastLine =>
        {
            _lastLine = lastLine;
            ShowExit(Description(lastLine, "cutscene_date_end"));
        };
    }

    void ShowOwedWarning()
    {
        if (!_owesWarning || IsSleeping)
            return;

        _owesWarning = false;
        CutsceneHelper.ShowCutsceneNoSaveWarningPopup(CharacterInfo);
    }

    void AbortCutscene() => ShowExit("cutscene_left");

    void ShowExit(string descriptionKey)
    {
        if (_exit != null)
            return;

        var back = Ui.Button("cutscene_back", () => StartRoutine(Leave())).AsWayOut();
        _exit = Add(new CutsceneTransitionScreen(CharacterInfo, descriptionKey, back));
        StartRoutine(_exit.Show());
    }

    IEnumerator Leave()
    {
        Report();
        foreach (var behindTheCurtain in Children.Where(child => child != _exit))
            behindTheCurtain.IsActive = false;
        IsFullscreenOpaque = false;
        yield return _exit?.Hide();
        CloseScreen();
    }

    /// <summary>The player may close the game at the last curtain.</summary>
    void ReportEnding()
    {
        if (_lastLine is not null)
            Report();
    }

    void Report()
    {
        if (_isReported)
            return;

        _isReported = true;
        var result = _lastLine is null ? CutsceneFinishResult.Aborted : CutsceneFinishResult.Ended;
        var points = _lastLine is { } lastLine && !_record.IsFirstTimeComplete ? PointsFor(lastLine) : 0;
        AnalyticsForCutscene.SendCutsceneClosed(CharacterInfo.Id, CutsceneId, CurrentSessionNumber, CurrentChapterNumber, result);

        // The completion, its points and the chat's new place reach the disk together.
        using var hold = Game.Storage.HoldSaves();
        if (result == CutsceneFinishResult.Ended && !_record.IsAheadAgain)
        {
            if (!_record.IsComplete) // the goals count a date once, wherever it was played
                Game.ChatsManager.RegisterChatAction(ChatActionType.CutsceneCompleted);
            _record.SetCompleteUtcTime(Game.TimeManager.UtcNow);
        }
        OnCutsceneEnded?.Invoke(result, points);
        Game.Storage.Save();
    }

    int PointsFor(MessageMetadata lastLine)
    {
        var configured = Game.GameBalance.CutsceneConfig.GetProgressPoints(CharacterInfo.GroupId, CutsceneId);
        if (configured >= 0)
            return configured;
        return int.TryParse(lastLine[MessageMetadata.ProgressPoints], out var written) ? written : 0;
    }
}
