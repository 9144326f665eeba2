namespace Velvetine;

/// <summary>A quest's row. A tap leads to where the quest can be done.</summary>
public sealed class DailyQuestUIElement : Button, IRefreshable
{
    const float ClaimedAlpha = 0.7f, DoneIconAlpha = 0.1f;

    readonly Plate _plate, _iconWell;
    readonly Image _icon;
    readonly Node _punch, _done, _invitation;
    readonly GoalBar _progress;
    readonly ClaimableReward _reward;

    public DailyQuestUIElement(Quest quest) : base(quest.GoTo)
    {
        Quest = quest;
        Name = quest.Id;
        NeedsAim = true; // it leads away, and may slide under a hand that collects rewards
        _icon = Ui.Icon(quest.Icon, 70);
        _iconWell = new Plate(Tone.Seat2, 40).Square(128).Holding(_icon);
        var words = Ui.Column(8, [
            Ui.Strong().Showing(quest.Title).OneLine(),
            _progress = new(),
            _invitation = Ui.Small("velvetine_crosspromo_cta").Soft().OneLine(),
            _done = Ui.Small("quest_done").Soft().OneLine(),
        ]);
        _reward = new(() => Game.QuestsManager.ClaimQuestReward(quest).Fly(darken: false));
        _plate = Ui.Plate(Tone.Seat, Ui.Row(24, [_iconWell, words.Grow(), _reward]), (24, 16, 28, 16));
        _plate.MinHeight = 176;
        _iconWell.Add(_punch = Ui.Icon(Icons.Punched, 84).Soft());
        Children = [_plate];
    }

    public Quest Quest { get; }

    public void Refresh()
    {
        var saysDone = Quest.IsCrossPromo ? Quest.IsCompleted : Quest.IsClaimed;
        Alpha = Quest.IsClaimed ? ClaimedAlpha : 1;
        _plate.Tone = Quest.CanBeClaimed ? Tone.Seat2 : Tone.Seat;
        _iconWell.Color = _plate.Tone.Well;
        _icon.Alpha = Quest.IsCompleted ? DoneIconAlpha : 1;
        _punch.IsActive = Quest.IsCompleted;
        _done.IsActive = saysDone;
        _invitation.IsActive = Quest.IsCrossPromo && !saysDone;
        _progress.IsActive = !Quest.IsCrossPromo && !saysDone;
        _progress.Show(Quest.Counter, Quest.TargetCount);
        _reward.Show(Quest.Reward, Quest.CanBeClaimed, Quest.IsClaimed);
    }
}
