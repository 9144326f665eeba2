using Velvetine.Ink;
using Velvetine.Studio;

namespace Velvetine.Tests;

public sealed class ShippedStoriesTests
{
    static readonly TimeSpan Moment = TimeSpan.FromSeconds(3);

    static IEnumerable<string> Stories =>
        new DirectoryInfo(Path.Combine(ContentCatalog.ShippedFolder, "stories")).GetDirectories().Select(story => story.Name);

    [TestCaseSource(nameof(Stories))]
    public void A_story_shows_and_costs_the_same_straight_through_and_reopened_after_every_message(string story) =>
        Assert.That(Play(story, reopens: true), Is.EqualTo(Play(story, reopens: false)));

    [Test]
    public void A_profile_shows_the_place_where_its_date_is_played_again()
    {
        using var game = TestGame.Start();
        foreach (var character in Game.GameBalance.Characters.AllCharInfos().Where(character => character.IsPlayable))
        {
            foreach (var (chapter, date) in game.Await(CutsceneContentLoader.LoadCutsceneDataIfExists(character)) ?? [])
            {
                var text = Path.Combine(ContentCatalog.ShippedFolder, "stories", character.GroupId, "en", $"{chapter.chapterNumber}.json");
                var story = new Story(File.ReadAllText(text));
                InkStoryUtil.TrySkipTillCutscene(story, date.cutsceneId);
                Assert.That(date.backgroundIds.First(), Is.EqualTo(InkStoryUtil.FindFirstBackground(story)), date.cutsceneId);
            }
        }
    }

    /// <summary>Plays to the end along seeded answers; gives the whole chat with its tags, the gems and the points.</summary>
    static List<string> Play(string story, bool reopens)
    {
        using var chat = TestChat.Open(story, gems: 50_000);
        var answers = new Random(1);
        var premium = Game.ChatsManager.PremiumCharactersManager;
        if (chat.Character.IsPremium)
            premium.PurchaseOneTimePass(chat.Character, PremiumCharacterMatchSource.CHAT_SCREEN);

        // Thousands of writes, uploads, loads and changes of music would take most of the time.
        using var hold = Game.Storage.HoldSaves();
        Game.Synchronization.Dispose();
        Game.AudioManager.SetMusicActive(false);
        var bundles = KeepContentLoaded(chat);

        for (var steps = 0; chat.Screen.ChatState is ChatState.Online or ChatState.Inactive; steps++)
        {
            Assert.That(steps, Is.LessThan(2500), () => $"The story never ends:\n{chat.Device.Tree()}");
            var before = PlaceOf(chat);
            TakeTurn(chat, answers);
            if (reopens && PlaceOf(chat) != before)
                chat.CloseAndReopenFrom(bundles);
        }

        ScrollToTheTop(chat);
        Assert.That(Game.Player.GemsSpent, Is.Positive);
        var points = Game.ChatsManager.GetCharProgress(chat.Character);
        return [
            .. chat.Screen.History.ChatHistory.Where(row => row.Type != MessageType.CharacterOffline)
                .Select(row => $"{row} {row.Metadata}"),
            $"{Game.Player.GemsSpent} gems spent, {Game.Player.Gems} left, {points} points",
        ];
    }

    static List<string> KeepContentLoaded(TestChat chat)
    {
        chat.Device.Await(chat.Character.Load(chat));
        Game.PhotoAsyncLoaderCache.Get(chat.Character);
        Game.AudioAsyncLoaderCache.Get(chat.Character);
        return [.. Enumerable.Range(1, chat.Character.ChaptersAmount)
            .SelectMany(chapter => chat.Device.Await(Game.ChatContentLoader.LoadContent(chat.Character, chapter))!.Bundles)
            .Select(bundle => bundle.Name).Distinct()];
    }

    static (int Messages, ChatState State) PlaceOf(TestChat chat) =>
        (chat.Screen.History.Data.Chapters.Sum(chapter => chapter.lastMessageIndex), chat.Screen.ChatState);

    /// <summary>Answers, pays for whatever stands in the way, or waits for one message at most.</summary>
    static void TakeTurn(TestChat chat, Random answers)
    {
        var game = chat.Device;
        if (chat.Screen.Messages.HasNews) // the last tap may have led to a locked photo further up
            chat.Screen.Messages.JumpToEnd();
        if (chat.Answers is [_, ..] offered)
            Tap(game, offered[answers.Next(offered.Count)]);
        else if (chat.Screen.BottomMenu.GetAll<PlateButton>().FirstOrDefault(button => button.IsActiveInHierarchy) is { } goOn)
            Tap(game, goOn);
        else
            game.Pass(Moment);

        if (game.TopScreen is CutsceneScreen)
            PlayDate(game, answers);
        (game.TopScreen as DialogRewardScreen)?.CollectReward();
        if (game.TopScreen is PopupScreen)
            game.CloseTopScreen();
    }

    static void PlayDate(TestGame game, Random answers)
    {
        var date = new TestDate(game).Arrive();
        while (date.PlayUntil(() => date.Answers.Count > 0).Answers is [_, ..] offered)
            Tap(game, offered[answers.Next(offered.Count)]);
        date.Finish();
    }

    // Jumps over the tray's glide, which a click by name would sit out frame by frame.
    static void Tap(TestGame game, Node button)
    {
        game.Pass(Moment);
        game.Host.MovePointer(default); // a paid answer that came up under the pointer must be aimed at
        game.ClickAt(button.Center);
        game.Host.Step();
    }

    static void ScrollToTheTop(TestChat chat)
    {
        for (var chapter = chat.Screen.CurrentChapterNumber; chapter > 1; chapter--)
        {
            chat.Screen.Messages.ScrollToIndex(0);
            chat.Device.Wait(1);
        }
    }
}
