namespace Velvetine;

/// <summary>A new level is reached. Closing leaves the question open, on the locked table.</summary>
public sealed class FinalLevelPopup : DealerPopup
{
    public FinalLevelPopup(Action restarted)
    {
        var manager = Game.RiskFreeLuckyHandManager;
        var nextBack = CardFaces.Posed(new Image(manager.Kind.CardBack(manager.Level)), scale: 0.9f, angle: -8);
        Children = [
            Paper(CloseScreen, Baize(manager.Kind), [Dealer(manager.Kind, Pose.Flirty, x: 0), nextBack.At(600, 132)], [
                Ui.PopupTitle("riskfree_lucky_level_title"),
                Ui.PopupBody("riskfree_lucky_level_body"),
                PrizeRow.InPopup(manager.Pile),
                new LevelChoice(paid: CloseScreen, restarted: restarted + CloseImmediately).Padded(new Insets(Top: 32)),
            ]),
        ];
        this.ShowCounters(manager.Kind.Currency);
    }
}

/// <summary>The two ways on from a locked level. Each calls back only when its price was paid.</summary>
public sealed class LevelChoice : Row
{
    public LevelChoice(Action paid, Action restarted)
    {
        var manager = Game.RiskFreeLuckyHandManager;
        Spacing = Look.Gap;
        Children = [
            Ui.QuietButton("riskfree_lucky_restart", () => Try(manager.TryRestartGame, restarted))
                .ForTokensBeside(manager.GetResetGamePrice(), manager.Kind).Paying().Grow(),
            Ui.Button("riskfree_lucky_sail_on", () => Try(manager.TryContinueGame, paid))
                .ForTokensBeside(manager.GetContinueGamePrice(), manager.Kind).Grow(),
        ];
    }

    static void Try(Func<bool> move, Action then)
    {
        if (move())
            then();
    }
}
