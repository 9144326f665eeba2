namespace Velvetine;

/// <summary>One date: locked, waiting to be played, or ready to be played again.</summary>
public sealed class ProfileCutsceneItem : Plate
{
    const float AppearSeconds = 0.3f, LockedNameAlpha = 0.4f;

    readonly CharacterInfo _character;
    readonly ChapterCutscene _date;
    readonly CutsceneBackgroundPreview _preview;
    readonly Node _lock, _name, _lockedWords, _lockedButton;
    readonly PlateButton _play;

    public ProfileCutsceneItem(CharacterInfo character, ChapterCutscene date, int number, Action clickedWhileLocked)
        : base(Tone.Seat, Look.Corner)
    {
        _character = character;
        _date = date;
        Alpha = 0;
        Children = [
            Ui.Row(28, [
                _preview = new CutsceneBackgroundPreview(Look.TabCorner).Sized(260, 184)
                    .Holding(_lock = Ui.Icon(Icons.LockKey, 72).Soft()),
                Ui.Column(4, [
                    _name = Ui.Heading().Showing("dates_date".Localize("index", number)),
                    _lockedWords = Ui.Small("date_locked").Soft(),
                ]).Grow(),
                _play = Ui.Button("", Play).WithIcon(Icons.Play).Medium().Named("date_play"),
            ]).Padded((Look.Gap, Look.Gap, 36, Look.Gap)),
            _lockedButton = new TapButton(clickedWhileLocked),
        ];
    }

    public enum DateState { Locked, NotPassed, Passed }

    public DateState State { get; private set; }

    protected override void OnCreate() => this.Fade(1, AppearSeconds);

    // A date covers the profile, so this also runs on the way back from one.
    protected override void OnEnable() => Refresh();

    void Play() => CutsceneRunner.Run(_character, _date, (_, _) => Refresh()).Forget();

    void Refresh()
    {
        var before = State;
        Game.CutsceneManager.TryGetCutsceneData(_date.Cutscene.cutsceneId, out var record);
        State = record switch
        {
            null => DateState.Locked,
            { IsFirstTimeComplete: true } => DateState.Passed,
            _ => DateState.NotPassed,
        };

        var isLocked = State == DateState.Locked;
        _lock.IsActive = _lockedWords.IsActive = _lockedButton.IsActive = isLocked;
        _play.IsActive = !isLocked;
        _name.Alpha = isLocked ? LockedNameAlpha : 1;
        _play.Label.Localize(State == DateState.Passed ? "date_repeat" : "lets_go_button");
        if (State == before)
            return;

        Game.ChatsManager.ContentViewsController.SetCutsceneViewed(_character, _date.Cutscene.cutsceneId);
        if (before == DateState.Locked)
            ShowPlace().Forget();
    }

    async Task ShowPlace()
    {
        var place = await CutsceneRunner.FindPlace(_character, _date);
        if (!IsDestroyed)
            _preview.Init(place);
    }
}
