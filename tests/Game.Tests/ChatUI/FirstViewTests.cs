namespace Velvetine.Tests;

/// <summary>What a chat shows when it is opened, by the state that it was left in.</summary>
public sealed class FirstViewTests
{
    static ChatsManager Chats => Game.ChatsManager;

    [Test]
    public void An_offline_chat_shows_one_notice_and_goes_on_when_its_next_chapter_is_published()
    {
        using var chat = TestChat.Open("short").PlayUntil().BlowKiss().PlayUntil();
        chat.Close();
        var never = Game.TimeManager.Now.AddYears(TagsUtil.OfflineYearsOffset);
        Chats.SetWait(chat.Character, never);
        Chats.SetNewChatStatus(chat.Character, ChatState.Offline);

        chat.Reopen().CloseAndReopen().Listen().Device.Expect("chat_char_will_be_back");
        Assert.That(chat.Transcript[^2..], Is.EqualTo(["UserChoice Good night.", "CharacterOffline"]));
        Assert.That((chat.Answers.Count, chat.Screen.BottomMenu.KissBar.IsActive), Is.EqualTo((0, false)));

        chat.Device.Restart(after: TimeSpan.FromHours(3));
        Assert.That(Chats.IsRefreshRequired("short"));
        Assert.That(chat.Reopen().Listen().Transcript[^1], Is.EqualTo("NpcMessage A new chapter."));
    }

    [Test]
    public void A_completed_chat_owes_its_reward_until_it_is_collected_and_then_shows_only_its_panel()
    {
        using var chat = TestChat.Open("short", gems: 500).PlayUntil().BlowKiss().PlayUntil().BlowKiss().PlayUntil();
        var gems = Game.Player.Gems;
        chat.Device.Restart(after: TimeSpan.FromDays(1));
        var badge = Game.MainNavigationBar[NavigationState.Chats].Badge;
        Assert.That(badge.Count, Is.EqualTo(1));
        chat.Device.Click("nav_chats");
        chat.Device.Expect("chat short/unread");

        chat.Reopen().Device.Click("reward_collect");
        Assert.That(badge.Count, Is.Zero);
        Assert.That(Chats.GetStoryState(chat.Character), Is.EqualTo(StoryState.Completed));
        chat.Screen.CloseScreen();
        Game.ScreenManager.CreateScreen<ShowcaseScreen>();
        chat.Reopen().Device.Wait(5);

        Assert.That(Game.ScreenManager.HasScreen<ChatStoryCompletedScreen>(), Is.False);
        Assert.That(chat.Screen.BottomMenu.Type, Is.EqualTo(ChatBottomMenuType.StoryCompleted));
        Assert.That((Game.Player.Gems - gems, Sent.Named("character_ending").Count), Is.EqualTo((30, 1)));

        chat.Device.Click("story_end_to_swipes");
        chat.Device.ExpectGone(nameof(ShowcaseScreen));
    }

    [Test]
    public void A_chat_whose_history_cannot_be_loaded_says_so_and_closes()
    {
        using var game = TestGame.Start();
        game.ExpectError("Bundle is not loaded");
        game.ExpectError("Unexpected story null ref");
        Chats.InitChat("mei");

        var screen = ChatScreen.Open(Character("mei"), bundles: []);

        game.ExpectPopup(UniversalPopUpView.ChatErrorPopup);
        Assert.That(screen?.IsDestroyed, Is.True);
    }

    [Test]
    public void A_chat_that_another_screen_forbids_gives_its_content_back_and_does_not_come_later()
    {
        using var chat = TestChat.Open("short");
        chat.Close();
        var store = chat.Device.Open<StoreScreen>();
        Game.ScreenManager.Locks = new([new() { id = store.Id, dependentScreenIds = [nameof(ChatScreen)] }]);

        Assert.That(chat.Device.Await(ChatScreen.LoadAndOpen(chat.Character, "test")), Is.Null);
        chat.Device.CloseTopScreen();
        chat.Device.Wait(2);

        Assert.That(Game.ScreenManager.HasScreen<ChatScreen>(), Is.False);
        Assert.That(Game.BundlesManager.CountHolders().Keys, Has.None.Contains("short/chapters"));
    }

    [Test]
    public void Minutes_count_only_while_a_session_runs()
    {
        using var chat = TestChat.Open("short");
        var minutes = 0;
        Chats.OnChatMinutePassed += () => minutes++;

        chat.Device.Wait(125);
        chat.Device.Host.SetFocus(false);
        chat.Device.Wait(125);
        chat.Device.Host.SetFocus(true);
        chat.PlayUntil().Device.Wait(125);

        Assert.That(minutes, Is.EqualTo(2));
    }
}
