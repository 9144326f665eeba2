namespace Velvetine;

/// <summary>Introduces the machine, once.</summary>
public sealed class SlotMachineInfoPopup : PopupScreen
{
    public SlotMachineInfoPopup() => Children = [
        Ui.Popup(CloseScreen, [
            Ui.PopupTitle("luckyslots_title"),
            Ui.PopupBody("luckyslots_intro"),
            Ui.Buttons([Ui.Button("luckyslots_intro_btn", Play)]),
        ], picture: Ui.Photo(GameArt.Cover("slots")).Sized(height: 630)),
    ];

    void Play()
    {
        // The machine first: the next start popup must not come between the two.
        Game.ScreenManager.CreateScreen<SlotMachineScreen>();
        CloseImmediately();
    }
}

/// <summary>What three of a kind pay.</summary>
public sealed class SlotMachineRewardsInfoPopup : PopupScreen
{
    public SlotMachineRewardsInfoPopup()
    {
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.PopupTitle("luckyslots_prizes_title"),
                Ui.PopupBody("luckyslots_prizes_body"),
                Ui.Grid(3, [.. Game.SlotMachineManager.Config.rewards.Select(WellOf)]),
                Ui.Buttons([Ui.Button("popup_OK_button", CloseScreen)]),
            ]),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    static PrizeWell WellOf(SlotMachineConfig.Reward reward, int index) =>
        new(SlotMachineCabinet.SymbolOf(index + 1), $"×{reward.multiplier}");
}
