namespace Velvetine.Tests;

public class ScreenStackTests
{
    static ScreenManager Screens => Game.ScreenManager;

    [Test]
    public void A_screen_stays_in_sight_under_a_popup_and_is_hidden_under_another_screen()
    {
        using var game = TestGame.Start();
        var below = Screens.Show(new Page());
        var popup = Screens.Show(new Question());
        Assert.That((below.IsSleeping, below.IsVisible), Is.EqualTo((true, true)));

        var above = Screens.Show(new Page());
        Assert.That((below.IsActive, popup.IsActive), Is.EqualTo((false, false)));

        above.TurnSeeThrough();
        Assert.That((below.IsActive, popup.IsActive), Is.EqualTo((true, false)), "a popup never shows under a full screen");
    }

    [Test]
    public void A_popup_keeps_touches_from_the_screen_below_until_it_has_shrunk_away()
    {
        using var game = TestGame.Start();
        var page = Screens.Show(new Page());
        var popup = Screens.Show(new Question());
        game.Settle();

        game.ClickAt(new Vector2(20, 20));
        Assert.That((page.Clicks, game.TopScreen), Is.EqualTo((0, popup)));

        game.Click("close");
        Assert.That(popup.ClosedAsync.IsCompleted, Is.False);
        game.Wait(PopupScreen.HidePopupDuration + Pointer.DoubleClickSeconds);
        game.ClickAt(new Vector2(20, 20));
        Assert.That((page.Clicks, popup.ClosedAsync.IsCompleted, popup.Exists()), Is.EqualTo((1, true, false)));
    }

    [Test]
    public void Escape_takes_the_way_out_that_is_in_sight_and_does_nothing_where_there_is_none()
    {
        using var game = TestGame.Start();
        game.Click("ShowcaseIcon");
        var foyer = game.Expect<ShowcaseScreen>();
        Screens.Show(new Question());
        game.Wait(1);

        game.Press(Key.Escape);
        game.Wait(1);
        Assert.That(game.TopScreen, Is.EqualTo(foyer));
        game.Press(Key.Escape);
        game.Wait(1);
        game.Press(Key.Escape);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        UniversalPopUpView.ShowWarning(UniversalPopUpView.NoSubType, "Only an OK.");
        game.Wait(1);
        game.Press(Key.Escape);
        game.Wait(1);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        Screens.Show(new NoWayOut());
        game.Wait(1);
        game.Press(Key.Escape);
        game.Wait(1);
        Assert.That(game.TopScreen, Is.InstanceOf<NoWayOut>());
    }

    [Test]
    public void Escape_looks_through_a_toast_and_cancels_a_payment()
    {
        using var game = TestGame.Start(new TestSetup { Shipped = [FirebaseNames.RemindersConfig] });
        game.Click("ShowcaseIcon");
        game.Wait(1);
        Game.ReminderManager.AddQuestCompletedReminder(Game.QuestsManager.RegularQuests[0]);
        var toast = game.Expect<ReminderPlate>();
        game.Press(Key.Escape);
        game.Wait(1);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        Assert.That(toast.IsClosing, Is.False);

        Game.BankController.PurchaseProduct(Shopping.SmallPack, new("test"));
        game.Expect("store_dialog_pay");
        game.Wait(1);
        game.Press(Key.Escape);
        game.ExpectGone("store_dialog_pay", timeout: 1);
        Assert.That(Game.ScreenManager.Moment, Is.EqualTo(Moment.Free));
    }

    [Test]
    public void Whoever_waits_for_a_screen_hears_of_it_once_whichever_way_it_leaves(
        [Values("twice", "at once", "replaced")] string way)
    {
        using var game = TestGame.Start();
        var popup = Screens.Show(new Question());
        var closings = 0;
        popup.OnClose += () => closings++;

        if (way == "replaced")
            Screens.CreateScreenAndDestroyOthers<Page>();
        else if (way == "at once")
            popup.CloseImmediately();
        popup.CloseScreen();
        popup.CloseScreen();

        game.Await(popup.ClosedAsync);
        Assert.That(closings, Is.EqualTo(1));
    }

    [Test]
    public void A_screen_that_opens_another_as_it_wakes_ends_up_asleep_under_it()
    {
        using var game = TestGame.Start();
        var page = Screens.Show(new Page());
        var cover = Screens.Show(new Page());
        page.Woken = () => Screens.Show(new Question());

        cover.CloseScreen();
        Assert.That((page.IsSleeping, page.IsVisible, game.TopScreen is Question { IsSleeping: false }),
            Is.EqualTo((true, true, true)));
    }

    [TestCase(true, new[] { "B" }, true, false)]
    [TestCase(false, new[] { "B" }, false, true)]
    [TestCase(true, new string[0], false, false)]
    public void A_lock_lists_either_what_it_allows_or_what_it_refuses(bool allows, string[] listed, bool opensB, bool opensC)
    {
        var row = new ScreenLockDependency { id = "A", isAllowedScreenIdsMode = allows, dependentScreenIds = [.. listed] };
        var locks = new ScreenLockDependencyController([row]);
        Assert.That(new[] { "B", "C" }.Select(id => locks.IsPossibleToShowAnotherScreen("A", id)),
            Is.EqualTo(new[] { opensB, opensC }));
    }

    [Test]
    public void A_popup_that_a_chat_forbids_comes_once_after_it_unless_it_is_stale([Values] bool hasNewBooster)
    {
        using var chat = TestChat.Open("short").Listen();
        var game = chat.Device;
        Game.BoosterManager.AddBoosterTime(0.01, showTutorialOnFirstBoosterCollected: false, "test");
        game.Pass(TimeSpan.FromMinutes(1));
        game.Wait(3);
        Assert.That(Game.BoosterManager.TryShowExpiredPopup(out _), Is.False);

        game.Open<NoMatchesYetPopup>();
        game.CloseTopScreen();
        Assert.That((game.TopScreen, Screens.IsScreenInDelayedQueue(typeof(BoosterExpiredPopup))),
            Is.EqualTo((chat.Screen, true)));

        if (hasNewBooster)
            Game.BoosterManager.AddBoosterTime(1, showTutorialOnFirstBoosterCollected: false, "test");
        chat.Close();
        game.Wait(3);
        Assert.That(Screens.Screens.OfType<BoosterExpiredPopup>().Count(), Is.EqualTo(hasNewBooster ? 0 : 1));
        Assert.That(Screens.IsScreenInDelayedQueue(typeof(BoosterExpiredPopup)), Is.False);
    }

    [Test]
    public void Unasked_screens_that_had_to_wait_follow_a_story_one_by_one_unless_stale_or_seen_meanwhile([Values] bool asks)
    {
        using var game = TestGame.Start();
        var page = Screens.Show(new Page { IsBusy = true });
        Screens.ShowUnasked<Page>(() => throw new InvalidOperationException("stale"), isStillWanted: () => false);
        Screens.ShowUnasked(() => new Question());
        Screens.ShowUnasked(() => new NoMatchesYetPopup());
        Assert.That(game.TopScreen, Is.SameAs(page));

        game.Wait(2);
        Assert.That(game.TopScreen, Is.SameAs(page));

        game.CloseTopScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<Question>());
        game.CloseTopScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        Screens.Show(new Page { IsBusy = true }).CloseScreen();
        Screens.ShowUnasked(() => new Question());
        game.Expect<NoMatchesYetPopup>();
        game.CloseTopScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());

        Assert.That(asks ? Screens.Show(new Question()) : Screens.ShowUnasked(() => new Question()), Is.Not.Null);
        game.CloseTopScreen();
        Screens.Show(new Page { IsBusy = true }).CloseScreen();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void What_nobody_asked_for_waits_until_the_moment_ends_even_if_no_screen_closes()
    {
        using var game = TestGame.Start();
        Game.UIBlocker.Block(this);
        Assert.That(Screens.ShowUnasked(() => new Question()), Is.Null);
        Assert.That(Screens.CreateScreen<NoMatchesYetPopup>(), Is.Not.Null, "the player asked for it");
        game.CloseTopScreen();

        Game.UIBlocker.Unblock(this);
        game.Expect<Question>();
    }

    [Test]
    public void A_screen_that_takes_another_ones_place_stands_before_anything_else_opens()
    {
        using var game = TestGame.Start();
        var chat = Screens.Show(new Page { IsBusy = true });
        Screens.ShowUnasked(() => new Question());
        chat.CloseScreen();
        Screens.ShowUnasked(() => new NoMatchesYetPopup());
        var next = Screens.Show(new Page());
        Assert.That(game.TopScreen, Is.SameAs(next));

        game.Expect<Question>();
        Assert.That(next.IsVisible);
    }

    sealed class Page : BaseScreen
    {
        public Page() => Children = [new Button(() => Clicks++)];

        public override Moment Moment => IsBusy ? Moment.Busy : Moment.Free;

        public override bool IsReturnedTo => IsBusy;

        public bool IsBusy { get; init; }

        public int Clicks { get; private set; }

        public Action? Woken { get; set; }

        public void TurnSeeThrough() => IsFullscreenOpaque = false;

        public override void OnScreenFocusEnter() => Woken?.Invoke();
    }

    sealed class Question : PopupScreen
    {
        public Question() => Children = [Ui.Popup(CloseScreen, [Ui.PopupTitle("error_title")])];
    }

    sealed class NoWayOut : PopupScreen
    {
        public NoWayOut() => Children = [Ui.Popup(close: null, [Ui.PopupTitle("error_title")])];
    }
}
