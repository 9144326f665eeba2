namespace Velvetine.Tests;

/// <summary>What a slow line, or none, does to a player who goes on clicking.</summary>
public sealed class OutageTests
{
    [TestCase("cdn"), TestCase("getChanged"), TestCase("")]
    public void Cards_that_an_outage_left_blank_come_to_rest_and_fill_themselves_when_it_is_over(string path)
    {
        using var game = TestGame.Start();
        game.ExpectError("");
        game.Server.Refuses(path);
        game.Click("characters_tab_epic");
        game.Wait(60);
        Assert.That(game.All<LoadableIcon>().Select(icon => icon.State), Has.Some.EqualTo(LoadingState.Error));

        game.Server.Heal();
        game.Wait(15);

        Assert.That(game.All<LoadableIcon>().Select(icon => icon.State), Is.Not.Empty.And.All.EqualTo(LoadingState.Ready));
        Assert.That(game.All<WallCharacterCard>().Select(card => card.Character!.CharName), Has.None.Empty);
    }

    [Test]
    public void An_outage_that_no_ping_has_noticed_yet_does_not_pass_for_a_story_without_dates()
    {
        using var game = TestGame.Start();
        var mei = Character("mei");
        game.ExpectError("");
        game.Server.Refuses("getChanged");

        Assert.That(game.Await(CutsceneContentLoader.LoadCutsceneDataIfExists(mei), timeout: 120), Is.Null);
        game.Server.Heal();
        Assert.That(game.Await(CutsceneContentLoader.LoadCutsceneDataIfExists(mei)), Is.Not.Empty);
    }

    [Test]
    public void On_a_silent_line_a_chat_opens_from_the_cache_without_sitting_out_every_try()
    {
        using var chat = TestChat.Open("short");
        chat.Close();
        chat.Device.ExpectError("");
        chat.Device.Server.Delays("", TimeSpan.FromHours(1), times: 999);

        Assert.That(chat.Device.Await(ChatScreen.LoadAndOpen(chat.Character, "test"), timeout: 60), Is.Not.Null);
    }

    [Test]
    public void Starting_over_puts_the_old_messages_out_of_reach_while_the_first_chapter_is_on_its_way()
    {
        using var game = TestGame.Start();
        TestChat.SetProgress("mei", 1, 1, 2);
        var chat = TestChat.Open(game, "mei");
        game.Server.Delays("cdn", TimeSpan.FromSeconds(5), times: 9);

        Game.ChatsManager.ResetChatHistory("mei");
        game.Wait(1);
        Assert.That((chat.Screen.IsLoaded, IsListTouched()), Is.EqualTo((false, false)));

        game.Wait(5);
        Assert.That((chat.Screen.CurrentChapterNumber, IsListTouched()), Is.EqualTo((1, true)));

        bool IsListTouched() => Pointer.NodeAt(chat.Screen.Messages.Center)?.IsInside(chat.Screen.Messages) == true;
    }

    [Test]
    public void The_wait_between_chapters_is_paid_once_when_the_download_is_left([Values] bool isKilled, [Values] bool fails)
    {
        using var chat = TestChat.Open("short", gems: 5000);
        var game = chat.Device;
        game.ExpectError("");
        Game.Player.BlowAKissTutorCompleted = Game.Player.FreeBlowAKissUsed = true;
        chat.Answer("Hey!", "Tea?", "Bye for now.");
        KissIfOffered();
        if (fails)
            game.Server.Refuses("short/chapters");
        else
            game.Server.Delays("short/chapters", TimeSpan.FromSeconds(25), times: 9);
        chat.Answer("Good night.");
        var gems = Game.Player.Gems;

        LeaveAndReturn();
        game.Server.Heal();
        LeaveAndReturn();

        Assert.That(gems - Game.Player.Gems, Is.EqualTo(240));
        Assert.That(chat.Transcript[^3..], Is.EqualTo(["UserChoice Good night.", "BlowKiss", "NpcMessage A new chapter."]));

        void LeaveAndReturn()
        {
            if (isKilled)
                game.Kill();
            else
                chat.Close();
            chat.Reopen().Listen();
            KissIfOffered();
        }

        void KissIfOffered()
        {
            if (game.Sees("blow_kiss_button"))
                game.Click("blow_kiss_button");
            game.Wait(10);
        }
    }
}
