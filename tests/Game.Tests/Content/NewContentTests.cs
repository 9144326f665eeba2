namespace Velvetine.Tests;

public sealed class NewContentTests
{
    static NewContentNotificationManager News => Game.NewContentNotificationManager;

    [Test]
    public void An_update_waits_to_be_told_once_and_then_stays_in_the_profile()
    {
        using var game = TestGame.Start();
        Assert.That(News.ShouldShowInProfile(), Is.False);

        Game.Player.SetPreferredGender(Gender.Female);
        game.UpdateContent(newCharacters: ["mei", "noah"], newChapters: [], newLanguage: "de");
        Assert.That(News.ShouldShowOnStartup());
        Assert.That(News.NewLanguageCodes, Is.EqualTo(["DE"]));
        Assert.That(News.NewCharacters.Select(character => character.Id), Is.EqualTo(["mei"]));

        game.Kill();
        Assert.That(News.ShouldShowOnStartup());
        News.ShowPopupOnStartIfNeed();
        game.Settle();
        game.Kill();
        Assert.That((News.ShouldShowOnStartup(), News.ShouldShowInProfile()), Is.EqualTo((false, true)));
    }

    [Test]
    public void The_card_at_start_up_puts_the_new_character_on_top_of_the_deck()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.UpdateContent(newCharacters: ["zoe"], newChapters: []);

        game.Click<NewContentCard>();
        game.Settle();
        Assert.That(Game.SwipesManager.GetCharsInQueue()[0].Id, Is.EqualTo("zoe"));
        Assert.That((News.ShouldShowOnStartup(), News.ShouldShowInProfile()), Is.EqualTo((false, true)));
    }

    [Test]
    public void Somebody_met_before_the_news_is_read_stays_out_of_the_deck_and_is_no_news_at_the_next_start()
    {
        using var game = TestGame.Start();
        game.UpdateContent(newCharacters: ["zoe"], newChapters: []);
        Game.SwipesManager.LikeCharacter(Character("zoe"));
        News.GoToCard("zoe");
        Assert.That((DeckSteps.StateOf("zoe"), Game.MainNavigationBar.CurrentState),
            Is.EqualTo((CharacterState.PendingMatch, NavigationState.Chats)));

        game.Restart();
        Assert.That(News.ShouldShowOnStartup(), Is.False);
    }

    [TestCase(true, typeof(ChatScreen))]
    [TestCase(false, typeof(MainScreenVN))]
    public void A_new_chapter_opens_its_chat_if_there_is_one(bool hasChat, Type screen)
    {
        using var game = TestGame.Start();
        if (hasChat)
            Game.SwipesManager.CompleteMatch(Character("mei"));
        game.UpdateContent(newCharacters: [], newChapters: ["mei"]);

        game.Click("nav_profile");
        game.Click("profile_news");
        game.Click<NewContentCard>();
        game.Wait(2);
        Assert.That(game.TopScreen, Is.TypeOf(screen));
        Assert.That(game.Sees(nameof(CharacterChooserTab)), Is.EqualTo(!hasChat));
    }

    [Test]
    public void A_new_language_leads_to_the_languages()
    {
        using var game = TestGame.Start(new TestSetup { ShowsStartPopups = true });
        game.UpdateContent(newCharacters: [], newChapters: [], newLanguage: "de");

        game.Click<NewContentCard>();
        game.Expect("language_de");
    }

    [Test]
    public void News_follow_the_players_preference()
    {
        using var game = TestGame.Start();
        Game.Player.SetPreferredGender(Gender.Female);
        game.UpdateContent(newCharacters: [], newChapters: ["mei"]);
        Assert.That(News.NewChapters.Select(character => character.Id), Is.EqualTo(["mei"]));

        News.NoteTelling();
        Game.Player.SetPreferredGender(Gender.Male);
        Assert.That(News.ShouldShowInProfile(), Is.False);
    }

    [Test]
    public void A_further_chapter_is_no_news_to_whoever_has_finished_the_story_until_they_start_over()
    {
        using var game = TestGame.Start();
        Game.SwipesManager.CompleteMatch(Character("mei"));
        Game.ChatsManager.SetNewChatStatus(Character("mei"), ChatState.Completed);
        game.UpdateContent(newCharacters: [], newChapters: ["mei", "noah"]);
        Assert.That(News.NewChapters.Select(character => character.Id), Is.EqualTo(["noah"]));

        Game.ChatsManager.ResetChatHistory("mei");
        Assert.That(News.NewChapters.Select(character => character.Id), Is.EquivalentTo(["mei", "noah"]));
    }

    [Test]
    public void Switched_off_it_tells_nothing()
    {
        using var game = TestGame.Start(new NewContentNotificationConfig { enabled = false });
        game.UpdateContent(newCharacters: [], newChapters: [], newLanguage: "de");
        Assert.That(News.ShouldShowInProfile(), Is.False);
    }
}
