namespace Velvetine;

/// <summary>The ways from a quest's row to the place where it can be done.</summary>
public static partial class QuestRoutes
{
    static MainNavigationBar Bar => Game.MainNavigationBar;
    static ScreenManager Screens => Game.ScreenManager;

    public static void GoToSwipe() => GoToCharacters(CharactersTabId.Swipes);

    public static void GoToPremiumCharactersTab() => GoToCharacters(CharactersTabId.Premium);

    public static void GoToChats() => LeaveFor(_ => Bar.ToChats());

    public static void GoToStartNewChat()
    {
        if (Game.SwipesManager.IsAnyPendingMatches())
            GoToChats();
        else
            GoToSwipe();
    }

    /// <summary>Once everybody has been met, a finished story can still start over.</summary>
    public static void GoToChatOrSwipe()
    {
        if (Game.ChatsManager.GetOnlineChatsNumber() > 0 || !Game.SwipesManager.IsAnybodyLeftToMeet())
            GoToChats();
        else
            GoToStartNewChat();
    }

    /// <summary>Where a reminder has opened the hub there is no bar, and the store gets its own way back.</summary>
    public static void GoToShopGems()
    {
        if (Bar.IsShown)
            Bar.ToStore(StoreTabId.Gems);
        else
            StoreScreen.OpenStore(StoreTabId.Gems);
    }

    public static void GoToMiniGames() => ActivitiesScreen.FindOrOpen().OpenMiniGames();

    public static void GoToWheelOfFortune() => Game.WheelOfFortuneManager.OpenScreen();

    public static void VisitUrl()
    {
        Game.UniversalCrossPromoManager.VisitUrl();
        Game.AnalyticsController.SendEvent(EventNames.VelvetineCrossPromoClick,
            (ParameterNames.CrossPromoGameId, Game.UniversalCrossPromoManager.Url),
            (ParameterNames.Amount, Game.QuestsManager.FindQuest(QuestIds.UniversalCrossPromo)?.Reward.Rewards[0].amount ?? 0));
    }

    static void GoToCharacters(CharactersTabId tab) => LeaveFor(main =>
    {
        Bar.ToSwipes();
        (main.CurrentTab as CharactersTab)?.SelectTab(tab);
    });

    /// <summary>Goes back to the main screen first. A date or a match on the way there is where the route ends.</summary>
    static void LeaveFor(Action<MainScreenVN> goOn)
    {
        (Screens.GetTopScreen() as ActivitiesScreen)?.CloseScreen();
        if (Screens.Moment != Moment.Bound)
            goOn(Screens.GetTopScreen() as MainScreenVN ?? Screens.CloseScreensExceptMain());
    }
}
