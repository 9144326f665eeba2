namespace Velvetine.Tests;

public class ChatsTabTests
{
    static readonly string[] Four = ["mei", "noah", "chloe", "finn"];

    [Test]
    public void A_match_becomes_a_chat_that_is_pinned_and_at_last_unmatched()
    {
        using var game = OpenTab(["noah"], () => Game.SwipesManager.LikeCharacter(Character("mei"), "test"));
        game.Click("match mei");
        var mei = game.Expect<ChatScreen>().CharacterInfo;
        Assert.That(mei.PhotoIds.Select(id => Game.ChatsManager.IsChatPhotoBlurred(mei, id)), Is.Not.Empty.And.All.True);
        Assert.That(Game.ChatsManager.HasNotBoughtAudioMessages(mei));
        game.Click("back");
        game.ExpectGone("match mei");
        Assert.That(Rows(game), Is.EqualTo(["mei", "noah"]));

        game.Drag("chat noah", new(200, 0));
        game.Click("chats_pin");
        Assert.That(Rows(game), Is.EqualTo(["noah", "mei"]));
        game.Wait(0.3);
        game.ClickAt(Pointer.Position);
        Assert.That(game.TopScreen, Is.InstanceOf<MainScreenVN>(), "a slow double click doesn't open what has moved there");

        game.Drag("chat mei", new(-200, 0));
        game.Click("chats_unmatch");
        game.Click("cancel_button");
        game.Drag("chat mei", new(-200, 0));
        game.Click("chats_unmatch");
        game.Click("unmatch_confirm");
        game.ExpectGone("chat mei");
        game.Click("chat_icon");
        game.Expect<ProfileScreen>();
        game.CloseTopScreen();
        game.Click("chat noah");
        Assert.That(game.Expect<ChatScreen>().CharacterInfo.Id, Is.EqualTo("noah"));
    }

    [TestCase("match mei", "chat_list")]
    [TestCase("CharWentOfflinePopup/mei", "char_went_offline_popup")]
    public void A_match_that_runs_out_counts_down_and_a_blind_one_counts_when_its_chat_begins(string match, string place)
    {
        var begun = 0;
        using var game = OpenTab([], () =>
        {
            Game.Player.FirstChatStarted = false;
            Game.ChatsManager.OnBlindDateChatStarted += () => begun++;
            Game.GameBalance.GeneralSettings.HoursTillMatchReset = 2;
            Game.SwipesManager.LikeCharacter(Character("mei"), "test");
            Game.Storage.GetOrNew<CharactersStoreData>().pendingMatches.Single().IsBlindDate = true;
        });
        var clock = game.Expect<TimerTag>().GetAll<Text>().Single();
        var before = clock.PlainText;
        game.Pass(TimeSpan.FromMinutes(10));
        Assert.That(clock.PlainText, Is.Not.Empty.And.Not.EqualTo(before));

        if (place != "chat_list")
            Game.ScreenManager.Show(new CharWentOfflinePopup(Character("noah")));
        game.Click(match);
        game.Expect<ChatScreen>();
        game.Settle();
        Assert.That(Sent.Named(EventNames.BlindDateEnter).Single()["source"], Is.EqualTo(place));
        Assert.That((begun, Game.Player.FirstChatStarted), Is.EqualTo((1, true)));
        Assert.That(Game.ChatsManager.GetCharPhotos(Character("mei")).Any(photo => photo.isHot));
    }

    [Test]
    public void After_a_change_of_language_a_row_waits_for_its_chat_to_know_what_was_said_last()
    {
        using var game = OpenTab(["mei"]);
        game.Click("chat mei");
        game.WaitUntil(() => Game.ChatsManager.GetCharacterLastMessage(Character("mei")) != "");
        game.Click("back");
        var english = Game.ChatsManager.GetCharacterLastMessage(Character("mei"));
        game.Expect(english);

        Game.LocalizationManager.SetLanguage("de");
        game.Restart();
        game.Click("nav_chats");
        game.Expect("Lies weiter, wo du warst");

        game.Click("chat mei");
        game.Click("back");
        var german = Game.ChatsManager.GetCharacterLastMessage(Character("mei"));
        Assert.That(german, Is.Not.Empty.And.Not.EqualTo(english));
        game.Expect(german);
    }

    [Test]
    public void Chats_are_sorted_by_what_needs_the_player_most_and_offline_ones_are_set_apart()
    {
        string[] order = ["omar", "leo", "vera", "viktor", "noah", "zoe", "chloe", "amara", "kwame", "finn"];
        using var game = OpenTab(["mei", .. order.Reverse()]);
        var (chats, now) = (Game.ChatsManager, Game.TimeManager.UtcNow);
        Array.ForEach(order, id => chats.SetNewLastMessage(Character(id), "Hello", isLastMessageRead: id != "zoe"));
        chats.SetRefreshRequired("omar", true);
        foreach (var id in new[] { "finn", "leo", "vera" })
        {
            chats.TogglePin(id);
            game.Wait(2);
        }
        chats.SetLastOpenedDate(Character("viktor"), now);
        chats.SetLastOpenedDate(Character("amara"), now.AddHours(-1));
        chats.SetNewChatStatus(Character("noah"), ChatState.Inactive);
        chats.SetNewChatStatus(Character("chloe"), ChatState.Inactive);
        chats.SetNextSessionPaidFlag(Character("chloe"), true, stateUpdate: false);
        chats.ClaimStoryCompletedReward(Character("finn"));
        chats.SetNewChatStatus(Character("finn"), ChatState.Completed);
        chats.SetNewChatStatus(Character("mei"), ChatState.Offline);
        Assert.That(game.Expect<ChatsList>().AllCharacters.Select(character => character.Id), Is.EqualTo(order));

        game.Click("chats_asleep");
        Assert.That(Rows(game), Is.EqualTo(["mei"]));
    }

    [Test]
    public void A_row_shows_gems_only_where_the_chat_will_ask_for_them([Values] bool isNextSessionPaid, [Values] bool hasTicket)
    {
        using var game = OpenTab(Four);
        var mei = Character("mei");
        Game.Player.FreeBlowAKissUsed = true;
        Game.ChatsManager.SetGoldenTicketPurchased(mei, ticketTier: 1, hasTicket);
        Game.ChatsManager.SetNextSessionPaidFlag(mei, isNextSessionPaid, stateUpdate: false);
        Game.ChatsManager.SetNewChatStatus(mei, ChatState.Inactive);
        game.Expect(isNextSessionPaid ? "chat mei/chats_go_on" : "chat mei/chats_kiss");
        var pictures = Row(game, "mei").GetAll<Image>().Select(image => image.Sprite);
        Assert.That(pictures.Contains(Art.Of(CurrencyType.Gems)), Is.EqualTo(!hasTicket));
    }

    [Test]
    public void A_row_opens_past_150_and_closes_the_other_while_vertical_drags_move_the_list()
    {
        using var game = OpenTab(Four);
        var (mei, noah) = (Row(game, "mei"), Row(game, "noah"));
        foreach (var (way, rest) in new[] { (150, 0), (151, 268), (-150, 0), (-151, -268), (400, 268) })
        {
            game.Drag(mei, new(way, 0));
            game.Settle();
            Assert.That(mei.FaceX, Is.EqualTo(rest), $"dragged by {way}");
            game.Drag(noah, new(60, 0));
            game.Settle();
            Assert.That(mei.FaceX, Is.Zero);
        }

        game.Hold(mei.Center, new(20, -100));
        Assert.That((mei.FaceX, mei.GetInParents<ScrollView>()!.Offset < 0), Is.EqualTo((0f, true)));
        game.LetGo();
    }

    [Test]
    public void The_search_unfolds_by_a_long_pull_or_the_wheel_and_folds_under_rows_that_stay()
    {
        using var game = OpenTab(Four);
        var (folder, row) = (game.Expect<ChatsList>().ChatSearchFolder, Row(game, "mei"));
        foreach (var (pull, unfolds) in new[] { (90, false), (93, true) })
        {
            game.Hold(row.Center, new(0, -60));
            row.GetInParents<ScrollView>()!.Offset = -pull;
            game.LetGo();
            game.Wait(1);
            Assert.That(folder.IsUnfolded, Is.EqualTo(unfolds), $"pulled by {pull}");
        }

        game.Hold(row.Center, new(0, 80), seconds: 0);
        var held = row.Center;
        game.Wait(0.5);
        Assert.That(row.Center.Y, Is.EqualTo(held.Y).Within(1));
        game.LetGo();
        game.Wait(1);
        Assert.That(folder.IsUnfolded, Is.False);

        game.Wheel("chat mei", 1);
        game.Settle();
        Assert.That(folder.IsUnfolded);
        game.Wheel("chat mei", -1);
        game.Settle();
        Assert.That(folder.IsUnfolded, Is.False);
    }

    [Test]
    public void A_search_finds_any_part_of_a_name_also_of_one_that_arrives_late()
    {
        using var game = OpenTab(Four);
        game.Wheel("chat mei", 1);
        game.Click<Field>();
        game.Type("OE ");
        Assert.That(Rows(game), Is.EqualTo(["chloe"]));
        game.Type("x");
        game.Expect("chats_not_found");

        game.Click("chats_search_clear");
        Assert.That(Rows(game), Is.EquivalentTo(Four));
        game.Type("ikt");
        Game.ChatsManager.AddNewChat(Character("viktor"));
        Assert.That(Rows(game), Is.Empty);
        Character("viktor").LoadLocalization().Forget();
        game.Expect("chat viktor");

        game.Press(Key.Escape);
        Assert.That(Rows(game), Is.EqualTo(["viktor"]));
        game.Press(Key.Escape);
        Assert.That((Rows(game).Count, Keyboard.Focus), Is.EqualTo((5, (object?)null)));
    }

    [TestCase(2, false, false)]
    [TestCase(3, true, false)]
    [TestCase(4, true, true)]
    public void Hints_play_once_there_are_enough_chats(int chats, bool teachesRows, bool teachesSearch)
    {
        using var game = OpenTab(Four[..chats], ForgetHints);
        game.WaitUntil(() => game.All<ChatsHint>().Count == 0);
        Assert.That((Game.Player.UnmatchOnboardingCompleted, Game.Player.SearchUnfoldingOnboardingCompleted),
            Is.EqualTo((teachesRows, teachesSearch)));

        game.Click("nav_swipes");
        game.Click("nav_chats");
        game.Wait(0.5);
        Assert.That(game.All<ChatsHint>(), Is.Empty);
    }

    [Test]
    public void The_hint_of_the_search_leaves_a_running_one_open()
    {
        using var game = OpenTab(Four);
        game.Wheel("chat mei", 1);
        game.Click<Field>();
        game.Type("oe");
        Game.Player.SearchUnfoldingOnboardingCompleted = false;
        game.Click("chat chloe");
        game.Click("ChatHeader/back");
        game.WaitUntil(() => Game.Player.SearchUnfoldingOnboardingCompleted);
        Assert.That((Rows(game).Single(), game.Expect<ChatsList>().ChatSearchFolder.IsUnfolded), Is.EqualTo(("chloe", true)));
    }

    [Test]
    public void A_hint_that_was_cut_short_comes_again()
    {
        using var game = OpenTab(Four, ForgetHints);
        game.Expect("chats_pin_hint");
        Game.MainNavigationBar.ToSwipes();
        game.Wait(1);
        game.Click("nav_chats");
        game.Expect("chats_pin_hint");
    }

    static TestGame OpenTab(string[] chats, Action? prepare = null)
    {
        var game = TestGame.Start();
        Array.ForEach(chats, id => Game.SwipesManager.CompleteMatch(Character(id)));
        prepare?.Invoke();
        game.Click("nav_chats");
        game.Wait(0.5);
        return game;
    }

    static void ForgetHints() => Game.Player.PinOnboardingCompleted = Game.Player.UnmatchOnboardingCompleted =
        Game.Player.SearchUnfoldingOnboardingCompleted = false;

    static OpenChatButton Row(TestGame game, string id) => (OpenChatButton)game.Expect($"chat {id}");

    static List<string> Rows(TestGame game) => [.. game.All<OpenChatButton>().Select(row => row.Character!.Id)];
}
