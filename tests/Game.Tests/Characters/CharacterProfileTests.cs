namespace Velvetine.Tests;

public class CharacterProfileTests
{
    const string ThemeHint = "character_theme_hint", ShareHint = "character_share_hint";

    internal static void UseGoldenTicket(TestGame game, CharacterInfo character)
    {
        Game.GoldenTicketsManager.TryGetCurrencyType(character, out var ticket);
        Game.CurrenciesManager.AddCurrency(ticket, 1, "test");
        game.Click("gticket_use");
        game.ExpectGone("gticket_use");
        game.Settle();
    }

    [Test]
    public void From_the_chats_list_through_the_profile_and_the_gallery_into_the_chat()
    {
        using var game = TestGame.Start();
        Game.SwipesManager.CompleteMatch(Character("mei"));
        var chat = TestChat.Open(game).Listen();
        chat.Close();
        game.Click("nav_chats");
        game.Click(game.Expect<OpenChatButton>().GetAll<LoadableIcon>().First());

        var description = game.Expect<ProfileDescription>();
        var folded = description.Height;
        game.Click("character_read_on");
        game.Settle();
        Assert.That(description.Height, Is.GreaterThan(folded));

        var photos = game.All<ProfilePhoto>();
        Assert.That(photos.Select(photo => photo.PhotoId), Is.EqualTo(chat.Character.PhotoIds.Prepend(CharacterInfo.AvatarId)));
        Assert.That((photos[0].Width, photos[0].Photo.IsBlurred, photos[1].Photo.IsBlurred), Is.EqualTo((344f, false, true)));

        game.Click(photos[^1]);
        Assert.That(game.Expect<CharacterGalleryScreen>().Viewer.Main.PhotoId, Is.EqualTo(photos[^1].PhotoId));
        game.Click("gallery_to_chat");
        game.Expect<ChatScreen>();
        game.Settle();
        Assert.That(Game.ScreenManager.Screens.Select(screen => screen.Id), Is.EqualTo(new[] { "MainScreen", "ChatScreen" }));
        Assert.That(game.ForgottenListeners, Is.Empty);
    }

    [Test]
    public void Badges_clear_tab_by_tab_and_leaving_the_voice_tab_pauses_its_message()
    {
        using var chat = TestChat.Open();
        var (game, player) = (chat.Device, Game.AudioManager.GetAudioMessagesSourcePlayer());
        var inChat = game.Expect<CharacterNewContentBadgeView>();
        var profile = OpenProfile(chat);
        var badges = profile.GetAll<CharacterNewContentBadgeView>().Select(badge => badge.IsLit);
        Assert.That(badges.Append(inChat.IsLit), Is.EqualTo(new[] { false, true, false, true }));

        UseGoldenTicket(game, chat.Character);
        game.Click("character_voice");
        game.Click("VoiceMessage/ui_free");
        Assert.That(badges.Append(inChat.IsLit), Has.All.False);

        game.Click(game.All<VoiceMessage>()[0].GetAll<PlateButton>().First());
        Assert.That(player.IsPlayingState);
        game.Click("character_photos");
        Assert.That(player.IsPlayingState, Is.False);
    }

    [Test]
    public void A_date_is_locked_until_the_chat_reaches_it_and_can_then_be_played_again_and_again()
    {
        using var chat = TestChat.Open("dated");
        var game = chat.Device;
        OpenProfile(chat);
        game.Click("character_dates");
        game.Click<ProfileCutsceneItem>();
        game.Expect("date_reminder");
        game.ExpectGone("date_reminder");
        game.Click("ProfileScreen/back");

        chat.Answer("On my way");
        OpenProfile(chat);
        game.Click("character_dates");
        game.Click("ProfileCutsceneItem/lets_go_button");
        new TestDate(game).Arrive().Finish();
        game.Click("date_repeat");
        new TestDate(game).Arrive().Finish();
        game.Click("ProfileScreen/back");

        Assert.That(chat.Character.CharacterProgressController.ProgressValue, Is.EqualTo(50));
        Assert.That(chat.Answer("Sleep well").Transcript[^1], Does.Contain("You too."));
    }

    [Test]
    public void The_small_level_bar_follows_the_character_of_its_icon_and_counts_from_one()
    {
        using var chat = TestChat.Open("short");
        var icon = chat.Screen.Add(new LoadableIcon());
        var control = chat.Screen.Add(new ProgressControl(icon));
        icon.SetupIcon(chat.Character);
        chat.Character.CharacterProgressController.AddProgressValue(220, "test");

        Assert.That(control.GetAll<Text>().Single().PlainText, Is.EqualTo("3"));
        Assert.That(control.GetAll<ProgressBar>().Single().Value, Is.EqualTo(0.2f).Within(0.001f));
        Assert.That(Sent.Named("level_up"), Has.Count.EqualTo(1), "however many levels were crossed");
    }

    [Test]
    public void A_tab_that_could_not_load_offers_another_try()
    {
        using var game = TestGame.Start();
        game.ExpectError("Request Finished with Error");
        game.ExpectError("bundles_loading_error");
        game.Settle();
        game.Server.Refuses("cdn");
        game.Open<ProfileScreen>();

        game.Expect<ContentErrorView>();
        game.Server.Heal();
        game.Click("error_retry");

        game.WaitUntil(() => game.All<ProfilePhoto>().Count > 1, "the photos");
        game.WaitUntil(() => game.Expect<LoadablePreview>().Picture.Sprite != null, "the figure, which comes by itself");
    }

    [TestCase(false)]
    [TestCase(true)]
    public void The_hints_follow_each_other_once_unless_a_tap_ends_the_first(bool taps)
    {
        using var chat = TestChat.Open("short").Listen();
        var game = chat.Device;
        Game.Storage.GetOrNew<ShareTutorialData>().viewedCount = Game.ChatThemeManager.Data.tutorialViewsCounter = 0;
        Game.ChatsManager.SetCurrentSessionNumber(chat.Character, 2);

        game.Click("ChatHeader/avatar");
        game.Expect(ThemeHint);
        game.Wait(Pointer.DoubleClickSeconds);
        if (taps)
            game.ClickAt(new(100, 100));
        game.Wait(3.5);
        Assert.That((game.Sees(ThemeHint), game.Sees(ShareHint)), Is.EqualTo((false, !taps)));

        game.Click("ProfileScreen/back");
        game.Kill();
        game.Open<ProfileScreen>();
        Assert.That(game.Sees(ThemeHint), Is.False);
        Assert.That(Game.Storage.GetOrNew<ShareTutorialData>().viewedCount, Is.EqualTo(1));
    }

    [Test]
    public void The_story_is_reset_only_when_confirmed_and_once_for_each_visit()
    {
        using var chat = TestChat.Open().Listen();
        var game = chat.Device;
        OpenProfile(chat);

        game.Click("character_start_over");
        game.Click("cancel_button");
        game.Click("character_start_over");
        var confirm = game.Expect("reset_story_confirm");
        game.Click(confirm);
        game.ClickAt(confirm.Center);
        game.Settle();

        Assert.That(Sent.Named(EventNames.ChatHistoryReset), Has.Count.EqualTo(1));
        Assert.That(game.Expect("character_start_over").IsInteractableInHierarchy, Is.False);
    }

    [Test]
    public void The_profile_is_shared_and_its_brush_leads_to_the_themes_with_or_without_an_open_chat([Values] bool isChatOpen)
    {
        using var chat = TestChat.Open();
        var game = chat.Device;
        if (!isChatOpen)
            chat.Close();
        ProfileScreen.Show(chat.Character);
        game.Settle();

        game.Click("share");
        game.Click("share_sheet_copy");
        game.WaitUntil(() => Game.Platform.ShareSheet.Shared is [_]);
        Assert.That(Game.Platform.ShareSheet.Shared[0].Text, Does.StartWith(chat.Character.DescLong));
        Assert.That(Game.Platform.ShareSheet.Shared[0].Jpeg, Is.Not.Null);

        Assert.That(game.Expect("change_theme").GetAll<Badge>().Single().IsActive,
            Is.EqualTo(Game.ChatThemeManager.Config.Themes.Count > 0), "no theme has been looked at yet");
        var measured = Sent.Named("marker_start").Count;
        game.Click("change_theme");
        game.WaitUntil(() => game.TopScreen is ChatScreen { IsSelectThemeMode: true });
        Assert.That(Sent.Named("marker_start").Skip(measured).Select(marker => marker["time_marker_name"]),
            Has.None.EqualTo(TimeMarkerNames.OpenChatMarkerName), "choosing a theme doesn't count as opening the chat");
        Assert.That(Game.ScreenManager.HasScreen<ProfileScreen>(), Is.False);
    }

    static ProfileScreen OpenProfile(TestChat chat)
    {
        chat.Device.Click("ChatHeader/avatar");
        chat.Device.Settle();
        return chat.Device.Expect<ProfileScreen>();
    }
}
