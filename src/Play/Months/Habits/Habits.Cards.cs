namespace Velvetine.Play;

// The two card games, while their events run. A payer, whose tokens never end, plays once a day.
public static partial class Habits
{
    /// <summary>Who doesn't pay takes the pile home after two levels.</summary>
    public static void PlayLuckyHand(Visit visit)
    {
        var game = Game.LuckyHandManager;
        if (!SitDown(visit, "LuckyHandShowcasePlate", game))
            return;

        PlayCards(visit, game, () =>
        {
            if (visit.Top is LuckyHandGameScreen && visit.Seen.Add("boxes"))
                visit.Open("boxes");
            else if (visit.Top is LuckyHandFailPopup && HasTokens(game, game.FailurePrice))
                visit.Open("luckyhand_pick_again");
            else if (visit.Top is LuckyHandFailPopup)
                visit.Open("luckyhand_give_up", "no");
            else if (!visit.Player.Pays && game.GetProgress() > 6 && visit.Top is LuckyHandGameScreen)
                visit.Tap("luckyhand_claim_and_leave", "luckyhand_take_it");
        });
    }

    /// <summary>Goes on for as long as the tokens last.</summary>
    public static void PlaySafeHands(Visit visit)
    {
        var game = Game.RiskFreeLuckyHandManager;
        if (!SitDown(visit, "RiskFreeLuckyHand", game))
            return;

        PlayCards(visit, game, () =>
        {
            if (Visit.Sees("riskfree_lucky_sail_on"))
                visit.Open(HasTokens(game, game.GetContinueGamePrice()) ? "riskfree_lucky_sail_on" : "close");
        });
    }

    static bool HasTokens(MetaGameManager game, int tokens) => Game.CurrenciesManager.GetAmount(game.Kind.Currency) >= tokens;

    static bool SitDown(Visit visit, string plate, MetaGameManager game)
    {
        if ((visit.Player.Pays && !visit.IsFirstOfTheDay) || !OpenPlate(visit, plate))
            return false;

        visit.Tap("metagame_to_table");
        visit.Tap("luckyhand_get_tokens", "FreeStarterPack");
        if (visit.Player.Pays && !HasTokens(game, 50))
            visit.Open("metagame_tab_tokens", game is LuckyHandManager ? "LuckyTokensBig" : "SafeTokensBig");
        visit.Open("metagame_tab_table");
        if (!visit.Tap("btn_continue"))
            visit.Open(game.Kind.Key("start"));
        visit.Hands.WaitUntil(() => visit.Top is not MetaGameLobbyScreen, "the table, or the offer of tokens");
        return Game.ScreenManager.HasScreen<MetaGameTableScreen>();
    }

    /// <param name="decide">Is asked before each card.</param>
    static void PlayCards(Visit visit, MetaGameManager game, Action decide)
    {
        for (var end = Time.Real + 600; Game.ScreenManager.HasScreen<MetaGameTableScreen>(); visit.Wait(1))
        {
            if (Time.Real > end)
                throw visit.Hands.Failure($"{game.GetType().Name} deals for ever");

            decide();
            if (visit.Top is MetaGameTableScreen)
                visit.TryTouch("a card", [.. visit.Hands.All<LuckyHandCard>().Where(card => !card.IsOpen)]);
            else if (visit.Top is PopupScreen and not (LuckyHandFailPopup or FinalLevelPopup))
                visit.Respond();
        }
    }
}
