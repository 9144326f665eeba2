namespace Velvetine.Tests;

[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class LanguageProposalTests : IDisposable
{
    const string EnglishOnlyCharacter = """
        { "sexTag": "female", "zodiac": "Leo", "story": "noah", "picturesOf": "noah",
          "texts": { "en": { "name": "Ivy", "nameShort": "Ivy", "descriptionShort": "Hi", "descriptionLong": "Hello" } } }
        """;

    readonly ScratchFolder _content = new();

    static int Proposals => Sent.Named(EventNames.ChangeLanguagePopup).Count;

    static string TopCard => Game.SwipesManager.GetCharsInQueue()[0].Id;

    public void Dispose() => _content.Dispose();

    [Test]
    public void Turning_down_the_last_unseen_card_leads_to_the_picker_once()
    {
        using var game = StartWithUnseenCards("de", 2);
        Dislike(game);
        Assert.That(Proposals, Is.Zero, "one card is still unseen");

        Dislike(game);
        Assert.That(Sent.Named(EventNames.ChangeLanguagePopup).Single()["unique_playable_characters_count_en"], Is.EqualTo("1"));
        game.Click("language_switch_yes");
        game.Expect<LanguagesDropdown>();

        game.Restart();
        Dislike(game);
        Assert.That(Proposals, Is.Zero);
    }

    [TestCase("de", 1)]
    [TestCase("en", 0)]
    public void A_match_never_proposes_but_the_next_dislike_does(string language, int proposals)
    {
        using var game = StartWithUnseenCards(language, 1);
        game.Click("card_like");
        game.Expect<BaseMatchScreen>();
        game.CloseTopScreen();
        Assert.That(Proposals, Is.Zero);

        Dislike(game);
        Assert.That(Proposals, Is.EqualTo(proposals));
    }

    [Test]
    public void Whoever_was_only_passing_by_is_new_in_the_language_that_has_their_story()
    {
        using var game = TestGame.Start(
            new TestSetup { Language = "de", ExtraContent = TestChat.Content, Sections = [DeckSteps.StartingWith("long")] });
        string[] speakOnlyEnglish = ["named", "staged"];
        var everybody = Game.GameBalance.Characters.AllCharInfos().Select(character => character.Id).Concat(speakOnlyEnglish);
        Game.Storage.GetOrNew<LanguageChangeProposalManagerData>().seenCharacters.UnionWith(everybody.Except(["long"]));
        Dislike(game);
        Assert.That(Sent.Named(EventNames.ChangeLanguagePopup).Single()["unique_playable_characters_count_en"], Is.EqualTo("1"));
    }

    [Test]
    public void A_story_that_goes_on_only_in_English_proposes_it_until_the_player_has_had_enough()
    {
        using var chat = TestChat.Open("abroad", setup: new() { Language = "de" });
        var game = chat.Device;
        Game.ChatsManager.SetNewChatStatus(chat.Character, ChatState.Offline);

        chat.CloseAndReopen();
        game.Click("dont_show_again");
        game.Click("language_switch_yes");
        game.Expect<LanguagesDropdown>();
        Assert.That(Game.ScreenManager.HasScreen<ChatScreen>(), Is.False);

        chat.Reopen();
        game.Settle();
        Assert.That(Proposals, Is.EqualTo(1));
    }

    /// <summary>The player has seen everybody but the first cards of the deck and one who speaks only English.</summary>
    TestGame StartWithUnseenCards(string language, int count)
    {
        _content.Write("characters/ivy/character.json", EnglishOnlyCharacter);
        var game = TestGame.Start(new TestSetup { Language = language, ExtraContent = _content.Path });
        var unseen = Game.SwipesManager.GetCharsInQueue().Take(count).Select(card => card.Id).Append("ivy");
        var everybody = Game.GameBalance.Characters.AllCharInfos().Select(character => character.Id);
        Game.Storage.GetOrNew<LanguageChangeProposalManagerData>().seenCharacters.UnionWith(everybody.Except(unseen));
        return game;
    }

    static void Dislike(TestGame game)
    {
        var card = TopCard;
        game.Click("card_dislike");
        game.WaitUntil(() => Game.SwipesManager.LastShowedCharacter?.Id == card, "the verdict");
        game.Settle();
    }
}
