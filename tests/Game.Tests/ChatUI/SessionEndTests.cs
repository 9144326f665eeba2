using static Velvetine.InterstitialPlacements;

namespace Velvetine.Tests;

public sealed class SessionEndTests
{
    const string Question = "PushNotificationsPopup/close", Chance = "LuckyChanceScreen/back", Advert = "AdvertPanel/advert_close";

    static TestChat AtTheWait(int gems = 0, bool hasKissedBefore = true, TestSetup? setup = null)
    {
        var chat = TestChat.Open("short", gems, setup);
        Game.Player.FreeBlowAKissUsed = hasKissedBefore;
        return chat.PlayUntil();
    }

    static IEnumerable<object?> KissTypes => Sent.Named("Blow_kiss_used").Select(sent => (object?)sent["type"]);

    [Test]
    public void The_first_kiss_is_explained_and_free_and_the_next_one_is_not()
    {
        using var chat = TestChat.Open("short");
        Game.Player.BlowAKissTutorCompleted = false;
        chat.PlayUntil().Device.Click("yes");
        chat.Device.Click("blow_kiss_button");
        chat.PlayUntil().Device.Click("blow_kiss_button");

        Assert.That(KissTypes, Is.EqualTo(["free"]));
        Assert.That((Game.Player.BlowAKissTutorCompleted, chat.Screen.ChatState), Is.EqualTo((true, ChatState.Inactive)));
    }

    [Test]
    public void The_lesson_about_kisses_ends_with_the_wait()
    {
        using var chat = TestChat.Open("short");
        Game.Player.BlowAKissTutorCompleted = false;
        chat.PlayUntil().Device.Expect<BlowAKissTutorPopup>();
        chat.Device.Pass(TimeSpan.FromHours(1));
        chat.Device.WaitUntil(() => chat.Device.TopScreen == chat.Screen);
        Assert.That(chat.Screen.ChatState, Is.EqualTo(ChatState.Online));
    }

    [TestCase(AuthorizationStatus.Denied, Question, Chance)]
    [TestCase(AuthorizationStatus.Authorized, Chance, Advert)]
    public void Each_end_brings_one_thing_that_nobody_asked_for_and_the_next_another(
        AuthorizationStatus notifications, string first, string second)
    {
        var chance = LuckyChanceTests.Offer(pauseMinutes: 15);
        chance.showAfterSessionsWithAnyCharacters = 1;
        using var chat = TestChat.Open("short", gems: 100, new()
        {
            Adverts = AdvertMode.Normal,
            Notifications = notifications,
            Sections = [chance, InterstitialTests.Rules(InterstitialTests.Rule(ChatSessionEndedInterstitial))],
        });
        var game = chat.Device;
        game.Pass(TimeSpan.FromMinutes(15));

        chat.Answer("Hey!", "Tea?");
        game.Click(chat.Answers.Single());
        game.Wait(4);
        Assert.That(game.TopScreen, Is.SameAs(chat.Screen), "the last line is being read");
        Assert.That(CloseUnasked(game), Is.EqualTo([first]));

        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        game.Pass(TimeSpan.FromMinutes(5));
        game.Click(chat.BlowKiss().Listen().Answers.Single());
        game.Expect<BlowKissPopover>();
        Game.ScreenManager.ShowUnasked(() => new NoMatchesYetPopup());
        chat.Close();
        game.Click(second); // it comes to whoever leaves at once, too
        Assert.That(CloseUnasked(game), Is.Empty);
        Game.ScreenManager.CloseScreenIfExists<NoAdsOfferPopup>(); // which comes with the advert
        game.Wait(2);
        Assert.That(game.All<NoMatchesYetPopup>(), Is.Empty, "it waits for the end of the next chat");

        chat.Reopen();
        Assert.That(CloseUnasked(game), Is.Empty);
        chat.Close();
        game.Expect<NoMatchesYetPopup>();
    }

    [Test]
    public void Whoever_is_about_to_look_at_the_profile_gets_there_before_an_offer()
    {
        var chance = LuckyChanceTests.Offer();
        chance.showAfterSessionsWithAnyCharacters = 1;
        using var chat = TestChat.Open("short", setup: new() { Sections = [chance] });
        chat.Answer("Hey!", "Tea?");
        chat.Device.Click(chat.Answers.Single());
        chat.Device.Expect<BlowKissPopover>();
        chat.Device.Wait(4.8);
        chat.Device.Hold(chat.Device.Expect("avatar").Center, Vector2.Zero, seconds: 0.4);
        chat.Device.LetGo();
        Assert.That(chat.Device.TopScreen, Is.InstanceOf<ProfileScreen>());
    }

    [TestCase(0, 0, 90, 0)]
    [TestCase(30, 0, 30, 0)]
    [TestCase(0, 12, 0, 12)]
    public void A_kiss_costs_the_time_left_and_outlasts_a_crash(int minutes, int tickets, int gemsPaid, int ticketsPaid)
    {
        using var chat = AtTheWait(gems: 100);
        Game.CurrenciesManager.AddCurrency(CurrencyType.BlowAKissTickets, tickets, "test");
        chat.Device.Pass(TimeSpan.FromMinutes(minutes));
        chat.Device.Click("blow_kiss_button");
        chat.Device.Kill();

        Assert.That(100 - Game.Player.Gems, Is.EqualTo(gemsPaid));
        Assert.That(tickets - Game.CurrenciesManager.GetAmount(CurrencyType.BlowAKissTickets), Is.EqualTo(ticketsPaid));
        Assert.That(chat.Reopen().Listen().Transcript[^2..], Is.EqualTo(["BlowKiss", "NpcMessage Back again."]));
    }

    [Test]
    public void A_wait_that_is_sat_out_ends_once_and_closes_the_kiss_screen()
    {
        using var chat = AtTheWait(setup: new() { Adverts = AdvertMode.Normal });
        chat.Device.Click("blow_kiss_button");
        chat.Device.Expect<BlowKissScreen>();
        chat.Device.Pass(TimeSpan.FromMinutes(46));

        Assert.That(chat.Listen().Transcript[^1], Is.EqualTo("NpcMessage Back again."));
        Assert.That(chat.Transcript.Count(row => row == "BlowKiss"), Is.AtMost(1));
        Assert.That(chat.Device.TopScreen, Is.SameAs(chat.Screen));
    }

    [Test]
    public void A_golden_ticket_pays_for_the_kiss_that_is_already_on_offer()
    {
        using var chat = AtTheWait(gems: 100);

        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        chat.Device.Click("BlowKissPopover/Free");

        Assert.That(KissTypes, Is.EqualTo(["blow_kiss_golden_ticket"]));
        Assert.That((Game.Player.Gems, chat.Listen().Screen.CurrentSessionNumber), Is.EqualTo((100, 2)));
    }

    [Test]
    public void A_golden_ticket_pays_for_the_session_that_is_already_on_offer()
    {
        using var chat = TestChat.Open("short");
        chat.Screen.StoryChapterManifest.sessions[1].sessionEntranceType = SessionEntranceType.PaidGems;
        chat.PlayUntil().Device.Expect("paid_session_continue");

        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        chat.Device.Expect("PaidSessionWidget/Free");
        chat.Device.Click("paid_session_continue");
        Assert.That(chat.Listen().Screen.CurrentSessionNumber, Is.EqualTo(2));
    }

    [Test]
    public void After_a_kiss_no_watch_for_the_return_is_left_to_lift_another_block()
    {
        using var chat = AtTheWait(gems: 100);
        chat.Screen.StartCharIsOnlineCheck();

        chat.BlowKiss().Screen.Runner.SetStoryBlocked(true);
        chat.Device.Wait(6);

        Assert.That(chat.Screen.Runner.IsStoryBlocked);
    }

    [Test]
    public void Each_video_takes_ten_minutes_off()
    {
        using var chat = AtTheWait(setup: new() { Adverts = AdvertMode.Normal });
        var backAt = Game.ChatsManager.GetCharacterOnlineTime(chat.Character);
        Watch();
        Assert.That(backAt - Game.ChatsManager.GetCharacterOnlineTime(chat.Character), Is.EqualTo(TimeSpan.FromMinutes(10)));

        chat.Device.Pass(TimeSpan.FromMinutes(30));
        var promise = chat.Device.All<PlateButton>().Single(button => button.Name == "watch_ad").Label.Value;
        Assert.That(promise, Does.StartWith("−5"), "all that is left, also of the minute that has begun");
        Watch();
        Assert.That(KissTypes, Is.EqualTo(["free_blow_kiss_ads_rewarded_video"]));

        void Watch()
        {
            chat.Device.Click("watch_ad");
            chat.Device.ExpectGone(nameof(AdvertPanel));
            chat.Device.Wait(1);
        }
    }

    [TestCase("blow_kiss_button")]
    [TestCase("watch_ad")]
    [TestCase("chat_new_messages")]
    public void Whoever_goes_on_sees_where_and_whoever_reads_further_up_is_not_asked_before(string wayOn)
    {
        using var chat = AtTheWait(hasKissedBefore: wayOn == "watch_ad", setup: new() { Adverts = AdvertMode.Normal });
        var (game, list) = (chat.Device, chat.Screen.Messages);
        for (var line = 0; line < 20; line++)
            chat.Screen.History.AppendMessageToHistory(new(MessageType.NpcMessage, $"Line {line}"));
        list.ScrollToIndex(0);
        game.Wait(1);
        if (wayOn == "chat_new_messages")
        {
            game.Pass(TimeSpan.FromHours(1));
            chat.Listen();
            Assert.That((list.IsMessageVisible(0), game.Sees("free_answer")), Is.EqualTo((true, false)));
        }

        game.Click(wayOn);
        game.ExpectGone(nameof(AdvertPanel));
        game.Wait(1);

        Assert.That(list.IsMessageVisible(list.LastViewDataIndex));
        Assert.That(game.Sees("free_answer"), Is.EqualTo(wayOn == "chat_new_messages"));
    }

    [Test]
    public void A_new_level_pays_twice_as_much_for_a_video()
    {
        using var chat = TestChat.Open("short", setup: new() { Adverts = AdvertMode.Normal }).Listen();
        var times = Game.AdManager.GetReward(AdPlacements.ImproveRelationship);
        Game.AdManager.GetPlacement(AdPlacements.ImproveRelationship)!.Config.Rewards = [times, 5];
        chat.Screen.Runner.Progress.UpdateProgress(150);
        chat.Device.Click("watchAd");
        chat.Device.ExpectGone(nameof(DialogRewardScreen));

        Assert.That((times, Game.Player.Gems), Is.EqualTo((2, 20)));
        chat.Device.Settle();
        Assert.That(chat.Device.Expect<CharacterProgressChatView>().GetAll<ProgressBar>().Single().Value, Is.EqualTo(0.5f));
    }

    [Test]
    public void The_gems_for_a_new_level_outlast_a_kill_and_show_only_once_collected([Values] bool isKilled)
    {
        using var chat = TestChat.Open("short").Listen();
        chat.Screen.Runner.Progress.UpdateProgress(100);
        chat.Device.Wait(3);
        Game.Storage.Save();
        Game.CountersManager.UpdateDisplayValues();
        Assert.That(Shown(), Is.Zero);

        if (isKilled)
            chat.Device.Kill();
        else
            chat.CollectLevelReward().Device.Wait(3);

        Assert.That((Game.Player.Gems, Shown()), Is.EqualTo((10, 10)));

        static int Shown() => int.Parse(Game.CountersManager.GetCounterManager(CurrencyType.Gems).DisplayValue);
    }

    [Test]
    public void A_story_without_a_next_chapter_offers_notifications_and_then_leads_to_another_chat()
    {
        using var chat = TestChat.Open("abroad", setup: new() { Language = "de" });
        Game.ChatsManager.InitChat("mei");
        Game.ChatsManager.OnChatReachedBlowAKiss += (_, state) => Game.Platform.Notifications.Status =
            state == ChatState.Offline ? AuthorizationStatus.Denied : AuthorizationStatus.Authorized;
        PlayToTheEnd(chat);
        chat.Device.Expect("notifs_match_title");
        Assert.That(chat.Device.All<CharWentOfflinePopup>(), Is.Empty);
        chat.Device.Click("PushNotificationsPopup/close");
        chat.Device.Click("CharWentOfflinePopup/mei");

        chat.Device.WaitUntil(() => chat.Device.TopScreen is ChatScreen { CharacterInfo.Id: "mei" });
        Assert.That(chat.Screen.IsDestroyed);
    }

    [Test]
    public void The_offline_popup_pays_for_a_video_even_with_nobody_else_to_talk_to_and_leads_to_the_deck()
    {
        using var chat = TestChat.Open("short", setup: new() { Adverts = AdvertMode.Normal }).Listen();
        Game.ChatsManager.SetNewChatStatus(chat.Character, ChatState.Offline);
        Assert.That(CharWentOfflinePopup.HasOtherMatches(), Is.False);

        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        Game.ScreenManager.Show(new CharWentOfflinePopup(chat.Character));
        chat.Device.Click("+5");
        chat.Device.WaitUntil(() => Game.Player.Gems == 5, "the gems");
        chat.Device.Click("CharWentOfflinePopup/yes");
        chat.Device.ExpectGone(nameof(ShowcaseScreen));
    }

    [Test]
    public void A_story_that_ends_in_German_but_not_in_English_proposes_to_switch_and_nothing_else()
    {
        var chance = LuckyChanceTests.Offer();
        chance.showAfterSessionsWithAnyCharacters = 1;
        using var chat = TestChat.Open("abroad", setup: new() { Language = "de", Sections = [chance] });
        PlayToTheEnd(chat);
        chat.Device.Click("CharWentOfflinePopup/close");
        chat.Device.Expect("language_switch_yes");
        Assert.That(Game.ScreenManager.HasScreen<LuckyChanceScreen>(), Is.False);
        chat.Device.Click("language_switch_yes");
        chat.Device.Click("English");

        Assert.That(Game.LocalizationManager.CurrentLanguageCode, Is.EqualTo("EN"));
        chat.Device.WaitUntil(() => Game.ChatsManager.GetCharacterState(chat.Character) != ChatState.Offline, "the next chapter");
    }

    [Test]
    public void Mei_is_played_from_hello_to_the_ending_whose_rewards_come_once()
    {
        using var chat = TestChat.Open("mei", gems: 5000);
        var passed = PlayToTheEnd(chat);
        Assert.That(passed.Where(panel => panel != ChatBottomMenuType.Cutscene),
            Is.EqualTo([.. Enumerable.Repeat(ChatBottomMenuType.BlowKiss, 7), ChatBottomMenuType.PaidSession]));

        chat.Device.Expect<ChatStoryCompletedScreen>();
        var gems = Game.Player.Gems;
        chat.Device.Click("reward_collect");
        chat.Device.Kill();
        chat.Reopen().Device.Click("story_end_restart");
        chat.Device.Click("reset_story_confirm");
        chat.Device.WaitUntil(() => chat.Answers.Count > 0);

        Assert.That((Game.Player.Gems - gems, chat.Screen.CurrentSessionNumber), Is.EqualTo((30, 1)));
    }

    [Test]
    public void The_last_line_can_be_given_its_emoji_and_no_popup_lands_on_the_ending()
    {
        using var chat = TestChat.Open("mei", gems: 5000);
        var game = chat.Device;
        while (chat.PlayUntil(IsInLastSession).Answers is [])
            Pass(chat);
        while (chat.Screen.ChatState != ChatState.Completed)
        {
            game.Pass(TimeSpan.FromSeconds(0.5));
            if (chat.CollectLevelReward().Answers is [var first, ..])
                game.Click(first);
            else if (chat.Screen.BottomMenu.Type == ChatBottomMenuType.Cutscene)
                Pass(chat);
        }

        var reactions = Sent.Named("emoji_react").Count;
        game.Click("ChatPlayerEmoji/heart");
        Assert.That(Sent.Named("emoji_react"), Has.Count.EqualTo(reactions + 1));
        var ending = game.Expect<ChatStoryCompletedScreen>();
        game.Wait(1);
        game.Press(Key.Escape);
        Assert.That(game.TopScreen, Is.SameAs(ending), "Escape was meant for the chat");
        game.Click("reward_collect");
        game.Wait(8);
        Assert.That((game.TopScreen, chat.Screen.BottomMenu.Type), Is.EqualTo((chat.Screen, ChatBottomMenuType.StoryCompleted)));

        bool IsInLastSession() => chat.Screen.CurrentSessionNumber == 9;
    }

    [TestCase("noah", true)]
    [TestCase("vera", false)]
    public void A_free_story_pays_for_its_own_paid_session_and_a_bought_one_has_none(string id, bool hasPaidSession)
    {
        using var chat = TestChat.Open(id);
        var hasMetPaidSession = false;
        while (chat.PlayUntil().Screen.ChatState is ChatState.Online or ChatState.Inactive)
        {
            var panel = chat.Screen.BottomMenu.Type;
            if (panel == ChatBottomMenuType.PaidSession)
                hasMetPaidSession = true;
            else
                Game.Player.Gems = panel == ChatBottomMenuType.BlowKiss ? 5000 : 0;
            Pass(chat);
        }

        chat.Device.Expect<ChatStoryCompletedScreen>();
        Assert.That(hasMetPaidSession, Is.EqualTo(hasPaidSession));
    }

    [Test]
    public void A_locked_premium_character_goes_on_when_bought_or_with_a_pass_or_a_golden_ticket(
        [Values("pass", "vip", "ticket")] string way)
    {
        using var game = TestGame.Start();
        var premium = Game.GameBalance.Characters.AllCharInfos().First(it => it is { IsPremium: true, IsPlayable: true });
        var chat = TestChat.Open(game, premium.Id).PlayUntil();
        Assert.That(chat.Screen.BottomMenu.Type, Is.EqualTo(ChatBottomMenuType.PremiumCharacterAccess));

        Game.Player.Gems = 5000;
        if (way == "vip")
        {
            game.Buy(Shopping.VipDay);
        }
        else if (way == "ticket")
        {
            Game.ChatsManager.SetGoldenTicketPurchased(premium, 1);
        }
        else
        {
            game.Click("premium_chat_continue");
            game.Click("premium_unlock");
        }
        Assert.That(chat.Listen().Screen.CurrentSessionNumber, Is.EqualTo(2));
    }

    [Test]
    public void Unlocking_a_premium_character_does_not_pay_for_the_next_session()
    {
        using var game = TestGame.Start();
        var premium = Game.GameBalance.Characters.AllCharInfos().First(it => it is { IsPremium: true, IsPlayable: true });
        Game.SwipesManager.CompleteMatch(premium);
        var chat = TestChat.Open(game, premium.Id);
        chat.Screen.StoryChapterManifest.sessions[1].sessionEntranceType = SessionEntranceType.PaidGems;
        chat.PlayUntil();

        Game.Player.Gems = 5000;
        game.Click("premium_chat_continue");
        game.Click("premium_unlock");
        game.Wait(10);
        Assert.That(chat.Screen.BottomMenu.Type, Is.EqualTo(ChatBottomMenuType.PaidSession));
    }

    [Test]
    public void A_kiss_that_costs_nothing_a_second_is_free()
    {
        var config = new BlowKissConfig { blowKissGemsCostPerSecond = 0, blowKissTicketsCostPerSecond = 0 };
        using var chat = AtTheWait(setup: new() { Sections = [config], Adverts = AdvertMode.Normal });
        chat.Device.Click("BlowKissPopover/Free");
        Assert.That(KissTypes, Is.EqualTo(["free"]));
    }

    [Test]
    public void Nothing_about_a_session_that_ends_elsewhere_comes_up_there([Values] bool isFirstKiss, [Values] bool beginsAnew)
    {
        using var chat = TestChat.Open("short", setup: new() { Notifications = AuthorizationStatus.Denied }).Answer("Hey!", "Tea?");
        var game = chat.Device;
        Game.Player.BlowAKissTutorCompleted = !isFirstKiss;
        chat.Screen.Runner.OnChoiceAccepted += _ => chat.Screen.SetSelectThemeMode(true);
        game.Click(chat.Answers.Single());
        game.Wait(6);
        Assert.That((chat.Screen.ChatState, game.TopScreen), Is.EqualTo((ChatState.Inactive, chat.Screen)));

        game.Click("cancel_button");
        game.Wait(6);
        if (beginsAnew)
        {
            game.Click("character_start_over");
            game.Click("reset_story_confirm");
        }
        game.Click("ProfileScreen/back");
        game.Wait(6);
        var expected = isFirstKiss && !beginsAnew ? nameof(BlowAKissTutorPopup) : nameof(ChatScreen);
        Assert.That(game.TopScreen?.Id, Is.EqualTo(expected));
        Assert.That(game.Sees(nameof(BlowKissPopover)), Is.Not.EqualTo(beginsAnew));
    }

    [Test]
    public void A_chat_at_a_choice_is_not_sent_waiting_by_another_language_and_back()
    {
        using var chat = TestChat.Open("abroad", gems: 100).PlayUntil().BlowKiss().Listen();
        GoAbroadAndBack(chat);

        Assert.That(chat.Reopen().Listen().Transcript[^1], Is.Not.EqualTo("BlowKiss"));
        Assert.That(chat.Answers, Is.Not.Empty);
    }

    [Test]
    public void The_kiss_meter_counts_a_date_with_its_session()
    {
        using var chat = TestChat.Open("noah", gems: 5000);
        while (chat.PlayUntil().Screen.BottomMenu.Type != ChatBottomMenuType.Cutscene)
            Pass(chat);
        Pass(chat);

        chat.Device.WaitUntil(() => !chat.Screen.Runner.IsStoryBlocked);
        Assert.That(Game.ChatsManager.GetBlowAKissProgressCount(chat.Character), Is.InRange(50, 99));
    }

    [Test]
    public void A_wait_is_begun_only_once([Values] bool isKilled, [Values] bool isOverOnReturn)
    {
        using var chat = TestChat.Open("abroad", gems: 100, new() { Adverts = AdvertMode.Normal }).PlayUntil().BlowKiss().PlayUntil();
        chat.Device.Click("watch_ad");
        chat.Device.ExpectGone(nameof(AdvertPanel));
        chat.Device.Wait(1);
        var backAt = Game.ChatsManager.GetCharacterOnlineTime(chat.Character);
        if (isKilled)
            chat.Device.Kill();
        else
            GoAbroadAndBack(chat);

        if (!isOverOnReturn)
        {
            chat.Reopen().Listen().Close();
            Assert.That(Game.ChatsManager.GetCharacterOnlineTime(chat.Character), Is.EqualTo(backAt));
        }
        chat.Device.Pass(backAt - Game.TimeManager.Now);
        Assert.That(chat.Reopen().Listen().Transcript[^1], Is.EqualTo("NpcMessage It was left."));
    }

    /// <summary>Closes whatever comes up by itself, and tells by which way out.</summary>
    static List<string> CloseUnasked(TestGame game)
    {
        string[] waysOut = [Question, Chance, Advert];
        List<string> closed = [];
        for (game.Wait(9); Array.Find(waysOut, game.Sees) is { } wayOut; game.Wait(9))
        {
            closed.Add(wayOut);
            game.Click(wayOut);
        }
        return closed;
    }

    /// <summary>Closes the chat and lets its language be without its chapter for a while.</summary>
    static void GoAbroadAndBack(TestChat chat)
    {
        chat.Close();
        foreach (var (language, state) in new[] { ("DE", ChatState.Offline), ("EN", ChatState.Inactive) })
        {
            Game.LocalizationManager.SetLanguage(language);
            chat.Device.WaitUntil(() => Game.ChatsManager.GetCharacterState(chat.Character) == state);
        }
    }

    /// <summary>Pays for whatever stands in the way, and tells what that was.</summary>
    static List<ChatBottomMenuType> PlayToTheEnd(TestChat chat)
    {
        List<ChatBottomMenuType> passed = [];
        while (chat.PlayUntil().Screen.ChatState is ChatState.Online or ChatState.Inactive)
        {
            passed.Add(chat.Screen.BottomMenu.Type);
            Pass(chat);
            if (passed[^1] == ChatBottomMenuType.PaidSession)
            {
                // A session that was lost in the crash would be offered a second time.
                chat.Device.Kill();
                chat.Reopen();
            }
        }
        return passed;
    }

    static void Pass(TestChat chat)
    {
        var isDate = chat.Screen.BottomMenu.Type == ChatBottomMenuType.Cutscene;
        chat.Device.Click(chat.Screen.BottomMenu.GetAll<PlateButton>().First(button => button.IsActiveInHierarchy));
        if (isDate)
            new TestDate(chat.Device).Arrive().Finish();
    }
}
