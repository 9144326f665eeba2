namespace Velvetine.Tests;

public sealed class ChatReopeningTests
{
    [Test]
    public void A_reply_gives_its_points_once_whenever_the_game_ends([Values] bool isStillTyping, [Values] bool isKilled)
    {
        using var chat = TestChat.Open("named").Listen();
        var before = Points();
        chat.Device.Click(chat.Answers[0]);
        chat.Device.WaitUntil(() => chat.Screen.Runner.SaveManager.LastMessageText == "I knew it.");
        Game.Instance.SaveAllToStorage();
        if (!isStillTyping)
            chat.Listen();

        Game.Storage.Save();
        if (isKilled)
            chat.Device.Kill();
        else
            chat.Device.Restart();
        chat.Reopen().Listen();
        Assert.That(Points() - before, Is.EqualTo(Game.GameBalance.ChatBalance.GetValue("choose_right_emoji")).And.Positive);

        float Points() => Game.ChatsManager.GetCharProgress(chat.Character);
    }

    [Test]
    public void A_reaction_gives_its_points_once([Values] bool isKilled)
    {
        using var chat = TestChat.Open("short").Answer("Hey!");
        chat.Device.Click(chat.Answers[0]);
        if (isKilled)
            chat.Device.Kill();
        else
            chat.Listen().Device.Restart();

        chat.Reopen().Listen();
        Assert.That(Game.ChatsManager.GetCharProgress(chat.Character), Is.EqualTo(5));
    }

    [Test]
    public void A_line_that_holds_the_players_name_keeps_its_picker_under_a_new_one()
    {
        using var chat = TestChat.Open("named").Listen();
        Game.Player.Name = "Kim";
        var history = chat.CloseAndReopen().Screen.History;
        Assert.That(history.GetDynamicEmojiDataById("Hi Kim!")?.emojiChoiceArguments, Is.Not.Null);
    }
}
