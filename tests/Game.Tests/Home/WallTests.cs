using static Velvetine.Tests.DeckSteps;
using static Velvetine.Tests.Shopping;

namespace Velvetine.Tests;

public class WallTests
{
    static IEnumerable<string> Shown(TestGame game) => game.All<WallCharacterCard>().Select(card => card.Name);

    [Test]
    public void A_card_opens_its_offer_loses_its_mark_and_leaves_once_matched()
    {
        using var game = TestGame.Start();
        Game.Player.Gems = 350;
        Game.Storage.GetOrNew<PremiumCharactersManager.PremiumCharactersData>().ViewedCharacters!.Remove("leo");

        game.Click("characters_tab_premium");
        game.Expect("wall_new");
        game.Click("leo");
        game.Click("close");
        game.ExpectGone("wall_new");

        game.Click("leo");
        game.Click("premium_unlock");
        game.Click("close");
        Assert.That(Shown(game), Is.EquivalentTo(["amara", "arjun", "priya", "nadia", "marcus"]));

        Game.Player.SetPreferredGender(Gender.Female);
        Assert.That(Shown(game), Is.EquivalentTo(["amara", "priya", "nadia"]));

        Game.PremiumCharactersManager.GetCharacters().ToList().ForEach(Deck.CompleteMatch);
        game.Expect("wall_empty_title");
        MeetEverybody();
        game.Click("story_end_to_chats");
        game.Expect<ChatsTab>();
    }

    [Test]
    public void An_empty_wall_leads_back_to_the_deck_and_those_whom_another_language_brings_are_new()
    {
        using var content = new ScratchFolder();
        content.Write("characters/ivy/character.json", """
            { "sexTag": "female", "zodiac": "Leo", "characterType": "premium", "story": "noah", "picturesOf": "noah",
              "texts": { "en": { "name": "Ivy", "nameShort": "Ivy", "descriptionShort": "Hi", "descriptionLong": "Hello" } } }
            """);
        using var game = TestGame.Start(new TestSetup { Language = "de", ExtraContent = content.Path });
        game.Click("characters_tab_premium");
        Assert.That(Shown(game), Does.Contain("leo").And.Not.Contain("ivy"));

        Game.PremiumCharactersManager.GetCharacters().ToList().ForEach(Deck.CompleteMatch);
        game.Click("wall_empty_button");
        game.Expect<CharacterChooserTab>();

        Game.LocalizationManager.SetLanguage("en");
        game.Click("characters_tab_premium");
        game.Expect("wall_new");
        Assert.That(Shown(game), Is.EqualTo(["ivy"]));
    }

    [Test]
    public void No_caption_on_a_wall_is_cut([Values("en", "de")] string language)
    {
        using var game = TestGame.Start(new TestSetup { Language = language });
        var card = game.TopScreen!.Add(new WallCharacterCard().Pin(Align.Center));
        foreach (var character in Game.GameBalance.Characters.AllCharInfos().Where(it => it.IsSpecial))
        {
            card.Init(character);
            game.Settle();
            Assert.That(card.GetAll<Text>().Where(text => text.IsTruncated).Select(text => text.PlainText), Is.Empty);
        }
    }

    [TestCase(1678, new[] { 2, 2, 1 })]
    [TestCase(1679, new[] { 3, 2 })]
    public void Only_a_wide_wall_has_three_cards_in_a_row(float width, int[] sizes)
    {
        using var game = TestGame.Start();
        Deck.CompleteMatch(Character("leo"));

        var rows = new WallItemModelProvider(CharactersTabId.Premium).Get(WallTab.CharacterRowSize(width));
        Assert.That(rows.Skip(1).Select(row => row.Characters.Length), Is.EqualTo(sizes));
    }

    [Test]
    public void The_epic_wall_decodes_no_avatars_and_shows_a_vip_the_discount()
    {
        using var game = TestGame.Start();
        game.Click("characters_tab_epic");
        game.WaitUntil(() => game.All<WallCharacterCard>().All(card => card.Character!.Icon != null));
        Assert.That(Shown(game).Except(Queue).Select(id => Character(id).Avatar), Is.Not.Empty.And.All.Null);
        Assert.That(game.Sees("-20%"), Is.False);

        game.Buy(VipDay);
        game.CloseTopScreen();
        game.Expect("wall_discount_both");
        game.Expect("-20%");
    }
}
