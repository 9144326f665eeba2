namespace Velvetine.Play;

/// <summary>Robin, who has a profile, has seen every hint and has said yes to being an adult, but owns nothing yet.</summary>
public static class RegularPlayer
{
    /// <summary>For a game that is about to be loaded into a window: nothing is asked of the player on the way.</summary>
    public static void Arrive()
    {
        Game.Platform.PrivacyAgreement.Accept(false);
        Game.Platform.Notifications.Status = AuthorizationStatus.Authorized;
        Time.After(0, () => Game.GameStateHandler.OnCurrentStateChanged += MoveIn);
    }

    /// <summary>Follows start-up: the profile comes before the managers that read it, the first deal after them.</summary>
    public static void MoveIn(GameState state) => MoveIn(state, Gender.Everyone);

    public static void MoveIn(GameState state, Gender likes)
    {
        if (state == GameState.OnAppConfigLoaderPrepared && Game.Player.Name == "")
            FillProfile(Game.Player, likes);
        if (state == GameState.OnFirebaseLoaded && Game.SwipesManager.Dealer.IsFirstLaunch)
        {
            Game.SwipesManager.FirstTimeLoad();
            Game.Storage.Save();
        }
    }

    static void FillProfile(Player player, Gender likes)
    {
        var choices = Game.GameBalance.PlayerConfigReader;
        player.Name = "Robin";
        player.PreferredGender = likes;
        player.IsLgbtPreferred = true;
        (player.Zodiacs, player.Interests) = (Zodiacs.Leo, choices.GetPlayerInterests()[..5]);
        player.CurrentAvatarId = player.LastFreeAvatarId = "man_1";
        player.OnboardingCompleted = player.WelcomeBonusCollected = player.CardSwipeOnboardingCompleted = true;
        player.PinOnboardingCompleted = player.UnmatchOnboardingCompleted = player.SearchUnfoldingOnboardingCompleted = true;
        player.BlowAKissTutorCompleted = true;
        player.ShownEpicCardOnboardingCount = player.ShownPremiumCardOnboardingCount = 99;
        player.ShownBlindDateOnboardingCount = player.ShownUltimateCardOnboardingCount = 99;
        Game.Storage.GetOrNew<ProfileTab.ProfileTabData>().IsTutorialCompleted = true;
        Game.Storage.GetOrNew<ShareTutorialData>().viewedCount = 1;
        Game.Storage.GetOrNew<ChatThemeManagerData>().tutorialViewsCounter = 1;
        Game.Storage.GetOrNew<CharacterPhotoGalleryData>().ZoomTutorialViewedCount = 1;
        Game.Storage.GetOrNew<AdultContentPopupManagerData>().lastAcceptedDate = Time.DeviceUtcNow;
        Game.Storage.GetOrNew<NotificationManagerData>().pushNotificationsPopupLastViewedDate = Time.DeviceUtcNow;
    }
}
