using Newtonsoft.Json.Linq;

namespace Velvetine.Tests;

public sealed class ChatsManagerTests
{
    static ChatsManager Chats => Game.ChatsManager;

    [Test]
    public void A_new_match_after_an_unmatch_starts_over_with_all_that_was_bought()
    {
        using var game = TestGame.Start();
        var mei = Match("mei");
        Chats.FillAllExistingCharacterPhotos(mei, [new() { photoId = "free", isFree = true }, new() { photoId = "paid" }]);
        Chats.OpenBlurredPhoto(mei, "free");
        Chats.OpenBlurredPhoto(mei, "paid");
        Chats.SetCurrentSessionNumber(mei, 3);
        Chats.TogglePin("mei");
        mei.CharacterProgressController.AddProgressValue(250, "test");

        Chats.Unmatch("mei");
        game.Restart();
        Assert.That(Chats.GetAllChats(), Is.Empty);
        mei = Match("mei");

        Assert.That((Chats.IsPinned(mei), Chats.GetCurrentSessionNumber(mei)), Is.EqualTo((false, 0)));
        Assert.That(Chats.IsFirstTimeChat("mei"), Is.False);
        Assert.That((Chats.HasBlurredPictures(mei), Chats.GetAllOpenedPhotosCount()), Is.EqualTo((false, 1)));
        Assert.That(mei.CharacterProgressController is { Level: 2, NextLevelProgress: 0.5f });
    }

    [TestCase("nothing", ChatState.Online)]
    [TestCase("paid session", ChatState.Inactive)]
    [TestCase("new content", ChatState.Inactive)]
    public void The_timer_brings_a_character_back_unless_something_holds_her(string heldBy, ChatState state)
    {
        using var game = TestGame.Start();
        var mei = Match("mei", ChatState.Inactive);
        Chats.SetCharacterOnlineTime(mei, Game.TimeManager.Now.AddMinutes(1));
        Chats.SetNextSessionPaidFlag(mei, heldBy == "paid session", stateUpdate: true);
        Chats.SetRefreshRequired("mei", heldBy == "new content");

        game.Pass(TimeSpan.FromSeconds(58));
        Assert.That(Chats.GetCharacterState(mei), Is.EqualTo(ChatState.Inactive));
        game.Pass(TimeSpan.FromSeconds(3));
        Assert.That(Chats.GetCharacterState(mei), Is.EqualTo(state));
        Assert.That(Chats.IsCharacterBecameOnline("mei"), Is.EqualTo(state == ChatState.Online));
    }

    [TestCase(2, ChatState.Offline, ChatState.Inactive)]
    [TestCase(3, ChatState.Offline, ChatState.Offline)]
    [TestCase(3, ChatState.Inactive, ChatState.Offline)]
    [TestCase(4, ChatState.Online, ChatState.Offline)]
    public void Chats_follow_the_published_chapters(int finishedChapters, ChatState before, ChatState after)
    {
        using var game = TestGame.Start();
        var mei = Match("mei", before);
        var end = Game.TimeManager.Now;
        foreach (var chapter in Enumerable.Range(1, finishedChapters).Select(Game.ChatHistories.For(mei).Data.EnsureChapter))
        {
            chapter.SaveChapterCompletedDate(end);
            chapter.SaveNextOnlineDate(end.AddYears(1000));
        }

        game.Restart(after: TimeSpan.FromHours(3));

        var isRevived = after == ChatState.Inactive;
        Assert.That(Chats.GetCharacterState(mei), Is.EqualTo(after));
        Assert.That((Chats.IsRefreshRequired("mei"), Chats.IsCharacterBecameOnline("mei")), Is.EqualTo((isRevived, isRevived)));
        Assert.That(Chats.GetCharacterOnlineTime(mei) == end.AddMinutes(120), Is.EqualTo(isRevived));
    }

    [Test]
    public void Of_two_chats_with_the_same_story_one_is_kept_and_the_other_refunded()
    {
        using var game = TestGame.Start();
        game.ExpectError("Migrated hidden character = mei, saved character = noah, refunded = 444");
        var (mei, noah) = (Match("mei"), Match("noah"));
        Game.ChatHistories.For(mei).AddPaidChoiceId("dinner");
        Chats.AddNewBlurredPhoto(mei, "photo");
        Chats.OpenBlurredPhoto(mei, "photo");
        Chats.AddNewNotBoughtAudioMessage(mei, "voice");
        Chats.BuyAudioMessage(mei, "voice");
        Chats.SetLastOpenedDate(noah, Game.TimeManager.UtcNow);
        var gems = Game.Player.Gems;

        noah.GroupId = mei.GroupId;
        Game.GameBalance.Characters.RemoveCharacterImmediate("greta");

        Assert.That(Chats.GetAllChats(), Is.EqualTo([noah]));
        Assert.That(Game.Player.Gems - gems, Is.EqualTo(69 + 175 + 200));
    }

    [Test]
    public void Only_the_first_level_with_each_character_counts_towards_the_milestones()
    {
        using var game = TestGame.Start();
        foreach (var character in Game.GameBalance.Characters.AllCharInfos().Take(30))
        {
            Chats.AddRelation(character);
            Chats.AddRelation(character);
        }

        // The campaigns' goals have the same name, and add 3 and 8.
        var reported = Enumerable.Range(1, 30).SelectMany(count => Sent.Named($"level_up_{count}").Select(_ => count));
        Assert.That(reported, Is.EqualTo([1, 3, 5, 8, 10, 15, 16, 22, 30]));
    }

    [Test]
    public void Each_action_raises_its_own_event()
    {
        using var game = TestGame.Start();
        var heard = new List<string>();
        foreach (var action in typeof(ChatsManager).GetEvents().Where(action => action.EventHandlerType == typeof(Action)))
            action.AddEventHandler(Chats, () => heard.Add(action.Name.Replace("OnAny", "On")));
        Chats.OnEpicChatStarted += _ => heard.Add("OnEpicChatStarted");
        Chats.OnPremiumChatStarted += _ => heard.Add("OnPremiumChatStarted");
        Chats.OnUltimateChatStarted += _ => heard.Add("OnUltimateChatStarted");

        foreach (var type in Enum.GetValues<ChatActionType>())
        {
            Chats.RegisterChatAction(type);
            Chats.RegisterChatAction(type, "mei");
        }
        Assert.That(heard, Is.EqualTo(Enum.GetNames<ChatActionType>().Select(name => "On" + name)));
    }

    [TestCase("in_scope", 2, 90)]
    [TestCase("in_scope", 3, 30)]
    [TestCase("other", 2, null)]
    public void A_wait_is_looked_up_by_session_then_by_story(string group, int session, int? minutes)
    {
        var timings = Json.Read<StoryTimings>("""
            { "GroupsTimings": [{ "Id": "scope", "Time": 30, "OfflineTimes": [{ "Session": 2, "Time": 90 }] }],
              "GroupsScopes": [{ "Id": "scope", "Ids": ["in_scope"] }] }
            """);
        Assert.That(timings.TryGetCharOfflineTime(group, session, out var found) ? found : (int?)null, Is.EqualTo(minutes));
    }

    [TestCase("dear", CharacterType.Premium, 3, 120)]
    [TestCase("dear", CharacterType.Premium, 4, 80)]
    [TestCase("other", CharacterType.Premium, 3, 60)]
    [TestCase("other", CharacterType.Common, 3, 50)]
    public void A_paid_session_is_priced_by_story_then_by_kind(string group, CharacterType type, int session, int price)
    {
        var config = Json.Read<PaidSessionsConfig>("""
            { "defaultPrice": 50, "pricesByCharacterType": [{ "characterType": 1, "price": 60 }],
              "pricesByGroupId": [{ "groupId": "dear", "price": 80, "sessionPrices": [{ "sessionId": 3, "price": 120 }] }] }
            """);
        var character = new CharacterInfo(new() { characterType = type }, group);
        Assert.That(config.GetPaidSessionPrice(character, session), Is.EqualTo(price));
    }

    [Test]
    public void An_old_history_is_read_and_written_under_the_saved_keys()
    {
        var history = Json.Read<ChatHistoryData>("""
            { "chaptersHistory": [{ "chapterId": "1", "userChoiceIndexes": ["a"], "lastMessageIndex": 7,
              "emojisMessageData": [{ "id": "Hi", "messageIndex": 1 }],
              "sessionTransitionData": [{ "sessionId": 1, "type": 3 }] }] }
            """);
        history.TryMigrate(currentSessionId: 2);

        var expected = Json.Parse("""
            { "achievedSessionId": 2, "chaptersHistory": [{
              "version": { "major": 1, "minor": 0, "patch": 0 }, "chapterId": "1", "incState": null, "userChoiceIndexes": ["a"],
              "emojisMessageData": [{ "id": "Hi", "messageIndex": 1 }], "sessionTransitionData": [{ "sessionId": 1, "type": 3 }],
              "lastMessageIndex": 7, "maxAchivedMessageIndex": 0, "paidChoiceIndices": ["a"],
              "completedDate": "0001-01-01T00:00:00",
              "startInactiveDate": "0001-01-01T00:00:00", "nextOnlineDate": "0001-01-01T00:00:00" }] }
            """);
        Assert.That(JToken.DeepEquals(Json.Parse(Json.Write(history)), expected), Json.Write(history));
    }

    static CharacterInfo Match(string id, ChatState state = ChatState.Online)
    {
        var character = Game.GameBalance.Characters.GetCharInfoById(id) ?? throw new ArgumentException(id);
        Chats.AddNewChat(character, state);
        return character;
    }
}
