namespace Velvetine;

public sealed class LuckyHandLiveOpsPopup() : MetaGamePlaybill(Game.LuckyHandManager);

public sealed class LuckyHandInfoPopup() : MetaGameInfoPopup(Game.LuckyHandManager, CardFaces.Empty());

public sealed class LuckyHandWinPopup() : MetaGameWinPopup(Game.LuckyHandManager);

/// <summary>What the hatboxes of a won game may hold.</summary>
public sealed class LuckyHandBonusInfoPopup : PopupScreen
{
    public LuckyHandBonusInfoPopup()
    {
        var manager = Game.LuckyHandManager;
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.CenteredRow(12, [
                    Ui.Icon(GameArt.Named("box-open"), 256),
                    Ui.Display().Showing($"×{manager.LootBoxesCount}"),
                ]),
                Ui.PopupTitle("luckyhand_boxes_title"),
                Ui.PopupBody("luckyhand_boxes_body").Filling("num", manager.LootBoxesCount),
                Ui.Grid(3, PrizeRow.WellsOf(manager.GetAllBoxRewards())),
                Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
            ]),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }
}

/// <summary>Asks before the game ends early.</summary>
public sealed class LuckyHandClaimAndLeavePopup : PopupScreen
{
    public LuckyHandClaimAndLeavePopup()
    {
        Children = [
            Ui.Popup(close: null, [
                Ui.PopupTitle("luckyhand_leave_title"),
                Ui.PopupBody("luckyhand_leave_body"),
                PrizeRow.InPopup(Game.LuckyHandManager.Pile),
                Ui.Buttons([
                    Ui.QuietButton("luckyhand_play_on", CloseScreen).AsWayOut(),
                    Ui.RewardButton("luckyhand_take_it", Leave).Paying(),
                ]),
            ]),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    public bool WantsToLeave { get; private set; }

    void Leave()
    {
        WantsToLeave = true;
        CloseImmediately();
    }
}
