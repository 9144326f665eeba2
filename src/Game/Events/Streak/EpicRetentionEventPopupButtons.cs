using State = Velvetine.EpicRetentionEventStateId;

namespace Velvetine;

/// <summary>The way on from the punch card: to the quests, to the prize, or out of the hold.</summary>
public sealed class EpicRetentionEventPopupButtons : Row
{
    public EpicRetentionEventPopupButtons(EpicRetentionEventManager streak, Action close)
    {
        Spacing = Look.Gap;
        Children = streak.StateId switch
        {
            State.OnHold => [Ui.QuietButton("epic_retention_lost", streak.Reset).Paying(), RestoreButton(streak).Grow()],
            State.WaitForMatch => [Ui.Button("epic_retention_chat", close + (() => MeetPrize(streak).Forget())).Grow()],
            State.Running when !streak.IsTodayGoalAchieved => [Ui.Button("epic_retention_go", close + OpenQuests).Grow()],
            _ => [Ui.Button("popup_OK_button", close).Grow()],
        };
    }

    static PlateButton RestoreButton(EpicRetentionEventManager streak)
    {
        var button = Ui.Button(streak.IsLastDay ? "epic_retention_finish" : "epic_retention_restore_btn", streak.PurchaseRestore);
        button.Interactable = streak.RestorePrice != null;
        return streak.RestorePrice is { } price ? button.Priced(price) : button;
    }

    static void OpenQuests() => ActivitiesScreen.FindOrOpen().OpenQuests();

    static async Task MeetPrize(EpicRetentionEventManager streak)
    {
        if (await AdultContentPopupManager.ProcessAdultContent() && streak.Character is { } character)
            Game.ScreenManager.Show(new EpicCharacterOfferScreen(character));
    }
}
