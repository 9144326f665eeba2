namespace Velvetine.Tests;

public sealed class ContentThroughScreensTests
{
    [Test]
    public void After_every_chat_and_profile_no_bundle_is_held_that_was_not_before()
    {
        using var game = TestGame.Start();
        game.Click("nav_profile"); // the one tab that shows no character
        var before = HoldersAtRest(game);

        foreach (var character in Game.GameBalance.Characters.AllCharInfos().Where(it => it.IsPlayable))
        {
            Game.SwipesManager.CompleteMatch(character);
            var chat = TestChat.Open(game, character.Id).Listen();
            game.Click("ChatHeader/avatar");
            foreach (var tab in (string[])["character_photos", "character_voice", "character_dates"])
                game.Click(tab);
            game.CloseTopScreen();
            chat.Close();
            game.ExpectGone(nameof(ChatScreen));
        }
        game.Click("nav_chats");
        game.Settle();
        game.Click("nav_profile");

        Assert.That(HoldersAtRest(game), Is.SubsetOf(before));
    }

    [Test]
    public void Without_server_and_cache_a_chat_ends_in_the_connection_popup_and_the_list_stays_usable()
    {
        using var game = TestGame.Start();
        game.ExpectError("Get changed bundles request failed");
        game.ExpectError(NetworkException.NoInternetDescription);
        Game.SwipesManager.CompleteMatch(Character("mei"));
        game.Click("nav_chats");
        game.Settle();
        game.Server.Refuses();
        game.Wait(11);

        game.Click<OpenChatButton>();
        game.Expect("txt_connection_error".Localize());
        game.Click("yes");
        game.Server.Heal();
        game.Click<OpenChatButton>();
        game.Expect<ChatScreen>();
    }

    // A character's pictures stay for 20 seconds after their last user.
    static Dictionary<string, int> HoldersAtRest(TestGame game)
    {
        game.Settle();
        game.Pass(TimeSpan.FromSeconds(21));
        return Game.BundlesManager.CountHolders();
    }
}
