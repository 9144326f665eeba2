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
    public void Each_of_the_five_tabs_leads_to_each_other()
    {
        using var game = TestGame.Start();
        Game.SwipesManager.CompleteMatch(Character("mei"));
        var pages = new Dictionary<NavigationState, string>
        {
            [NavigationState.Profile] = nameof(ProfileTab),
            [NavigationState.Swipes] = nameof(CharactersTab),
            [NavigationState.Chats] = nameof(ChatsTab),
            [NavigationState.Store] = nameof(StoreScreen),
            [NavigationState.Activities] = nameof(ActivitiesScreen),
        };
        foreach (var state in pages.Keys.SelectMany(from => pages.Keys.SelectMany(to => new[] { from, to })))
        {
            game.Click(Bar[state]);
            game.Wait(0.3);
            while (game.TopScreen is PopupScreen)
                game.CloseTopScreen();
            Assert.That(pages.Values.Where(game.Sees), Is.EqualTo([pages[state]]));
            Assert.That((Bar.CurrentState, Bar[state].IsOn, Bar.IsShown), Is.EqualTo((state, true, true)));
        }
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    [Test]
    public void The_bar_counts_who_is_waiting_and_what_can_be_collected()
    {
        using var game = TestGame.Start();
        var (chats, store) = (Bar[NavigationState.Chats].Badge, Bar[NavigationState.Store].Badge);
        Assert.That((chats.Count, store.Count), Is.EqualTo((0, 1)));

        game.Click("nav_store");
        game.Click("Daily");
        game.WaitUntil(() => !store.IsActive, "the store's badge to go");

        Game.SwipesManager.CompleteMatch(Character("mei"));
        game.WaitUntil(() => chats.Count == 1, "the match to be counted");
    }

    [Test]
    public void A_wall_counts_the_new_faces_to_the_players_taste_and_one_more_until_it_is_visited()
    {
        using var game = TestGame.Start();
        int Count(string wall) => game.Expect(wall).GetInParents<TabToggle>()!.Badge.Count;
        Game.Storage.GetOrNew<EpicCharactersManager.EpicCharactersData>().ViewedCharacters?.Remove("finn");
        Game.Player.SetPreferredGender(Gender.Male);
        Assert.That((Count("characters_tab_premium"), Count("characters_tab_epic")), Is.EqualTo((1, 2)));

        Game.Player.SetPreferredGender(Gender.Female);
        Assert.That(Count("characters_tab_epic"), Is.EqualTo(1));

        game.Click("characters_tab_epic");
        Assert.That(Count("characters_tab_epic"), Is.Zero);
        game.Restart();
        Assert.That((Count("characters_tab_premium"), Count("characters_tab_epic")), Is.EqualTo((1, 0)));
    }

    [Test]
    public void A_wall_that_is_chosen_before_the_tab_is_shown_is_there_when_it_is()
    {
        using var game = TestGame.Start();
        var tab = new CharactersTab();
        tab.SelectTab(CharactersTabId.Premium);
        Stage.Root.Add(tab);
        Assert.That(game.Expect<WallTab>(), Is.SameAs(tab.SelectedTab));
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
}
