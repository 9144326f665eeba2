namespace Velvetine.Tests;

public sealed class MessageListTests
{
    static readonly Vector2 Middle = new(900, 1200);

    [Test]
    public void A_long_chat_is_flung_back_into_its_first_chapter_without_a_jump_and_the_arrow_returns()
    {
        using var game = Start(61, 500);
        var list = TestChat.Open(game, "long").Listen().Screen.Messages;
        Assert.That(list.Views, Has.Count.EqualTo(20));

        for (var flings = 0; !game.Sees("Prologue 1."); flings++)
        {
            Assert.That(flings, Is.LessThan(60));
            game.DragFrom(Middle, new(0, -600), 0.1, fling: true);
            for (var frame = 0; frame < 40; frame++)
                StepWithoutJump(game, list);
        }

        Assert.That(game.Sees("caret-down"), Is.False);
        game.Wheel(nameof(ChatScrollController), -5);
        game.Click("caret-down");
        Assert.That(list.IsMessageVisible(list.LastViewDataIndex));
        Assert.That(game.Sees("caret-down"), Is.False);
    }

    [Test]
    public void An_earlier_chapter_appears_above_and_no_row_moves_for_it()
    {
        using var game = Start(61, 500);
        var list = TestChat.Open(game, "long").Listen().Screen.Messages;
        list.ScrollToIndex(0);
        game.Wait(0.45);
        var anchor = list.Views[2];
        var message = anchor.Message;
        game.WaitUntil(() => list.State != ChatScrollState.ScrollToIndex);
        var before = anchor.Center.Y;

        game.WaitUntil(() => list.LastViewDataIndex > 560, "the earlier chapter");

        Assert.That(anchor.Message, Is.SameAs(message));
        Assert.That(anchor.Center.Y, Is.EqualTo(before).Within(1));
        game.Wheel(nameof(ChatScrollController), 5);
        Assert.That(list.Views[list.Views.Count / 2 - 1].Message?.Text, Does.StartWith("Prologue"));
    }

    [Test]
    public void A_rounding_error_while_rows_slide_in_does_not_stop_the_list_from_following()
    {
        using var game = Start(61, 500);
        var chat = TestChat.Open(game, "long").Listen().Screen;
        chat.Messages.GetAll<ScrollView>().First().Offset -= 0.01f;
        for (var row = 0; row < 3; row++)
            chat.History.AppendMessageToHistory(new(MessageType.CharacterIsBack));

        game.Host.Step();

        Assert.That(chat.Messages.State, Is.EqualTo(ChatScrollState.Chat));
    }

    [TestCase(100, 400)]
    [TestCase(485, 470)]
    public void A_glide_centres_its_row_while_the_answers_wait(params int[] rows)
    {
        using var game = Start(61, 500);
        var chat = TestChat.Open(game, "long").Listen();
        var list = chat.Screen.Messages;

        foreach (var row in rows)
        {
            list.ScrollToIndex(row);
            game.Wait(0.4);
            Assert.That(chat.Screen.BottomMenu.Interactable, Is.False);
            game.Wait(0.15);
            Assert.That(list.ViewOf(chat.Screen.History.ChatHistory[row])?.Center.Y, Is.EqualTo(list.Center.Y).Within(1));
            Assert.That(game.All<ChatObject>(), Is.EqualTo(list.Views));
        }

        game.Click("That was a lot.");
        Assert.That(list.IsMessageVisible(list.LastViewDataIndex), "an answer brings the end into sight");
    }

    [Test]
    public void Messages_that_arrive_do_not_disturb_a_player_who_reads_further_up([Values(500, 3000)] float distance)
    {
        using var game = Start(61, 100);
        var list = TestChat.Open(game, "long").Screen.Messages;
        game.Wait(0.5);
        game.DragFrom(Middle, new(0, -distance));
        game.Wait(0.5);
        var row = list.Views.First(view => view.CanvasRect.Overlaps(list.CanvasRect));
        var (before, count) = (row.Center.Y, list.LastViewDataIndex);

        game.Wait(12);

        Assert.That(list.LastViewDataIndex, Is.GreaterThan(count + 2));
        Assert.That(row.Center.Y, Is.EqualTo(before).Within(1));
    }

    [Test]
    public void A_bubble_that_is_taller_than_the_list_is_in_sight_and_an_earlier_chapter_still_arrives()
    {
        using var chat = TestChat.Open("short").Listen();
        var (list, history) = (chat.Screen.Messages, chat.Screen.History);
        history.AppendMessageToHistory(new(MessageType.NpcMessage, string.Concat(Enumerable.Repeat("On and on. ", 300))));
        chat.Device.DragFrom(Middle, new(0, -600));

        history.AppendMessagesToHistory([new(MessageType.NpcMessage, "Earlier")], MessageSource.PreviousChapterLoad);

        Assert.That(list.VisibleRows, Is.EqualTo((3, 3)));
        Assert.That(list.IndexOf(history.ChatHistory[0]), Is.Zero);
    }

    [Test]
    public void A_picker_that_is_about_to_appear_does_not_follow_its_view_to_another_message()
    {
        using var chat = TestChat.Open("short");
        chat.Device.WaitUntil(() => chat.Transcript.Contains("NpcMessage Hi there!"));

        for (var line = 0; line < 60; line++)
        {
            chat.Screen.History.AppendMessageToHistory(new(MessageType.NpcMessage, $"Line {line}"));
            chat.Screen.Messages.JumpToEnd();
        }
        chat.Device.Wait(2);

        Assert.That(chat.Device.All<ChatPlayerEmoji>(), Is.Empty);
    }

    [Test]
    public void Starting_over_in_a_later_chapter_leaves_nothing_above_the_first()
    {
        using var game = Start(61, 500);
        var chat = TestChat.Open(game, "long").Listen();

        Game.ChatsManager.ResetChatHistory("long");
        chat.Listen().Screen.Messages.ScrollToIndex(0);
        game.Wait(2);

        Assert.That(chat.Screen.Messages.LastViewDataIndex, Is.EqualTo(60));
    }

    [Test]
    public void The_window_follows_changes_before_inside_and_after_it()
    {
        var (data, released) = (new DataViewProvider<int>(), new List<string>());
        var window = new DataViewProxy<int, string>(data, (number, _) => $"{number}", released.Add);
        data.AddFirst([.. Enumerable.Range(0, 10)]);
        window.Load(3, 6);

        data.AddFirst(-2, -1);
        data.AddLast(10);
        data.RemoveAny(number => number is 1 or 4 or 5 or 8);

        Assert.That(window.Views, Is.EqualTo(new[] { "3", "6" }));
        Assert.That((data[window.FirstIndex], data[window.LastIndex]), Is.EqualTo((3, 6)));
        Assert.That(released, Is.EquivalentTo(new[] { "4", "5" }));
    }

    static TestGame Start(params int[] messagesRead)
    {
        var game = TestGame.Start(new TestSetup { ExtraContent = TestChat.Content });
        TestChat.SetProgress("long", messagesRead);
        return game;
    }

    /// <summary>No row moves further than the fling carries it, and few have views.</summary>
    static void StepWithoutJump(TestGame game, ChatScrollController list)
    {
        var row = list.Views.Last(view => view.CanvasRect.Overlaps(list.CanvasRect));
        var (before, reach) = (row.Center.Y, Math.Abs(list.GetAll<ScrollView>().Single().Velocity) * Time.FrameSeconds);
        game.Host.Step();

        var (first, last) = list.VisibleRows!.Value;
        Assert.That(row.Center.Y, Is.EqualTo(before).Within(reach + 40), "springing back at the top takes up to 40");
        Assert.That(list.Views, Has.Count.AtMost(last - first + 21));
    }
}
