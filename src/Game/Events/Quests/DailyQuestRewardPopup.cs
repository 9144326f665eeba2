namespace Velvetine;

/// <summary>Says that a quest's reward is waiting in the list beneath it.</summary>
public sealed class DailyQuestRewardPopup : PopupScreen
{
    public DailyQuestRewardPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.Sign(Icons.Punched),
            Ui.PopupTitle("quest_reward_title"),
            Ui.PopupBody("quest_reward_desc"),
            Ui.Buttons([Ui.Button("quest_reward_button", CloseScreen)]),
        ]),
    ];
}
