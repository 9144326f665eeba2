namespace Velvetine;

/// <summary>What the day's levels pay, and what the hatbox adds. It can be claimed from here too.</summary>
public sealed class MiniGameGiftStreakPopup : PopupScreen
{
    readonly string _gameId;

    public MiniGameGiftStreakPopup(string gameId)
    {
        _gameId = gameId;
        Children = [
            new Redrawn<(StreakState State, bool IsOfVip)>(
                () => (Manager.GetMiniGameStreakState(gameId), Manager.IsStreakOfVip(gameId)), prize => CreatePaper(prize.State)),
        ];
    }

    static MiniGamesManager Manager => Game.MiniGamesManager;

    static Column Section(string key, Payout reward, bool isInReach) => Ui.CenteredColumn(16, [
        Ui.PopupBody(key),
        new MiniGameRewardPanel(isLow: true).SetReward(reward, isInReach),
    ]);

    Plate CreatePaper(StreakState state)
    {
        var look = StreakSettings.Of(state);
        var streakKey = state == StreakState.Blocked ? "minigames_push_no_rampup" : "minigames_push_rampup";
        return Ui.Popup(CloseScreen, [
            Ui.PopupTitle(look.HeaderKey),
            Section("minigames_push_levels", Manager.GetProcessedLevelsReward(_gameId), look.IsInReach),
            Section(streakKey, Manager.GetProcessedStreakReward(_gameId), look.IsInReach),
            Ui.Buttons([Answer(state)]),
        ], picture: Ui.Stack([new Curtain(), Ui.Icon(look.Box, 340)]).Sized(height: 440));
    }

    Node Answer(StreakState state) => state switch
    {
        StreakState.Available => Ui.RewardButton("daily_claim", () => MiniGameStreakPanel.Claim(_gameId, from: Center)),
        StreakState.Claimed => Ui.Strong("minigames_claimed").Soft().Centered().Sized(height: 144),
        _ => Ui.Button("popup_OK_button", CloseScreen),
    };
}
