namespace Velvetine.Tests;

public sealed class ChatScreenTests
{
    static readonly TimeSpan AnyWait = TimeSpan.FromHours(3);

    [Test]
    public void A_chat_that_was_left_is_the_same_when_it_is_opened_again([Values("closed", "killed", "reloaded")] string how)
    {
        using var chat = TestChat.Open("short").Answer("Hey!", "Tea?");
        var transcript = chat.Transcript;

        if (how == "closed")
            chat.Close();
        else if (how == "killed")
            chat.Device.Kill();
        else
            chat.Device.ExpectReload(() => Game.Synchronization.ReloadGame());
        chat.Reopen().Listen();

        Assert.That(chat.Transcript, Is.EqualTo(transcript).And.Contain("NpcMessage Always."));
        Assert.That(chat.Answers.Single().Choice.Answer, Is.EqualTo("Bye for now."));
        Assert.That(chat.Device.Expect<ChatEmoji>().EmojiName, Is.EqualTo("heart"));
    }

    [Test]
    public void A_paid_answer_takes_its_gems_once_and_survives_a_crash()
    {
        using var chat = TestChat.Open("short", gems: 100).Answer("Hey!", "Take me out");
        var selected = Sent.Named("option_select").Single();
        Assert.That((selected["option_type"], selected["all_options"]), Is.EqualTo(("price_1", "a__b_price_1")));
        Assert.That(Sent.Named("Message_sent").Select(sent => sent["id"]), Is.EqualTo(new[] { "0", "s1_plan_b" }));

        chat.Device.Kill();
        chat.Reopen().Listen();
        Assert.That(chat.Device.All<ChatBubble>().Count(bubble => bubble.IsPremium), Is.EqualTo(1));

        Game.ChatsManager.ResetChatHistory("short");
        Assert.That(chat.Listen().Screen.Messages.Views, Has.Count.EqualTo(2), "the notice and the greeting");
        chat.Answer("Hey!", "Take me out");
        Assert.That(Game.Player.Gems, Is.EqualTo(31));
    }

    [Test]
    public void A_failing_listener_costs_neither_the_chat_nor_the_answer_that_was_paid_for()
    {
        using var chat = TestChat.Open("short", gems: 100);
        chat.Device.ExpectError("a broken quest");
        Game.ChatsManager.OnFreeMessageSent += () => throw new InvalidOperationException("a broken quest");
        Game.Player.OnGemsSpent += (_, _) => throw new InvalidOperationException("a broken quest");

        chat.Answer("Hey!", "Take me out");

        Assert.That(Game.Player.Gems, Is.EqualTo(31));
        Assert.That(chat.Device.All<ChatBubble>().Count(bubble => bubble.IsPremium), Is.EqualTo(1));
        Assert.That(chat.Device.Errors, Has.Count.EqualTo(2));
    }

    [Test]
    public void Only_a_paid_answer_shines_also_when_its_bubble_is_used_again()
    {
        using var chat = TestChat.Open("short", gems: 100).Answer("Hey!", "Take me out");
        var bubble = chat.Device.All<ChatBubble>().Single(bubble => bubble.IsPremium);
        var shine = bubble.GetAll<Shine>().Single();
        Assert.That(Math.Abs(shine.Location), Is.LessThan(1));

        bubble.Show(ChatHistoryManager.Message.Answer(new("Hey!")));
        Assert.That(Math.Abs(shine.Location), Is.EqualTo(1));
    }

    [Test]
    public void A_paid_answer_drops_its_stub_and_then_flies_into_its_bubble()
    {
        using var chat = TestChat.Open("short", gems: 100).Answer("Hey!");
        chat.Device.Click("Take me out");
        var (stub, paper) = (chat.Device.Expect<TornStub>(), chat.Device.Expect<AnswerFlight>());
        var (stubStart, paperStart) = (stub.Center.Y, paper.Center);

        chat.Device.Wait(0.25);
        Assert.That(stub.Center.Y, Is.LessThan(stubStart - 80));
        Assert.That(paper.Center, Is.EqualTo(paperStart));

        chat.Device.Wait(0.5);
        Assert.That((stub.IsDestroyed, paper.IsDestroyed), Is.EqualTo((true, true)));
        Assert.That(chat.Device.All<ChatBubble>().Count(bubble => bubble.IsPremium), Is.EqualTo(1));
    }

    [Test]
    public void A_ready_video_pays_for_an_answer_only_when_it_is_watched([Values] bool isWatched)
    {
        using var chat = TestChat.Open("short", gems: 100, new() { Adverts = AdvertMode.Normal });
        Game.ChatsManager.InitChat("mei"); // a player's first chat has no videos

        chat.Answer("Hey!").Device.Click("Take me out");
        if (!isWatched)
            chat.Device.Click("advert_close");
        chat.Device.ExpectGone(nameof(AdvertPanel));

        Assert.That(chat.Listen().Transcript.Contains("NpcMessage How bold."), Is.EqualTo(isWatched));
        Assert.That(Game.Player.Gems, Is.EqualTo(100));
    }

    [Test]
    public void An_answer_that_is_too_dear_stays_on_offer_until_a_golden_ticket_pays_for_it()
    {
        using var chat = TestChat.Open("short", gems: 68).Answer("Hey!");

        chat.Device.Click("Take me out");
        while (chat.Device.TopScreen != chat.Screen)
            chat.Device.CloseTopScreen();
        Assert.That(chat.Answers, Has.Count.EqualTo(2));

        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        chat.Device.Click("ChatOptionButton/ui_free");
        Assert.That(chat.Listen().Transcript, Does.Contain("NpcMessage How bold."));
        Assert.That(Game.Player.Gems, Is.EqualTo(68));
    }

    [Test]
    public void A_picker_waits_for_the_player_and_gives_points_for_the_first_pick_only()
    {
        using var chat = TestChat.Open("short").Listen().CloseAndReopen();

        chat.Device.Click("wave");
        var points = Game.ChatsManager.GetCharProgress(chat.Character);
        chat.CloseAndReopen().Listen();
        Assert.That(points, Is.Positive);
        Assert.That(chat.Device.Expect<ChatEmoji>().EmojiName, Is.EqualTo("wave"));
        Assert.That(chat.Device.All<ChatPlayerEmoji>(), Is.Empty);

        Game.ChatsManager.ResetChatHistory("short");
        chat.Device.Click("sob");
        Assert.That(Game.ChatsManager.GetCharProgress(chat.Character), Is.EqualTo(points));
        Assert.That(Sent.Named("emoji_react"), Has.Count.EqualTo(2));
    }

    [Test]
    public void A_picker_that_was_ignored_leaves_its_message()
    {
        var setup = new TestSetup { Sections = [new ChatSettings { MessagesUntilEmojiExpires = 2 }] };
        using var chat = TestChat.Open("short", setup: setup).Answer("Hey!");
        Assert.That(chat.Device.All<ChatPlayerEmoji>(), Has.Count.EqualTo(1));

        Assert.That(chat.Answer("Tea?").Device.All<ChatPlayerEmoji>(), Is.Empty);
    }

    [Test]
    public void Only_a_message_that_has_just_arrived_is_heard()
    {
        using var chat = TestChat.Open("short");
        var heard = 0;
        Game.AudioManager.SoundEffectPlayed += effect => heard += effect == SoundEffectEnum.ChatMessageAppear ? 1 : 0;

        chat.Answer("Hey!").CloseAndReopen().Listen();

        Assert.That(heard, Is.EqualTo(3));
    }

    [Test]
    public void The_story_goes_on_through_its_waits_and_chapters_to_its_end([Values] bool waitsInChat)
    {
        using var chat = TestChat.Open("short");

        for (var waits = 0; waits < 2; waits++)
        {
            Assert.That(chat.PlayUntil().Screen.ChatState, Is.EqualTo(ChatState.Inactive));
            if (!waitsInChat)
                Game.ScreenManager.CloseScreensExceptMain();
            chat.Device.Pass(AnyWait);
            chat.Device.Wait(5.1);
            while (waitsInChat && chat.Device.TopScreen != chat.Screen)
                chat.Device.CloseTopScreen();
            Assert.That((waitsInChat ? chat : chat.Reopen()).Screen.ChatState, Is.EqualTo(ChatState.Online));
        }

        Assert.That(chat.PlayUntil().Transcript, Does.Contain("NpcMessage Back again.").And.Contain("UserChoice The end."));
        Assert.That((chat.Screen.CurrentChapterNumber, chat.Screen.ChatState), Is.EqualTo((2, ChatState.Completed)));
    }

    [Test]
    public void A_double_click_that_closes_the_gallery_does_not_give_the_answer_under_it()
    {
        using var chat = TestChat.Open("short", gems: 500).Answer("Hey!");
        CharacterGalleryScreen.Show(chat.Character, null, chat.Screen.SourceInfo);
        chat.Device.Click("gallery_to_chat");
        chat.Device.Wait(0.15);
        chat.Device.ClickAt(Pointer.Position);

        Assert.That((Game.Player.Gems, chat.Answers.Count), Is.EqualTo((500, 2)));
    }

    [Test]
    public void A_chapter_that_does_not_arrive_is_offered_for_another_try()
    {
        using var game = TestGame.Start(new TestSetup { ExtraContent = TestChat.Content });
        TestChat.SetProgress("long", 60);
        var chat = TestChat.Open(game, "long");
        game.ExpectError("");
        game.Server.Refuses();

        chat.Answer("Go on.");
        game.Expect("chat_load_error", timeout: 120);
        game.Server.Heal();
        game.Click("error_retry");

        game.WaitUntil(() => chat.Screen.CurrentChapterNumber == 2);
        Assert.That(game.Sees("chat_load_error"), Is.False);
    }

    [Test]
    public void A_chat_that_is_closed_while_its_history_loads_leaves_nothing_behind()
    {
        using var chat = TestChat.Open("short").Answer("Hey!");
        chat.Close();

        chat.Device.Await(OpenAndClose());
        chat.Device.Wait(1);

        Assert.That(Game.BundlesManager.CountHolders().Keys, Has.None.Contains("short/chapters"));
        Assert.That(chat.Device.ForgottenListeners, Is.Empty);
        Assert.That(chat.Reopen().Listen().Answers, Has.Count.EqualTo(2));

        async Task OpenAndClose() => (await ChatScreen.LoadAndOpen(chat.Character, "test"))?.CloseScreen();
    }

    [Test]
    public void A_chat_that_is_opened_for_its_theme_stands_still_and_is_not_reported()
    {
        using var game = TestGame.Start();
        var mei = Character("mei");
        Game.ChatsManager.InitChat(mei.Id);

        var screen = game.Await(ChatScreen.LoadAndOpen(mei, "test", selectThemeMode: true));
        game.Wait(5);

        Assert.That(screen!.History.ChatHistory, Is.Empty);
        Assert.That(Sent.Named("start_chatting"), Is.Empty);
        Assert.That(Game.ChatsManager.WasChatOpenedAtAll(mei.Id), Is.False);
    }

    [Test]
    public void A_chapter_in_a_newer_version_is_announced_before_it_starts_over()
    {
        using var chat = TestChat.Open("short").Answer("Hey!");
        chat.Close();
        chat.Screen.History.Data.EnsureChapter(1).version = new Version(0, 0, 0);

        chat.Reopen().Device.Wait(5);
        Assert.That(chat.Transcript, Is.Empty);
        chat.Device.Click("UniversalPopUpView/yes");

        chat.Device.Expect("Hi there!");
    }

    [Test]
    public void A_newer_version_is_announced_also_in_front_of_the_themes()
    {
        using var chat = TestChat.Open("short").Answer("Hey!", "Tea?");
        chat.Close();
        chat.Screen.History.Data.EnsureChapter(1).version = new Version(0, 0, 0);

        chat.Device.Await(ChatScreen.LoadAndOpen(chat.Character, "test", selectThemeMode: true));
        chat.Device.Click("UniversalPopUpView/yes");
        Assert.That(Game.ChatsManager.GetCharacterState(chat.Character), Is.EqualTo(ChatState.Online));
    }
}
