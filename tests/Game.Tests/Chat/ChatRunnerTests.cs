namespace Velvetine.Tests;

public sealed class ChatRunnerTests
{
    static readonly string[] FirstSession = ["Hey!", "Tea?", "Now", "Bye"];

    [TestCase(0f, new[] { 1.4 })]
    [TestCase(1.1f, new[] { 0.7, 0.7, 1.4 })]
    public void The_character_reads_the_answer_and_types_by_the_length_of_her_own(float hesitation, double[] phases)
    {
        using var game = TestGame.Start();
        var typist = new Typist(new ChatSettings { TypingAndClearingAnimationChance = hesitation });
        var (start, changes) = (Time.Now, new List<double>());
        typist.OnTyping += _ => changes.Add(Time.Now);

        typist.Read(new string('a', 100));
        typist.Pause(1);
        var typing = Stage.Root.Add(new Node()).StartRoutine(typist.Type(new string('b', 40)));
        game.WaitUntil(() => typing.IsDone);

        Assert.That(changes[0] - start, Is.EqualTo(2.5).Within(0.05));
        Assert.That(changes.Zip(changes[1..], (from, to) => to - from), Is.EqualTo(phases).Within(0.05));
    }

    [Test]
    public void A_session_gives_its_messages_emojis_and_points_and_ends_in_a_wait()
    {
        using var game = TestGame.Start(new ChatSettings { MessagesUntilEmojiExpires = 4 });
        Game.Player.Name = "Kim";
        var chat = BareChat.Open(game, new TestChapters()).Answer(FirstSession);

        Assert.That(chat.Transcript, Is.EqualTo([
            "AgeWarning", "NpcMessage Hi Kim!", "UserChoice Hey!", "UserChoice Tea?", "NpcMessage Always.", "Photo photo_1",
            "UserChoice Now", "NpcMessage Now, then.", "UserChoice Bye",
        ]));
        Assert.That(chat.Emojis, Is.EqualTo(["picker on Hi Kim!", "smile on Hey!", "heart on Tea?", "none on Hi Kim!"]));
        Assert.That(Game.ChatsManager.GetCharProgress(chat.Character), Is.EqualTo(10));
        Assert.That(Game.ChatsManager.IsBlowKissState(chat.Character));
        Assert.That(MinutesToWait(chat), Is.EqualTo(45).Within(0.5));

        // Three groups of choices in the chat, and one in its cutscene.
        Assert.That(chat.KissBar, Is.EqualTo([0, 0, 2, 20, 40, 60, 80, 100]));
    }

    [Test]
    public void A_wait_that_has_ended_is_not_begun_again_on_reopening([Values("kiss", "kiss after reopening", "time")] string end)
    {
        using var game = TestGame.Start();
        var chat = BareChat.Open(game, new TestChapters()).Answer(FirstSession);
        if (end == "time")
        {
            chat.Close();
            game.Restart(after: TimeSpan.FromMinutes(46));
            chat = BareChat.Open(game, new TestChapters());
        }
        else
        {
            chat = (end == "kiss" ? chat : chat.Reopen()).BlowKiss().Reopen();
        }

        chat = chat.Listen().Reopen().Answer("You are back!");
        Assert.That(chat.Transcript.Count(row => row == "BlowKiss"), Is.EqualTo(end == "time" ? 0 : 1));
        Assert.That(MinutesToWait(chat), Is.EqualTo(120).Within(0.5));
        Assert.That(chat.CurrentChapterNumber, Is.EqualTo(2), "The next chapter is loaded behind the wait");
    }

    [Test]
    public void A_chapter_that_fails_to_load_is_tried_again_on_request()
    {
        using var game = TestGame.Start();
        game.ExpectError("missing.json");
        var chapters = new TestChapters { Names = ["first", "missing"] };
        var chat = BareChat.Open(game, chapters).Answer(FirstSession).BlowKiss().Answer("You are back!");

        chapters.Names = ["first", "second"];
        Assert.That(chat.Listen().CurrentChapterNumber, Is.EqualTo(1));

        chat.Runner.RetryLoadNextChapter();
        Assert.That(chat.Listen().CurrentChapterNumber, Is.EqualTo(2));
    }

    [TestCase(true, ChatState.Completed)]
    [TestCase(false, ChatState.Offline)]
    public void A_story_without_a_further_chapter_does_not_wake_up(bool isFinished, ChatState state)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters { IsFinished = isFinished };
        var chat = BareChat.Open(game, chapters).Answer(FirstSession).BlowKiss().Answer("You are back!");
        chat.BlowKiss().Answer("Go on").Close();
        game.Pass(TimeSpan.FromHours(3));

        chat = BareChat.Open(game, chapters).Answer("Goodbye.");
        game.Pass(TimeSpan.FromDays(1));
        Assert.That(Game.ChatsManager.GetCharacterState(chat.Character), Is.EqualTo(state));
        Assert.That(Game.ChatsManager.UniqueCharacterCompleted, Is.EqualTo(["mei"]));

        game.Restart();
        Assert.That(Game.ChatsManager.GetCharacterState(chat.Character), Is.EqualTo(state));
    }

    [Test]
    public void Starting_over_keeps_purchases_and_skips_waits_but_gives_no_points_twice()
    {
        using var game = TestGame.Start();
        var bought = 0;
        Game.ChatsManager.OnPremiumMessageSent += () => bought++;
        string[] answers = ["Hey!", "Dinner?", "Now", "Bye"];
        var chat = BareChat.Open(game, new TestChapters()).Answer(answers).BlowKiss().Listen();

        chat.Runner.Stop();
        Game.ChatsManager.ResetChatHistory("mei");
        chat = chat.Reopen().Answer(answers);

        Assert.That(chat.Offered.Single().Answer, Is.EqualTo("You are back!"));
        Assert.That((bought, Game.ChatsManager.GetCharProgress(chat.Character)), Is.EqualTo((1, 25f)));
    }

    [Test]
    public void Slips_in_a_story_are_logged_and_upset_neither_the_chat_nor_its_replay()
    {
        using var game = TestGame.Start();
        foreach (var error in new[] { "'lost'", "<nosuchtier>", "Narrator words", "'minutes:'" })
            game.ExpectError(error);
        Game.Player.Name = "<b>CMDR";

        var chat = BareChat.Open(game, new TestChapters { Names = ["slips", "second"] }).Listen();
        Assert.That(chat.Transcript, Has.Count.EqualTo(5).And.Contains("NpcMessage Who am I?"));

        chat = chat.Reopen().Listen();
        Assert.That(chat.Transcript.Select(Markup.Strip), Is.EqualTo(["AgeWarning", "NpcMessage Hi <b>CMDR!", "Audio lost"]));
        Assert.That(chat.Offered.Single().Price, Is.EqualTo(120));

        var live = chat.Answer("Yes", "").Transcript;
        Assert.That(chat.Reopen().Transcript, Is.EqualTo(live).And.Contains("NpcMessage Bye."));
    }

    static double MinutesToWait(BareChat chat) =>
        (Game.ChatsManager.GetCharacterOnlineTime(chat.Character) - Game.TimeManager.Now).TotalMinutes;
}
