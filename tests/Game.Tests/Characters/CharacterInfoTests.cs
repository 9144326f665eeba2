namespace Velvetine.Tests;

public sealed class CharacterInfoTests
{
    [TestCase(CharacterType.Premium, "story", "", "premium")]
    [TestCase(CharacterType.Premium, null, "", "common hot")]
    [TestCase(CharacterType.Epic, "story", "", "epic")]
    [TestCase(CharacterType.Epic, "story", "price_1", "ultimate")]
    [TestCase(CharacterType.Epic, null, "price_1", "common hot")]
    [TestCase(CharacterType.NotCharacter, "story", "", "common hot")]
    public void Only_a_character_with_a_story_is_special(CharacterType type, string? group, string tier, string kinds)
    {
        var c = new CharacterInfo(new() { characterType = type, epicPriceTier = tier, heatLevel = 3 }, group);
        (string Name, bool Holds)[] all =
            [("common", c.IsCommon), ("hot", c.IsHot), ("premium", c.IsPremium), ("epic", c.IsEpic), ("ultimate", c.IsUltimate)];
        Assert.That(all.Where(kind => kind.Holds).Select(kind => kind.Name), Is.EqualTo(kinds.Split(' ')));
    }

    [Test]
    public void Pictures_go_twenty_seconds_after_the_last_user()
    {
        using var game = TestGame.Start();
        var maeve = Character("maeve");
        game.Await(Task.WhenAll(maeve.Load("card"), maeve.Load("list")));
        var avatar = maeve.Avatar;

        maeve.Unload("card");
        game.Pass(TimeSpan.FromSeconds(30));
        maeve.Unload("list");
        game.Pass(TimeSpan.FromSeconds(19));
        var forgetful = new Node();
        game.Await(Task.WhenAll(maeve.Load("chat"), maeve.Load(forgetful)));
        game.Pass(TimeSpan.FromSeconds(30));
        Assert.That(maeve.Avatar, Is.Not.Null.And.SameAs(avatar));

        forgetful.Destroy();
        game.ExpectError("Destroyed users");
        maeve.Unload("chat");
        game.Wait(0.1);
        game.Pass(TimeSpan.FromSeconds(21));
        Assert.That((maeve.Avatar, maeve.CharName), Is.EqualTo(((Sprite?)null, "Maeve")));
        Assert.That(Game.BundlesManager.CountHolders().Keys, Has.None.Contains("maeve"));
    }

    [Test]
    public void Another_language_keeps_the_characters_and_changes_their_texts()
    {
        using var game = TestGame.Start();
        var greta = Character("greta");
        game.Await(greta.LoadLocalization());

        Game.LocalizationManager.SetLanguage("de");
        game.Await(greta.LoadLocalization());
        Assert.That(Character("greta"), Is.SameAs(greta));
        Assert.That(greta.DescShort, Does.StartWith("Imkerin"));

        game.Restart();
        Assert.That(Game.LocalizationManager.CurrentLanguageCode, Is.EqualTo("DE"));
    }

    [Test]
    public void Remote_ranks_go_before_the_contents_unless_they_name_nobody()
    {
        using var game = TestGame.Start();
        Game.Platform.RemoteConfig.Publish(new CharacterPrioritiesConfig
        {
            priorities = new() { premiumCharacterPriorities = ["nobody", "leo"], epicCharacterPriorities = ["nobody"] },
        });
        game.Restart();

        Assert.That((Character("leo").Priority, Character("amara").Priority), Is.EqualTo((1, 0)));
        Assert.That(Character("chloe").Priority, Is.GreaterThan(Character("vera").Priority));
    }
}
