using Velvetine.Archives;

namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public class CutsceneTests
{
    const string Id = "dated_coffee", Invitation = "cutscene_start_date";

    TestChat _chat = Invited();

    TestGame Device => _chat.Device;

    TestDate Date => new(Device);

    float Points => _chat.Character.CharacterProgressController.ProgressValue;

    [TearDown]
    public void End() => _chat.Dispose();

    [Test]
    public void A_date_is_played_line_by_line_and_the_chat_goes_on()
    {
        Assert.That(Game.ChatsManager.GetStoryState(_chat.Character), Is.EqualTo(StoryState.Cutscene));
        Device.Click(Invitation);
        Device.Click("yes");
        Device.WaitUntil(() => Device.TopScreen is CutsceneScreen);
        Assert.That(Date.Tap().Bubble, Is.Null, "the background is still fading in");

        Date.Arrive();
        Device.Expect("cutscene_continue", timeout: 1);
        Assert.That(Said(Date.Tap()), Is.EqualTo(": A table for two."));
        Device.ExpectGone("cutscene_continue", timeout: 1);
        Assert.That(Said(Date.Tap()), Is.EqualTo("???: Guess who."), "the figure's entrance needs no tap of its own");
        Device.Click(Date.Tap().Answers.Single());
        Assert.That(Said(Date), Does.Contain("I ordered"), "an action is not spoken");
        Device.Click(Date.Tap().Tap().Answers[0]);
        Assert.That(Said(Date), Is.EqualTo("Robin: Brave."));
        Assert.That(Said(Date.Tap()), Does.EndWith("Good answer."));
        Date.Finish();

        Assert.That(Points, Is.EqualTo(50));
        Assert.That(Sent.Named("cutscene_closed").Single()["result"]?.ToString(), Is.EqualTo("Ended"));
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void A_double_click_skips_no_line_and_gives_no_answer()
    {
        Device.Click(Invitation);
        Date.Arrive();
        List<string> read = [];
        while (Date.Answers is [])
        {
            DoubleClick(Date.Scene.Center with { Y = 160 });
            read.Add(Said(Date));
        }
        Assert.That(read, Is.EqualTo([": A table for two.", "???: Guess who.", "???: Guess who."]));

        DoubleClick(Date.Answers.Single().Center);
        Assert.That(Said(Date), Does.Contain("I ordered"));

        void DoubleClick(Vector2 place)
        {
            Device.Wait(Pointer.DoubleClickSeconds);
            Device.ClickAt(place);
            Device.Wait(0.1);
            Device.ClickAt(place);
        }
    }

    [TestCase(false, false)]
    [TestCase(true, false)]
    [TestCase(false, true)]
    public void Clicking_on_for_a_moment_chooses_none_of_several_answers_but_moving_to_one_does(bool wereHidden, bool moves)
    {
        Device.Click(Invitation);
        var hand = Date.Arrive().Scene.Center with { Y = 400 };
        while (Date.Answers.Count < 2)
        {
            Device.Wait(Pointer.DoubleClickSeconds);
            Device.ClickAt(Date.Answers is [var only] ? only.Center : hand);
        }
        if (wereHidden)
        {
            Device.Pass(TimeSpan.FromSeconds(15));
            Device.Settle();
            Device.ClickAt(hand);
        }

        var answers = Date.Answers;
        for (var press = 0; press < 4; press++)
        {
            Assert.That(Date.Answers, Is.EqualTo(answers));
            Device.Wait(press == 0 ? 0 : 0.2);
            Device.ClickAt(hand);
        }
        Assert.That(Date.Answers, Is.EqualTo(answers));
        if (moves)
            Device.Leave();
        Device.Wait(moves ? Time.FrameSeconds : 0.3);
        Device.ClickAt(hand);
        Assert.That(Date.Answers, Is.Empty);
    }

    [Test]
    public void A_date_that_was_left_starts_again_with_its_paid_answer_free([Values] bool killed)
    {
        Device.Click(Invitation);
        Device.Click(Date.Arrive().PlayToPaidAnswer().Answers[1]);
        if (killed)
        {
            Device.Kill();
            _chat.Reopen();
        }
        else
        {
            Date.Abort();
        }
        Assert.That((Game.Player.Gems, Points), Is.EqualTo((31, 0)));

        Device.Click(Invitation);
        Assert.That(Said(Date.Arrive().Tap()), Does.EndWith("A table for two."));
        Device.Click(Date.PlayToPaidAnswer().Answers[1]);
        Date.Finish();
        Assert.That((Game.Player.Gems, Points), Is.EqualTo((31, 50)));
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void Escape_calls_the_way_out_of_a_date_takes_it_and_opens_the_last_curtain()
    {
        Device.Click(Invitation);
        Assert.That(Date.Arrive().Tap().Scene.Navbar.IsShowing, Is.False);

        Escape();
        Assert.That((Date.Scene.Navbar.IsShowing, Device.TopScreen is CutsceneScreen), Is.EqualTo((true, true)));
        Escape();
        Device.Click("no");
        Escape();
        Assert.That(Device.TopScreen, Is.InstanceOf<ChatScreen>());

        void Escape()
        {
            Device.Wait(3);
            Device.Press(Key.Escape);
            Device.Wait(3);
        }
    }

    [Test]
    public void A_date_counts_once_its_last_line_was_played_also_if_the_game_is_closed_then()
    {
        Device.Click(Invitation);
        Date.Arrive().PlayUntil();
        Device.Restart();
        _chat.Reopen();

        Assert.That(Points, Is.EqualTo(50));
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void An_update_swallows_no_date([Values("NPC: Coffee?", "Player: On my way.")] string lineTakenAway, [Values] bool isOldSave)
    {
        _chat.Close();
        var story = File.ReadAllText(Path.Combine(TestChat.Content, "stories", "dated", "en", "1.json"));
        Device.Server.Publish(BundlePathConstructor.GetLocalizedStoryChapterPath("dated", 1), Asset.Text(
            BundlePathConstructor.GetLocalizedStoryChapterName("dated", 1), story.Replace($"^{lineTakenAway}", "^")));
        if (isOldSave)
            _chat.Screen.History.Data.EnsureChapter(1).StandAt(2, seenSinceAnswer: null);

        _chat.Reopen().Listen();
        Device.Click(Invitation);
        Date.Arrive().Finish();
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void A_date_played_from_the_profile_counts_once_for_the_chat_its_points_and_the_goals([Values] bool isChatOpen)
    {
        var dates = 0;
        Game.ChatsManager.OnCutsceneCompleted += () => dates++;
        if (!isChatOpen)
            _chat.Close();
        for (var round = 0; round < 2; round++)
        {
            TestDate.Replay(Device, _chat.Character);
            Date.Arrive().Finish();
        }
        if (!isChatOpen)
            _chat.Reopen();

        Assert.That((Points, dates), Is.EqualTo((50, 1)));
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void A_story_begun_anew_comes_to_its_date_again_although_that_was_replayed_from_the_profile()
    {
        var dates = 0;
        Game.ChatsManager.OnCutsceneCompleted += () => dates++;
        Device.Click(Invitation);
        Date.Arrive().Finish();
        Game.ChatsManager.ResetChatHistory(_chat.Character.Id);
        TestDate.Replay(Device, _chat.Character);
        Date.Arrive().Finish();
        Assert.That((Points, dates), Is.EqualTo((50, 1)));

        _chat.Answer("On my way");
        Device.Expect(Invitation);
    }

    [TestCase("s1_q4_a", "bookshop", "Forty thousand books")]
    [TestCase("s1_q4_b", "rooftop", "Eleven floors up.")]
    public void The_profile_shows_and_plays_the_date_that_was_agreed_in_the_chat(string answer, string place, string firstLine)
    {
        var theo = Character("theo");
        Game.ChatHistories.For(theo).Data.EnsureChapter(1).ReplaceChoices(["s1_q1_a", "s1_q2_a", "s1_q3_a", answer]);
        var date = Device.Await(CutsceneContentLoader.LoadCutsceneDataIfExists(theo))!.Single();
        Assert.That(Device.Await(CutsceneRunner.FindPlace(theo, date)), Is.EqualTo(place));
        TestDate.Replay(Device, theo);
        Assert.That(Said(Date.Arrive().Tap()), Does.Contain(firstLine));
    }

    [Test]
    public void A_paid_answer_names_the_chat_as_its_source_unless_the_date_is_replayed([Values] bool isReplay)
    {
        if (isReplay)
            TestDate.Replay(Device, _chat.Character);
        else
            Device.Click(Invitation);
        Device.Click(Date.Arrive().PlayToPaidAnswer().Answers[1]);
        Assert.That(Sent.Named("diamonds_spent").Single()["source"], Is.EqualTo(isReplay ? "" : "chat"));
    }

    [Test]
    public void After_the_hint_the_answers_return_only_if_a_choice_waits()
    {
        Device.Click(Invitation);
        Date.Arrive().Tap();
        Device.Pass(TimeSpan.FromSeconds(15));
        Device.Expect("CutsceneNavbar/back");
        Device.Expect("cutscene_continue");
        Assert.That((Date.Tap().Scene.Navbar.IsShowing, Device.Sees("blackout")), Is.EqualTo((false, false)));

        Date.PlayToPaidAnswer();
        Device.Pass(TimeSpan.FromSeconds(15));
        Device.Settle();
        Assert.That((Device.Sees(nameof(ChatOptionButton)), Device.Sees("cutscene_show_answers")), Is.EqualTo((false, true)));
        Assert.That((Date.Tap().Scene.Navbar.IsShowing, Device.Sees("blackout")), Is.EqualTo((true, true)));
        Device.Click(Date.Answers[0]);
    }

    [TestCase(-0.1, 0.5)]
    [TestCase(0.25, 0.1)]
    public void An_answer_that_is_pressed_just_as_the_hint_takes_its_place_is_given(double secondsAfter, double seconds)
    {
        Device.Click(Invitation);
        var answer = Date.Arrive().PlayToPaidAnswer().Answers[0];
        Device.Wait(Game.GameBalance.CutsceneConfig.GetValue(CutsceneConfig.DelayToShowNavbarKey) + secondsAfter);
        Device.Hold(answer.Center, Vector2.Zero, seconds);
        Device.LetGo();
        Assert.That(Said(Date), Is.EqualTo("Robin: Brave."));
    }

    [Test]
    public void The_answers_still_stand_after_a_long_look_at_the_gem_packs()
    {
        Game.Player.Gems = 0;
        Device.Click(Invitation);
        Device.Click(Date.Arrive().PlayToPaidAnswer().Answers[1]);
        Device.Expect<MinistorePopup>();
        Device.Pass(TimeSpan.FromMinutes(1));
        Device.Click("close");
        Device.Click(Date.Answers[0]);
        Assert.That(Said(Date), Is.EqualTo("Robin: Brave."));
    }

    [Test]
    public void After_a_restart_the_chats_list_shows_everybody_who_waits_for_a_date()
    {
        var mei = Character("mei");
        Game.SwipesManager.CompleteMatch(mei);
        Game.CutsceneManager.GetOrNew(mei, "mei_third_bench");
        Device.Restart();
        Device.Click("nav_chats");
        Device.Expect("chat mei/chats_date");
        Device.Expect("chat dated/chats_date");
    }

    [Test]
    public void A_tint_waits_for_a_tap_and_priced_lines_cost_gems_without_a_ticket([Values] bool hasTicket)
    {
        _chat.Close();
        var staged = TestChat.Open(Device, "staged").Listen();
        Game.Player.Gems = 200;
        if (hasTicket)
            Game.ChatsManager.SetGoldenTicketPurchased(staged.Character, 1, true);
        Device.Click(Invitation);
        var background = Date.Arrive().Scene.Background;
        Assert.That(Date.Tap().Tap().Bubble, Is.Null, "a tap during the tint is not heard");
        Device.Wait(1.5);
        Device.Expect("cutscene_continue", timeout: 0);
        Assert.That(background.GetAll<Image>().First().Color, Is.EqualTo(Color.Hex("#0000FF")));
        Assert.That(Date.PlayToPaidAnswer().Scene.Navbar.IsForcedShowing, Is.EqualTo(!hasTicket));
        Date.PlayUntil(() => background.Sprite?.Name == "park");
        Device.Wait(1);
        Assert.That(Date.Bubble, Is.Null, "words stay behind in the place where they were said");
        Date.Finish();
        Assert.That(Game.Player.Gems, Is.EqualTo(hasTicket ? 200 : 200 - 2 * 69));
    }

    [Test]
    public void A_command_without_words_runs_also_just_before_a_choice()
    {
        _chat.Close();
        TestChat.Open(Device, "staged").Listen();
        Game.Player.Gems = 200;
        Device.Click(Invitation);
        Date.Arrive().PlayUntil(() => Date.Answers.Count == 2);
        Assert.That((Date.Answers.Count, Date.Scene.Npc.IsHidden), Is.EqualTo((2, true)));
    }

    [Test]
    public void A_cutscene_of_a_newer_format_is_skipped_and_reported()
    {
        Device.ExpectError("Unsupported version: 1.0.1");
        var newer = new CutsceneManifest { cutsceneId = "staged_theatre", version = new(1, 0, 1) };
        Device.Server.Publish(BundlePathConstructor.GetCutsceneManifestPath("staged", newer.cutsceneId),
            Asset.Text("manifest", Json.Write(newer)));
        _chat.Close();

        Assert.That(TestChat.Open(Device, "staged").Listen().Transcript[^1], Does.Contain("Curtain."));
        Assert.That(Sent.Named("cutscene_skiped"), Has.Count.EqualTo(1));
    }

    [Test]
    public void Without_its_configuration_a_date_gives_the_points_of_its_last_line()
    {
        _chat.Dispose();
        _chat = Invited(new CutsceneConfig());
        Device.ExpectError("in cutsceneConfig not found");
        Device.Click(Invitation);
        Date.Arrive().Finish();
        Assert.That(Points, Is.EqualTo(50));
    }

    [Test]
    public void A_date_whose_pictures_fail_to_load_is_offered_again()
    {
        Device.ExpectError("");
        Device.Server.Refuses("emotions");
        Device.Click(Invitation);
        Device.Click("yes");
        Device.Click("cutscene_back");
        Device.Server.Heal();

        Device.Click(Invitation);
        Date.Arrive().Finish();
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void A_cutscene_without_manifest_is_skipped()
    {
        Device.ExpectError("Bundle is not loaded");
        _chat.Screen.Runner.SetStoryBlocked(false);
        ((IChatScreen)_chat.Screen).CheckCutsceneAndSetup(new(["startCutscene", "cutscene_id=lost"]));
        AssertTheChatGoesOnAndReopensAlike();
    }

    [Test]
    public void Starting_over_keeps_the_first_completion_and_every_character_gets_their_manifests()
    {
        var mei = Character("mei");
        var record = Game.CutsceneManager.GetOrNew(mei, "MEI_the_pen");
        Assert.That(Game.CutsceneManager.IsOnVergeOfCutscene("mei"), Is.Null);
        Game.CutsceneManager.ProcessCutsceneManifests(mei);
        Device.WaitUntil(() => Game.CutsceneManager.IsOnVergeOfCutscene("mei") == true);

        record.SetCompleteUtcTime(Game.TimeManager.UtcNow);
        Game.CutsceneManager.ResetCutscenes(mei.GroupId);
        Device.Restart();
        Game.CutsceneManager.TryGetCutsceneData("mei_the_pen", out var restored);
        Assert.That(restored, Is.Not.Null
            .And.Matches<CutsceneData>(it => it is { IsComplete: false, IsFirstTimeComplete: true, IsOnVerge: false }));
        Assert.That(Game.CutsceneManager.TryGetVergeOfCutscene("dated", out var reached) ? reached : null, Is.EqualTo(Id));
    }

    static string Said(TestDate date) => $"{date.Bubble?.AuthorName}: {date.Bubble?.Message}";

    static TestChat Invited(params ConfigBase[] sections) =>
        TestChat.Open("dated", gems: 100, new TestSetup { Sections = sections }).Answer("On my way");

    void AssertTheChatGoesOnAndReopensAlike()
    {
        var transcript = _chat.Answer("Sleep well").Transcript;
        Assert.That(transcript[^1], Does.Contain("You too."));
        Assert.That(_chat.CloseAndReopen().Listen().Transcript, Is.EqualTo(transcript));
    }
}
