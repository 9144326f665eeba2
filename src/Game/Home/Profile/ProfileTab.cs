namespace Velvetine;

/// <summary>The player's own page. A picker or panel takes its place, and the navigation bar's, until it is closed.</summary>
public sealed class ProfileTab : BaseTab
{
    readonly Node _mainContent;
    readonly Node _hint;
    Node? _page;

    public ProfileTab() => Children = [
        _mainContent = Ui.Stack([
            Ui.Header("nav_profile"),
            new ProfileBoosterCounter { HideWhenAnyGlobalCounterIsVisible = true }.InRightCorner(),
            Ui.Scroll(Look.Gap, [
                new ProfileCard(this),
                _hint = Ui.Plate(Tone.Seat2, Ui.Row(24, [
                    Ui.Icon(Icons.HandTap, 60),
                    Ui.Small("profile_hint").Grow(),
                    Ui.Button("profile_hint_ok", CompleteTutorial).Small(),
                ]), (36, Look.Gap, Look.Gap, Look.Gap)),
                new ProfileVipButton(),
                new ProfileSettings(this),
                Links(),
                new OurAppsButton(),
                new SocialMediaButtons(),
                new CCPAButton(),
                new DidomiPrivacyButtonController(),
            ]).Fill(new Insets(Top: Look.TabsTop)),
            Ui.ListFade(),
        ]),
    ];

    public bool IsPageOpen => _page != null;

    static ProfileTabData Data => Game.Storage.GetOrNew<ProfileTabData>();

    static AppExternalUrlsConfig Urls => AppExternalUrlsConfig.Current;

    /// <summary>Turns the main screen to the profile. Null when there is no main screen.</summary>
    public static ProfileTab? Open()
    {
        Game.MainNavigationBar.ToProfile();
        return Game.ScreenManager.FindScreen<MainScreenVN>()?.CurrentTab as ProfileTab;
    }

    public void OpenAvatarsScreen() => ShowPage(ProfilePages.Avatars(ClosePage));

    public void OpenInterestsScreen() => ShowPage(ProfilePages.Interests(ClosePage));

    public void OpenZodiacScreen() => ShowPage(ProfilePages.Zodiac(ClosePage));

    public void SwitchPreferredGenderScreen() => ShowPage(ProfilePages.PreferredGender(ClosePage));

    public void OpenSynchronizationScreen() => ShowPage(ProfilePages.Account(ClosePage));

    public void OpenLanguagesScreen() => ShowPage(ProfilePages.Languages(ClosePage));

    protected override void OnCreate()
    {
        if (Game.Player.PreferredGender == Gender.None)
            Game.Player.SetPreferredGender(Gender.Everyone);
        if (Game.Player.CurrentAvatarId.IsNullOrEmpty())
            PlayerAvatars.SetDefaultAvatar();
        _hint.IsActive = !Data.IsTutorialCompleted;
    }

    protected override void OnEnable() => Game.ScreenManager.OnForceClosedScreensExceptMain += ClosePage;

    protected override void OnDisable() => Game.ScreenManager.OnForceClosedScreensExceptMain -= ClosePage;

    static Grid Links() => Ui.Grid(2, [
        Ui.GhostButton("profile_feedback", () => FeedbackSender.SendFeedback(FeedbackSender.SettingsSource)),
        Ui.GhostButton("profile_showcase", Game.KORBController.ShowShowcase),
        Ui.GhostButton("profile_terms", () => Game.Links.Open(Game.Client.FillInAddress(Urls.termsUrl))),
        Ui.GhostButton("profile_privacy", () => Game.Links.Open(Game.Client.FillInAddress(Urls.privacyPolicyUrl))),
        Ui.GhostButton("profile_data_privacy", () => Game.Links.Open(Game.Client.FillInAddress(Urls.eulaUrl))),
        Ui.GhostButton("profile_delete_data", () => Game.ScreenManager.CreateScreen<DeleteDataFirstPopup>()),
    ]).With(links => links.Spacing = 0);

    void CompleteTutorial()
    {
        Data.IsTutorialCompleted = true;
        _hint.IsActive = false;
    }

    void ClosePage()
    {
        if (IsPageOpen)
            ShowPage(null);
    }

    void ShowPage(Node? page)
    {
        _page?.Destroy();
        _page = page;
        _mainContent.IsActive = page is null;
        (page is null ? _mainContent : Add(page)).SlideIn();
        Game.MainNavigationBar.FollowStack();
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class ProfileTabData
    {
        public bool IsTutorialCompleted;
    }
}
