namespace Velvetine;

/// <summary>Says that a quest's reward is waiting in the list beneath it.</summary>
public sealed class DailyQuestRewardPopup : PopupScreen
{
    public DailyQuestRewardPopup() => Children = [
        Ui.Message(CloseScreen, Icons.Punched, "quest_reward_title", "quest_reward_desc", [
            Ui.Button("quest_reward_button", CloseScreen),
        ]),
    ];
}
