using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

public sealed class SwipeTests
{
    static readonly AdultContentPopupConfig AlwaysAsking =
        new() { adultContentPopupShowingType = AdultContentPopupShowingType.Always };

    [TestCase(99, CharacterState.InQueue)]
    [TestCase(-99, CharacterState.InQueue)]
    [TestCase(100, CharacterState.PendingMatch)]
    [TestCase(-150, CharacterState.Disliked)]
    public void The_distance_at_release_decides(float distance, CharacterState state)
    {
        using var game = TestGame.Start(StartingWith("mei", "tom", "greta", "aisha"));
        game.Swipe(distance);
        game.Settle();
        Assert.That(StateOf("mei"), Is.EqualTo(state));

        var cards = Stage.Root.GetAll<CardSwiper>().Reverse().ToList();
        Assert.That(cards.Select(card => card.Name), Is.EqualTo(Queue));
        Assert.That(cards.Where(card => card.IsActive).Select(card => card.Name), Is.EqualTo(Queue[..2]));
        Assert.That((cards[0].X, cards[0].Rotation), Is.EqualTo((0f, 0f)));
    }

    [TestCase(120, -10)]
    [TestCase(-400, 25)]
    public void The_card_sticks_to_the_pointer_and_tilts(float distance, float degrees)
    {
        using var game = TestGame.Start();
        var card = game.Expect<CharacterChooserTab>().CurrentCard!;
        game.WaitUntil(() => card.IsDraggable);
        game.Wait(Pointer.DoubleClickSeconds);
        game.Hold(card.Center, new(distance, 70));
        Assert.That(new[] { card.X, card.Y, card.Rotation }, Is.EqualTo([distance, 70, degrees]).Within(0.01));
    }

    [Test]
    public void A_tap_unfolds_the_card_and_neither_a_hasty_second_one_nor_a_hint_disturbs_the_reader()
    {
        using var game = TestGame.Start();
        Game.Player.IsCharacterSelectionCompleted = true;
        game.Click(Queue[0]);
        game.ClickAt(game.Expect(Queue[0]).Center);
        game.Wait(15);
        Assert.That(game.All<CardSwipeHint>(), Is.Empty);
        var caption = game.Expect<CardCaption>();
        Assert.That(caption.IsOpen && caption.Height > CardCaption.FoldedHeight);
        Assert.That(Sent.Named("character_info"), Has.Count.EqualTo(1));
    }

    [Test]
    public void Escape_ends_the_explanation_of_a_card_and_folds_what_a_tap_has_unfolded()
    {
        using var game = TestGame.Start(StartingWith("amara"));
        Game.Player.ShownPremiumCardOnboardingCount = 0;
        game.Expect("card_hint_ok");
        game.Wait(1);
        game.Press(Key.Escape);
        game.ExpectGone("card_hint_ok");

        game.Click("amara");
        foreach (var isOpen in new[] { true, false, false })
        {
            game.Wait(1);
            Assert.That(game.Expect<CardCaption>().IsOpen, Is.EqualTo(isOpen));
            game.Press(Key.Escape);
        }
    }

    [Test]
    public void A_like_locks_the_deck_until_its_match_shows_which_leads_into_the_first_chat()
    {
        using var game = TestGame.Start(StartingWith("mei", "noah", "tom"));
        Game.Player.FirstChatStarted = false;
        game.Click("card_like");
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>());
        Assert.That(game.Expect<CharacterChooserTab>().CurrentCard!.IsDraggable, Is.False);

        game.Expect<MatchScreen>();
        game.Settle();
        Assert.That(game.Sees("close"), Is.False);
        game.Click("match_start_chat");
        game.Expect<ChatScreen>();
        Assert.That(Game.ChatsManager.GetAllChats().Single().Id, Is.EqualTo("mei"));
        game.Click("back");

        game.Click("nav_swipes");
        game.Swipe(150);
        game.Click("close");
        Assert.That(StateOf("noah"), Is.EqualTo(CharacterState.PendingMatch));
        Assert.That(Sent.Named("character_view").Select(sent => sent["character_id"]).Distinct(),
            Is.EqualTo(["mei", "noah", "tom"]));
    }

    [Test]
    public void A_match_is_shown_although_the_tab_goes_in_mid_flight_and_outlasts_a_chapter_that_fails()
    {
        using var game = TestGame.Start(StartingWith("mei", "tom"));
        game.Swipe(150);
        game.Expect<CharactersTab>().Destroy();
        game.Expect<MatchScreen>();
        game.Settle();

        game.ExpectError("");
        game.Server.Refuses("/");
        game.Click("match_start_chat");
        game.Expect<UniversalPopUpView>();
        game.CloseTopScreen();
        game.ExpectGone("MatchScreen");
        Assert.That((StateOf("mei"), Game.MainNavigationBar.CurrentState),
            Is.EqualTo((CharacterState.Matched, NavigationState.Chats)));
    }

    [Test]
    public void A_blind_date_counts_when_its_chat_opens_though_the_chapter_failed_at_first()
    {
        using var game = TestGame.Start(StartingWith());
        var begun = 0;
        Game.ChatsManager.OnBlindDateChatStarted += () => begun++;
        Deck.AddCharacterToQueue(Character("mei"), isBlindDate: true);
        Deck.LikeCharacter(Character("mei"));
        Game.ScreenManager.Show(MatchScreen.For(Character("mei")));

        game.ExpectError("");
        game.Server.Refuses("/");
        game.Click("match_start_chat");
        game.Click("yes");
        game.ExpectGone(nameof(BlindMatchScreen));
        Assert.That(begun, Is.Zero);

        game.Server.Heal();
        game.Click("chat mei");
        game.WaitUntil(() => begun == 1);
    }

    [Test]
    public void Closing_the_game_in_mid_flight_keeps_the_match()
    {
        using var game = TestGame.Start(StartingWith("mei", "tom"));
        game.Swipe(150);
        game.Restart();
        Assert.That(StateOf("mei"), Is.EqualTo(CharacterState.PendingMatch));
    }

    [Test]
    public void A_card_that_failed_to_load_tries_again_when_let_go()
    {
        using var game = TestGame.Start(StartingWith());
        game.ExpectError("");
        game.Server.Refuses("/");
        Deck.AddCharacterToQueue(Character("mei"));
        game.Expect("card_error_title");

        game.Server.Heal();
        game.Swipe(150);
        game.WaitUntil(() => game.Expect<CardSwiper>().State == LoadingState.Ready);
        Assert.That(Queue, Is.EqualTo(["mei"]));
    }

    [Test]
    public void A_blind_date_is_paid_only_with_enough_gems_and_after_the_question_of_age()
    {
        using var game = TestGame.Start(StartingWith(), AlwaysAsking);
        Deck.AddCharacterToQueue(Character("mei"), isBlindDate: true);
        Game.Player.Gems = 149;
        game.Swipe(150);
        game.Settle();
        while (game.TopScreen is not MainScreenVN)
            game.CloseTopScreen();
        Assert.That((Game.Player.Gems, StateOf("mei")), Is.EqualTo((149, CharacterState.InQueue)));

        Game.Player.Gems = 150;
        game.Wait(1);
        game.Swipe(150);
        game.Click("no");
        game.Click("card_like");
        Assert.That((Game.Player.Gems, StateOf("mei")), Is.EqualTo((150, CharacterState.InQueue)));

        game.Click("yes");
        game.Expect<BlindMatchScreen>();
        game.Kill();
        Assert.That((Game.Player.Gems, StateOf("mei")), Is.EqualTo((0, CharacterState.PendingMatch)));
    }

    [Test]
    public void Flinging_one_card_after_the_other_or_losing_the_focus_pays_for_no_blind_date([Values(0, 0.4)] double pause)
    {
        using var game = TestGame.Start(StartingWith("ruth", "harjit")); // neither can be matched
        Deck.AddCharacterToQueue(Character("mei"), isBlindDate: true);
        Game.Player.Gems = 150;
        var hand = game.Expect<CharacterChooserTab>().Center;
        game.Wait(1);
        for (var i = 0; i < 9; i++)
        {
            game.DragFrom(hand, new(400, 0), seconds: 0.15, fling: true);
            game.Wait(pause);
        }
        Assert.That((Game.Player.Gems, Queue[0]), Is.EqualTo((150, "mei")));

        game.Wait(Pointer.ReadingSeconds);
        game.Hold(hand, new(400, 0));
        game.Host.SetFocus(false);
        game.Settle();
        Assert.That(StateOf("mei"), Is.EqualTo(CharacterState.InQueue));

        game.Host.SetFocus(true);
        game.Swipe(150);
        game.Expect<BlindMatchScreen>();
        Assert.That(Game.Player.Gems, Is.Zero);
    }

    [TestCase(2, 1.2, true)]
    [TestCase(1.2, 1.2, false)]
    [TestCase(2, 0.8, false)]
    public void Whoever_takes_a_moment_for_each_card_pays_for_a_blind_date_at_once(double before, double now, bool isPaid)
    {
        using var game = TestGame.Start(StartingWith("ruth", "harjit"));
        Deck.AddCharacterToQueue(Character("mei"), isBlindDate: true);
        Game.Player.Gems = 150;
        foreach (var pause in new[] { 2, before, now })
        {
            game.Wait(pause);
            game.DragFrom(game.Expect<CharacterChooserTab>().Center, new(400, 0), fling: true);
        }
        Assert.That(Game.Player.Gems, Is.EqualTo(isPaid ? 0 : 150));
    }

    [Test]
    public void A_refused_question_of_age_leaves_no_offer_no_match_and_the_main_screen_open(
        [Values("amara", "chloe", "vera")] string id, [Values] bool isVip)
    {
        using var game = TestGame.Start(StartingWith(id), AlwaysAsking);
        if (isVip)
        {
            game.Buy(Shopping.VipDay);
            game.Click("reward_collect");
        }

        game.Swipe(150);
        game.Click("no");
        game.Settle();
        Assert.That(Game.ScreenManager.Screens.Single(), Is.InstanceOf<MainScreenVN>());
        Assert.That(StateOf(id), Is.EqualTo(CharacterState.InQueue));

        game.Swipe(150);
        game.Click("yes");
        game.Expect(isVip && id == "amara" ? "match_start_chat" : "profile_preview");
        game.Click("close");
        Assert.That(Game.ScreenManager.Screens.Single(), Is.InstanceOf<MainScreenVN>());
    }

    [Test]
    public void A_card_that_is_explained_under_the_store_leaves_it_its_navigation_bar()
    {
        using var game = TestGame.Start(StartingWith("greta"));
        Game.Player.ShownEpicCardOnboardingCount = 0;
        game.Click("nav_store");
        DislikeAll();
        Deck.AddCharacterToTopQueue(Character("chloe"), isSaveBlindDate: false);
        game.WaitUntil(() => Game.Player.ShownEpicCardOnboardingCount == 1);

        Assert.That(Game.UILayers.Navigation.SiblingIndex, Is.GreaterThan(Game.UILayers.Screens.SiblingIndex));
        game.Click("nav_swipes");
        game.Click("card_hint_ok");
    }

    [Test]
    public void Hints_teach_the_first_swipe_remind_the_idle_and_explain_an_epic_once()
    {
        using var game = TestGame.Start(StartingWith("greta", "chloe", "tom"));
        (Game.Player.CardSwipeOnboardingCompleted, Game.Player.ShownEpicCardOnboardingCount) = (false, 0);
        Game.Player.IsCharacterSelectionCompleted = true;
        game.Expect<CardSwipeHint>();
        game.Settle();
        game.ClickAt(Game.MainNavigationBar[NavigationState.Profile].Center);
        Assert.That(Game.MainNavigationBar.CurrentState, Is.EqualTo(NavigationState.Swipes));

        game.Swipe(-150);
        game.Click("card_hint_ok");
        game.Click("card_dislike");
        Deck.AddCharacterToTopQueue(Character("chloe"), isSaveBlindDate: false);
        game.Wait(9);
        Assert.That(game.All<CardHintWithAnimation>(), Is.Empty);
        game.Expect<CardSwipeHint>(timeout: 3);

        game.Click("nav_profile");
        game.Kill();
        Assert.That(Game.Player.CardSwipeOnboardingCompleted);
    }
}
