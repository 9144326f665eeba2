namespace Velvetine.Tests;

public class MainScreenTests
{
    static MainNavigationBar Bar => Game.MainNavigationBar;

    [Test]
    public void One_tab_lives_at_a_time_and_stays_under_a_screen_that_the_bar_opens()
    {
        using var game = TestGame.Start();
        var deck = game.Expect<CharactersTab>();
        game.Click("nav_profile");
        var profile = game.Expect<ProfileTab>();
        Assert.That(deck.Exists(), Is.False);

        game.Click("nav_activities");
        game.Expect<ActivitiesScreen>();
        game.Click("nav_profile");
        Assert.That(game.Expect<ProfileTab>(), Is.SameAs(profile));

        game.Click("nav_activities");
        Game.ScreenManager.CloseScreensExceptMain();
        Assert.That((Bar.CurrentState, Bar.IsShown), Is.EqualTo((NavigationState.Profile, true)));
        game.Settle();
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    [Test]
    public void Chats_without_a_match_only_say_so()
    {
        using var game = TestGame.Start();
        game.Click("nav_chats");
        game.Click("no_matches_ok");
        game.Settle();
        Assert.That((Bar.CurrentState, Bar[NavigationState.Swipes].IsOn), Is.EqualTo((NavigationState.Swipes, true)));
    }

    [Test]
    public void The_bar_follows_the_topmost_full_screen_whatever_popup_lies_above()
    {
        using var game = TestGame.Start();
        game.Open<NoMatchesYetPopup>();
        Assert.That(Bar.IsShown, Is.True);
        game.Open<StartGameScreenVN>();
        game.Open<NoMatchesYetPopup>();
        Assert.That(Bar.IsShown, Is.False);
        game.CloseTopScreen();
        game.CloseTopScreen();
        Assert.That(Bar.IsShown, Is.True);
    }

    [Test]
    public void The_deck_is_kept_while_a_wall_is_shown_and_each_visit_counts_once()
    {
        using var game = TestGame.Start();
        var tab = game.Expect<CharactersTab>();
        var deck = tab.SelectedTab;
        game.Click("characters_tab_premium");
        tab.SelectTab(CharactersTabId.Premium);
        Assert.That(deck?.IsActive, Is.False);

        game.Click("characters_tab_swipes");
        Assert.That(tab.SelectedTab, Is.SameAs(deck));
        Assert.That((CharactersTab.VisitsOf(CharactersTabId.Premium), CharactersTab.VisitsOf(CharactersTabId.Epic)),
            Is.EqualTo((1, 0)));
    }

    [Test]
    public void Only_a_yes_passes_the_adult_gate_and_it_holds_after_a_restart()
    {
        using var game = TestGame.Start();
        Game.Storage.GetOrNew<AdultContentPopupManagerData>().lastAcceptedDate = default;
        bool Passes(Action answer)
        {
            var gate = AdultContentPopupManager.ProcessAdultContent();
            answer();
            return game.Await(gate);
        }

        Assert.That(Passes(() => game.Click("no")), Is.False);
        Assert.That(Passes(game.CloseTopScreen), Is.False);
        Assert.That(Passes(() => game.Click("yes")), Is.True);
        game.Kill();
        Assert.That(AdultContentPopupManager.IsAbleToShow(), Is.False);
    }

    [TestCase(0, false, 0)]
    [TestCase(1, false, 1)]
    [TestCase(-1, false, 2)]
    [TestCase(-1, true, 1)]
    public void Start_popups_come_one_by_one_until_the_limit_or_the_player_leaves_the_deck(int limit, bool leaves, int shown)
    {
        var general = new BalanceGeneralVars { AmountStartScreensToShow = limit };
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [general, new DailyBonusConfig()] });
        (Game.Player.PreferredGender, Game.Player.CurrentAvatarId) = (Gender.None, null);
        game.Restart();

        var seen = new List<Type>();
        for (game.Settle(); game.TopScreen is SetGenderPopup or NewAvatarsPopup; game.Wait(1))
        {
            seen.Add(game.TopScreen.GetType());
            game.Click(leaves ? "profile_let_me_pick" : seen.Count == 1 ? "gender_everyone" : "close");
        }
        Assert.That(seen, Is.EqualTo(new[] { typeof(SetGenderPopup), typeof(NewAvatarsPopup) }[..shown]));
        Assert.That(Game.StartScreensQueueManager.IsQueueEnded, Is.True);
    }

    [Test]
    public void A_reward_is_shown_even_when_the_limit_allows_no_start_screen()
    {
        using var game = TestGame.Start(new BalanceGeneralVars { AmountStartScreensToShow = 0 });
        game.Restart(waitsForStart: false);
        game.WaitUntil(() => Game.Find<WaitForLaunchManager>() != null);
        var shown = 0;
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(Show);
        game.WaitForStart();
        game.WaitUntil(() => Game.StartScreensQueueManager.IsQueueEnded);
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(Show);
        Assert.That(shown, Is.EqualTo(2));

        void Show(Action<bool>? onCompleted)
        {
            shown++;
            onCompleted?.Invoke(true);
        }
    }

    [Test]
    public void A_vip_gets_the_booster_on_the_first_start_of_a_day_only()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true, Sections = [new DailyBonusConfig()] });
        Game.Platform.Store.Outcome = PurchaseOutcome.Succeed;
        Game.BankController.PurchaseProduct(PerpetualSubscriptionManager.SubscriptionSku, new("test"));
        game.WaitUntil(() => PlayerAvatars.MayUsePremium);
        Game.Player.StartLastDaySessionDate = Game.TimeManager.UtcNow.AddDays(-1);

        for (var start = 0; start < 2; start++)
        {
            game.Restart();
            game.Settle();
            Assert.That(Game.BoosterManager.TimeLeft().TotalHours, Is.EqualTo(12).Within(0.1));
        }
    }

    [Test]
    public void A_player_who_was_away_for_long_is_welcomed_back()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.Restart(after: TimeSpan.FromDays(30));
        game.Expect<RetentionBonusPopup>();
    }
}
