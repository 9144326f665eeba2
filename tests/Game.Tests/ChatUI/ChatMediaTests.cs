namespace Velvetine.Tests;

public sealed class ChatMediaTests
{
    /// <summary>The first that Mei sends and that isn't free.</summary>
    const string PaidPhoto = "photo_2";

    /// <summary>Plays on through the waits; the player then holds exactly these gems.</summary>
    internal static TestChat PlayTo(TestChat chat, string row, int gems)
    {
        Game.Player.Gems = 1000;
        while (!chat.PlayUntil(() => chat.Transcript.Contains(row)).Transcript.Contains(row))
            chat.BlowKiss();
        Game.Player.Gems = gems;
        return chat;
    }

    static TestChat PlayTo(string row, int gems) => PlayTo(TestChat.Open("mei"), row, gems);

    static ChatObject ScrollTo(TestChat chat, string mediaId)
    {
        var (list, message) = (chat.Screen.Messages, chat.Screen.History.ChatHistory.First(it => it.MediaId == mediaId));
        list.ScrollToIndex(list.IndexOf(message));
        chat.Device.Wait(1);
        return list.ViewOf(message)!;
    }

    static void Press(TestChat chat, Node view, int button) =>
        chat.Device.Click(view.GetAll<UnlockButtons>().Single().Children[button]);

    [TestCase(0, 50, 20)]
    [TestCase(1, 100, 10)]
    public void A_photo_is_paid_with_gems_or_tickets_and_is_open_after_a_crash(int button, int gemsLeft, int ticketsLeft)
    {
        using var chat = PlayTo($"Photo {PaidPhoto}", gems: 100);
        Game.CurrenciesManager.AddCurrency(CurrencyType.PhotoTickets, 20, "test");
        var points = chat.Character.CharacterProgressController.ProgressValue;
        Press(chat, ScrollTo(chat, PaidPhoto), button);
        chat.Device.Kill();

        Assert.That((Game.Player.Gems, Game.CurrenciesManager.GetAmount(CurrencyType.PhotoTickets)),
            Is.EqualTo((gemsLeft, ticketsLeft)));
        Assert.That(Game.ChatsManager.IsChatPhotoBlurred(chat.Character, PaidPhoto), Is.False);
        Assert.That(chat.Character.CharacterProgressController.ProgressValue - points, Is.EqualTo(40));
    }

    [TestCase($"Photo {PaidPhoto}", "open_photo_golden_ticket")]
    [TestCase("Audio mei_says_note", "open_voice_golden_ticket")]
    public void A_golden_ticket_opens_what_is_already_in_sight(string row, string report)
    {
        using var chat = PlayTo(row, gems: 0);
        var id = row.Split(' ')[1];
        var view = ScrollTo(chat, id);

        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        Press(chat, view, button: 2);
        Assert.That(Sent.Named(report), Has.Count.EqualTo(1));
        Assert.That(Game.ChatsManager.GetAllOpenedPhotosCount() + Game.ChatsManager.GetAllOpenedAudiosCount(), Is.EqualTo(1));
    }

    [Test]
    public void A_voice_message_is_still_bought_after_a_crash()
    {
        using var chat = PlayTo("Audio mei_says_note", gems: 1000);
        Press(chat, ScrollTo(chat, "mei_says_note"), button: 0);
        chat.Device.Kill();

        Assert.That((Game.Player.GemsSpent, Game.ChatsManager.GetAllOpenedAudiosCount()), Is.EqualTo((50, 1)));
    }

    [Test]
    public void A_second_voice_message_stops_the_first()
    {
        using var chat = PlayTo("Audio mei_says_note", gems: 0);
        chat.Screen.History.AppendMessageToHistory(new(MessageType.Audio) { Metadata = new(["audio_message=mei_says_crate"]) });

        var playing = new[] { "mei_says_note", "mei_says_crate" }.Select(id =>
        {
            Game.ChatsManager.BuyAudioMessage(chat.Character, id);
            var voice = ScrollTo(chat, id).GetAll<VoiceMessage>().Single();
            chat.Device.Click(voice.GetAll<PlateButton>().First());
            return voice;
        }).ToList();

        Assert.That(playing.Select(voice => voice.IsPlaying), Is.EqualTo([false, true]));
    }

    [Test]
    public void The_gallery_grows_out_of_the_photo_that_was_clicked()
    {
        using var chat = PlayTo("Photo bouquet", gems: 0);
        Game.ChatsManager.OpenBlurredPhoto(chat.Character, "bouquet");
        var photo = ScrollTo(chat, "bouquet").GetAll<TapButton>().First();
        chat.Device.ClickAt(photo.Center);
        var shown = chat.Device.Expect<CharacterGalleryScreen>().Viewer.Main;

        Assert.That(shown.PhotoId, Is.EqualTo("bouquet"));
        Assert.That((shown.CanvasRect.Width, shown.CanvasRect.Height, shown.Center.X),
            Is.EqualTo((photo.Width, photo.Height, photo.Center.X)).Within(100f));
        chat.Device.Settle();
        Assert.That(shown.CanvasRect.Width, Is.EqualTo(Stage.DesignWidth));
    }

    [Test]
    public void An_opened_photo_leads_to_the_gallery_only_after_the_reward_for_a_new_level()
    {
        using var chat = PlayTo($"Photo {PaidPhoto}", gems: 100);
        Game.ChatsManager.SetCharProgress(chat.Character, 90);
        Press(chat, ScrollTo(chat, PaidPhoto), button: 0);
        chat.Device.Wait(3);
        Assert.That(chat.Device.TopScreen, Is.InstanceOf<DialogRewardScreen>());

        chat.CollectLevelReward().Device.Expect<CharacterGalleryScreen>();
    }

    [Test]
    public void A_new_level_under_the_profile_is_paid_once_and_without_a_screen()
    {
        using var chat = TestChat.Open("mei").Listen();
        chat.Device.Click("avatar");
        chat.Device.Expect<ProfileScreen>();
        Game.ChatsManager.SetCharProgress(chat.Character, 90);
        Game.ChatsManager.SetGoldenTicketPurchased(chat.Character, 1);
        chat.Device.Click("character_voice");
        chat.Device.Click("VoiceMessage/ui_free");

        Assert.That((Game.Player.Gems, chat.Device.TopScreen is ProfileScreen), Is.EqualTo((10, true)));
    }

    [Test]
    public void A_voice_message_is_bought_played_wound_and_keeps_playing_out_of_sight()
    {
        using var chat = PlayTo("Audio mei_says_note", gems: 1000);
        var view = ScrollTo(chat, "mei_says_note");
        var (voice, wave) = (view.GetAll<VoiceMessage>().Single(), view.GetAll<Waveform>().Single());
        Press(chat, view, button: 0);
        chat.Device.Pass(TimeSpan.FromSeconds(2));
        chat.CollectLevelReward().Device.Click("playOrPause");
        chat.Device.ClickAt(Pointer.Position); // the second half of a double click
        chat.Device.Drag(wave, new(-100, 0));
        Assert.That((voice.IsPlaying, wave.Value), Is.EqualTo((true, 0.3f)).Within(0.1f));

        voice.Show(null);
        voice.Show("mei_says_note");
        Assert.That((voice.IsPlaying, wave.Value), Is.EqualTo((true, 0.3f)).Within(0.1f));

        chat.Device.Pass(TimeSpan.FromMinutes(1));
        chat.Device.Wait(0.1);
        Assert.That((voice.IsPlaying, wave.Value), Is.EqualTo((false, 1f)));
    }

    [Test]
    public void The_lock_button_starts_at_the_dearest_affordable_item_and_goes_round_backwards()
    {
        using var chat = PlayTo("Audio mei_says_note", gems: 0).PlayUntil();
        var button = chat.Device.Expect<ChatUnpaidContentController>();
        var visited = Enumerable.Range(0, 4).Select(_ =>
        {
            chat.Device.Click(button.Children[0]);
            chat.Device.Wait(0.6);
            return button.Current?.MediaId;
        });

        Assert.That(visited.ToList(), Is.EqualTo(["bouquet", "photo_1", "mei_says_note", "bouquet"]));
    }

    [Test]
    public void The_lock_button_covers_neither_a_message_nor_an_answer()
    {
        using var chat = PlayTo("Audio mei_says_note", gems: 0).Listen();
        chat.Screen.History.AppendMessageToHistory(ChatHistoryManager.Message.Answer(new("A\nvery\ntall\nanswer")));
        chat.Device.Wait(1);
        var button = chat.Device.Expect<ChatUnpaidContentController>();
        var others = chat.Screen.Messages.Views.Select(view => view.Body).Concat(chat.Screen.BottomMenu.OptionButtons.Buttons);

        Assert.That(button.IsShown);
        Assert.That(others.Where(other => other.CanvasRect.Overlaps(button.CanvasRect)), Is.Empty);
    }

    [Test]
    public void The_lock_button_finds_its_item_after_the_rows_have_shifted()
    {
        using var chat = PlayTo("Photo bouquet", gems: 0).PlayUntil();
        var (button, list) = (chat.Device.Expect<ChatUnpaidContentController>(), chat.Screen.Messages);
        chat.Screen.History.AppendMessagesToHistory([new(MessageType.NpcMessage, "Earlier")], MessageSource.PreviousChapterLoad);

        chat.Device.Click(button.Children[0]);
        chat.Device.Wait(0.6);

        Assert.That(list.ViewOf(button.Current!)?.Center.Y, Is.EqualTo(list.Center.Y).Within(1));
    }

    [TestCase(new float[] { }, new float[] { 0, 0 })]
    [TestCase(new float[] { 1, 1 }, new float[] { 0, 0 })]
    [TestCase(new float[] { 0, 0, 0, 0, 0, 0, 0 }, new float[] { 0, 0 })]
    [TestCase(new[] { 0.1f, -0.1f, 0, -0.4f, 0.4f, 0, 0 }, new[] { 0.25f, 1 })]
    public void The_bars_follow_the_sound_and_survive_silence(float[] samples, float[] levels) =>
        Assert.That(Waveform.LevelsOf(samples, channels: 1, bars: 2), Is.EqualTo(levels).Within(0.001f));
}
