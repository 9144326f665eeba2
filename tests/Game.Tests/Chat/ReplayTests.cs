using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine.Tests;

public sealed class ReplayTests
{
    [Test]
    public void Reopening_after_every_message_changes_nothing([Values(1, 2)] int seed) =>
        Assert.That(Play(seed, reopens: true), Is.EqualTo(Play(seed, reopens: false)));

    [Test]
    public void An_answer_survives_a_crash_with_the_picked_emoji()
    {
        using var game = TestGame.Start();
        Game.Player.Name = "Kim";
        var chat = BareChat.Open(game, new TestChapters()).Answer("Hey!");
        chat.History.SaveEmoji("Hi Kim!", "smile");
        chat.Answer("Dinner?", "Now");

        game.Kill();
        chat = BareChat.Open(game, new TestChapters()).Listen();

        Assert.That(chat.Transcript[^2..], Is.EqualTo(["UserChoice Now", "NpcMessage Now, then."]));
        Assert.That(chat.History.GetPaidChoices(), Is.EqualTo(["dinner"]));
        Assert.That(chat.History.GetDynamicEmojiDataById("Hi Kim!")?.emoji, Is.EqualTo("smile"));
    }

    [TestCase("With milk.", "Mit Milch.")]
    [TestCase("With milk.", "Na dann.\",\"\\n\",\"^NPC: Mit Milch.")]
    [TestCase("Always.", "Oh. \",\"#\",\"^playerEmoji=(smile,a)(heart,b)\",\"/#\",\"\\n\",\"^NPC: Always.")]
    public void An_emoji_stays_on_its_message_in_another_language_or_an_edited_story(string words, string newWords)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters { Names = ["reactions", "second"] };
        var chat = BareChat.Open(game, chapters).Answer("Tea?");
        chat.History.SaveEmoji("With milk.", "heart");
        chat.History.SaveEmoji("And a biscuit.", null);
        chat.Answer("Bye");

        chapters.Edits = [(words, newWords)];
        chat = chat.Reopen();
        Assert.That(chat.History.ChatHistory.Single(HasHeart).Text, Is.AnyOf("With milk.", "Mit Milch."));

        bool HasHeart(Message row) => chat.History.GetDynamicEmojiDataById(row.SaveId)?.emoji == "heart";
    }

    [TestCase(0, ChapterResetStatus.Partial, 3)]
    [TestCase(1, ChapterResetStatus.Full, 0)]
    public void A_rewritten_chapter_is_reset_once(int minorVersion, ChapterResetStatus status, int rowsLeft)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters();
        var chat = BareChat.Open(game, chapters).Answer("Hey!", "Dinner?", "Now");

        (chapters.Names, chapters.Version) = (["rewritten", "second"], new Version(1, minorVersion, 0));
        chat = chat.Reopen();
        Assert.That((chat.ResetStatus, chat.Transcript.Count), Is.EqualTo((status, rowsLeft)));
        Assert.That(chat.History.GetPaidChoices(), Is.EqualTo(["dinner"]));

        chat = chat.Answer(status == ChapterResetStatus.Full ? ["Hey!", "Cake?"] : ["Cake?"]).Reopen();
        Assert.That((chat.ResetStatus, chat.Transcript[^1]), Is.EqualTo((ChapterResetStatus.NoReset, "UserChoice Cake?")));
    }

    [Test]
    public void An_update_of_a_story_skips_and_repeats_nothing(
        [Values(4, 6, 7, 8)] int messagesRead, [Values("Always.", "Now, then.")] string line, [Values] bool isAdded)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters { MissingLine = isAdded ? line : null };
        var chat = BareChat.Open(game, chapters);
        while (chat.History.CurrentMessageIndex < messagesRead)
            TakeTurn(chat);

        chapters.MissingLine = isAdded ? null : line;
        chat = chat.Reopen();
        while (chat.ChatState == ChatState.Online)
            TakeTurn(chat);

        string[] rows = ["AgeWarning", "NpcMessage Hi Robin!", "UserChoice Hey!", "UserChoice Tea?", "NpcMessage Always.",
            "Photo photo_1", "UserChoice Now", "NpcMessage Now, then.", "UserChoice Bye"];
        Assert.That(chat.Transcript, Is.EqualTo(rows.Where(row => isAdded || !row.Contains(line))));
        Assert.That(Game.CutsceneManager.IsCompleted(chat.Character.Id, "walk"), "the date was played");
    }

    [Test]
    public void New_words_bring_no_message_again_and_skip_none([Values(3, 4, 7)] int messagesRead)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters();
        var chat = BareChat.Open(game, chapters);
        while (chat.History.CurrentMessageIndex < messagesRead)
            TakeTurn(chat);

        chapters.Edits = [("Tea?", "Cocoa?"), ("Always.", "Of course."), ("Now, then.", "At once.")];
        Assert.That(chat.Reopen().History.CurrentMessageIndex, Is.EqualTo(messagesRead));
    }

    [Test]
    public void A_chat_goes_on_where_it_stood([Values(1, 2, 3, 4)] int messagesRead, [Values] bool isOldSave)
    {
        using var game = TestGame.Start();
        Game.Player.Name = "Al";
        var chat = BareChat.Open(game, new TestChapters { Names = ["echo", "second"] });
        while (chat.History.CurrentMessageIndex < messagesRead)
            chat.Advance();

        if (isOldSave)
            chat.History.Data.EnsureChapter(1).StandAt(messagesRead, seenSinceAnswer: null);
        foreach (var newName in new[] { "Always", "Robin" })
        {
            Game.Player.Name = newName;
            chat = chat.Reopen();
            Assert.That(chat.History.CurrentMessageIndex, Is.EqualTo(messagesRead));
        }
    }

    [Test]
    public void A_finished_chapter_stays_readable_whatever_was_published_since([Values(0, 1)] int minorVersion)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters();
        var chat = BareChat.Open(game, chapters).Answer("Hey!", "Tea?", "Now", "Bye").BlowKiss().Answer("You are back!");

        (chapters.Names[0], chapters.Version) = ("rewritten", new Version(1, minorVersion, 0));
        chat = chat.Reopen();
        Assert.That((chat.ResetStatus, chat.ChatState), Is.EqualTo((ChapterResetStatus.NoReset, ChatState.Inactive)));
        Assert.That(chat.Transcript, Is.EqualTo(["AgeWarning", "NpcMessage Hi Robin!", "UserChoice Hey!", "UserChoice Coffee?"]));
        Assert.That(chat.BlowKiss().Listen().CurrentChapterNumber, Is.EqualTo(2));
    }

    [Test]
    public void A_republished_chapter_leaves_no_chat_at_a_date_that_is_not_next([Values] bool isFinished)
    {
        using var game = TestGame.Start();
        var chapters = new TestChapters();
        if (isFinished)
            chapters.Names[0] = "rewritten"; // still without the walk
        var chat = BareChat.Open(game, chapters).Answer("Hey!", isFinished ? "Cake?" : "Tea?");
        if (!isFinished)
            Game.CutsceneManager.GetOrNew(chat.Character, "walk");

        (chapters.Names[0], chapters.Version) = ("first", new Version(1, 1, 0));
        chat.Reopen();
        Assert.That(Game.CutsceneManager.TryGetCutsceneData("walk", out _));
        Assert.That(Game.CutsceneManager.TryGetVergeOfCutscene(chat.Character.Id, out _), Is.False);
    }

    [TestCase("b", "a b", "b", "b")]
    [TestCase("x b", "a b", "b", null)]
    [TestCase("x", "$paid a", "a", null)]
    [TestCase("x", "$paid $dear", "$paid", null)]
    [TestCase("", "$paid a", "a", null)]
    public void Only_a_finished_chapter_makes_do(string stored, string offered, string? finished, string? current)
    {
        var chapter = new ChatChapterHistoryData("1");
        chapter.ReplaceChoices(stored.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        var choices = offered.Split(' ').Select(id => new InkChoiceVO("") { Id = id, Price = id[0] == '$' ? 69 : 0 }).ToList();

        var processor = new ChoiceProcessor(chapter, ChoiceProcessorType.CurrentChapter);
        Assert.That(processor.TrySelectChoice(choices)?.Id, Is.EqualTo(current));

        processor = new ChoiceProcessor(chapter, ChoiceProcessorType.CompletedChapter);
        Assert.That(processor.TrySelectChoice(choices)?.Id, Is.EqualTo(finished));
        processor.Finish();
        Assert.That(chapter.ChoiceIds.SingleOrDefault(), Is.EqualTo(finished));
    }

    [Test]
    public void Loads_that_overlap_keep_apart_and_a_dropped_loader_touches_nothing()
    {
        using var game = TestGame.Start();
        var chat = BareChat.Open(game, new TestChapters()).Answer("Hey!", "Tea?", "Now", "Bye").BlowKiss();
        var whole = chat.Answer("You are back!").BlowKiss().Listen().Transcript;

        chat = chat.Reopen();
        chat.Loader.TryRequestPreviousMessages();
        chat = chat.Reopen();
        game.Wait(0.5);
        Assert.That(chat.Transcript, Is.EqualTo(whole[^121..]));

        chat.Loader.TryRequestPreviousMessages();
        chat.Loader.TryRequestPreviousMessages();
        Assert.That(game.Await(chat.Loader.TryLoadNextChapterIfExists(3))?.CurrentChapterNumber, Is.EqualTo(3));
        Assert.That(chat.Transcript, Is.EqualTo(whole));
    }

    static void TakeTurn(BareChat chat)
    {
        if (chat.Offered.FirstOrDefault(choice => choice.Answer is "Hey!" or "Tea?" or "Now" or "Bye") is { Answer: not null } answer)
            chat.Accept(answer);
        else
            chat.Advance();
    }

    /// <summary>Plays to the end along seeded answers; gives the whole chat with its tags, and what was bought.</summary>
    static List<string> Play(int seed, bool reopens)
    {
        using var game = TestGame.Start();
        Game.Player.Name = "Kim";
        var answers = new Random(seed);
        var chat = BareChat.Open(game, new TestChapters());
        for (var steps = 0; chat.ChatState is ChatState.Online or ChatState.Inactive; steps++)
        {
            Assert.That(steps, Is.LessThan(20_000), "The story never ends");
            var before = chat.History.CurrentMessageIndex;
            if (chat.Offered.Count > 0)
                chat.Accept(chat.Offered[answers.Next(chat.Offered.Count)]);
            else if (chat.ChatState == ChatState.Inactive)
                chat = (reopens ? chat.Reopen() : chat).BlowKiss();
            else
                chat.Advance();

            if (reopens && chat.History.CurrentMessageIndex != before)
                chat = chat.Reopen();
            else if (chat.Offered.Count > 0)
                chat.Listen();
        }

        chat.Listen().ScrollToTop();
        return [
            .. chat.History.ChatHistory.Where(row => row.Type != MessageType.CharacterOffline)
                .Select(row => $"{row} {row.Metadata}"),
            .. chat.History.Data.Chapters
                .Select(chapter => $"{chapter.lastMessageIndex} {string.Join(' ', chapter.PaidChoiceIds)}"),
        ];
    }
}
