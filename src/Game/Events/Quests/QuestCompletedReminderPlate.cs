namespace Velvetine;

/// <summary>A completed quest with its claim button. A tap beside the button opens the quests.</summary>
public sealed class QuestCompletedReminderPlate : ReminderPlate
{
    readonly QuestsManager _quests = Game.QuestsManager;
    readonly Quest _quest;
    readonly ClaimableReward _reward;

    public QuestCompletedReminderPlate(Quest quest)
    {
        _quest = quest;
        Node progress = quest.IsCrossPromo
            ? Ui.Small("quest_done").Soft().OneLine()
            : new GoalBar().With(bar => bar.Show(quest.Counter, quest.TargetCount));
        Children = [
            Toast(
                Symbol(quest.Icon),
                [Ui.Label().Showing(quest.Title).OneLine(), progress],
                _reward = new ClaimableReward(() => _quests.ClaimQuestReward(quest, "quest_reminder_reward").Fly()).Small()),
        ];
    }

    protected override void OnEnable()
    {
        _quests.OnNumOfCompletedQuestsChanged += Refresh;
        Refresh();
        Game.AnalyticsController.SendEvent(EventNames.DailyquestPopup, _quest.GetQuestNameParameter());
    }

    protected override void OnDisable() => _quests.OnNumOfCompletedQuestsChanged -= Refresh;

    protected override void OnTap()
    {
        if (!Game.ScreenManager.HasScreen<WheelOfFortuneScreen>())
            ActivitiesScreen.FindOrOpen().OpenQuests();
        Close();
    }

    void Refresh() => _reward.Show(_quest.Reward, _quest.CanBeClaimed, _quest.IsClaimed);
}
