namespace Velvetine.Tests;

public class ProfileTabTests
{
    [TestCase(" <b>Sam ", "<b>Sam")]
    [TestCase("  ", "Robin")]
    [TestCase("\u200B\u3164", "Robin")]
    [TestCase("გ𝓐𠮷田👩‍🚀", "𠮷田👩‍🚀")]
    [TestCase("\u1106\u1175\u11AB", "민")]
    [TestCase("Sam\u2028uel", "Samuel")]
    [TestCase("Sam\uFFFEuel", "Samuel")]
    public void A_new_name_is_trimmed_and_saved_at_once_and_a_blank_one_refused(string typed, string kept)
    {
        using var game = OnProfile();
        game.Click<NameInputField>();
        game.Press(Key.SelectAll);
        game.Type(typed);
        game.Press(Key.Enter);
        Assert.That(game.Expect<NameInputField>().Label.PlainText, Is.EqualTo(kept));

        game.Kill();
        Assert.That(Game.Player.Name, Is.EqualTo(kept));
    }

    [Test]
    public void Escape_keeps_the_name_that_was_about_to_change()
    {
        using var game = OnProfile();
        game.Click<NameInputField>();
        game.Press(Key.SelectAll);
        game.Type("Sa");
        game.Press(Key.Escape);
        Assert.That((game.Expect<NameInputField>().Value, Game.Player.Name), Is.EqualTo(("Robin", "Robin")));
    }

    [Test]
    public void What_the_player_changes_is_kept()
    {
        using var game = OnProfile();
        game.Click("avatar");
        Assert.That((Game.MainNavigationBar.IsShown, game.Sees("profile_music")), Is.EqualTo((false, false)));
        string[] clicks = [
            "woman_3", "back", "zodiac", "zodiac_libra", "music", "profile_gender", "gender_male", "profile_done",
            "interests", "interest_travel", "interest_wine", "profile_done",
        ];
        Array.ForEach(clicks, game.Click);
        Assert.That(Game.MainNavigationBar.IsShown, Is.True);

        game.Restart();
        var player = Game.Player;
        Assert.That((player.CurrentAvatarId, player.Zodiacs, player.PreferredGender, player.IsBGMusicOn),
            Is.EqualTo(("woman_3", Zodiacs.Libra, Gender.Male, false)));
        Assert.That(player.Interests, Has.Length.EqualTo(5).And.Contains("interest_wine").And.No.Member("interest_travel"));
    }

    [Test]
    public void A_premium_avatar_leads_to_the_vip_screen_until_the_player_is_one()
    {
        using var game = OnProfile();
        game.Click("avatar");
        var premium = (Choice)game.Expect("man_6");
        game.Click(premium);
        Assert.That((Game.Player.CurrentAvatarId, premium.IsOn), Is.EqualTo(("man_1", false)));

        game.Expect<SubscriptionScreen>();
        game.Buy(Shopping.VipMonth);
        game.Expect<BoosterInfoPopup>();
        Game.ScreenManager.CloseScreensExceptMain();
        game.Click("avatar");
        game.Click("man_6");
        game.Click("back");
        Assert.That(new[] { "profile_vip_inactive", "profile_vip_active" }.Select(key => key.Localize()).Where(game.Sees),
            Is.Empty, "a month of VIP shows its end");
        game.Kill();
        Assert.That((Game.Player.CurrentAvatarId, Game.Player.LastFreeAvatarId), Is.EqualTo(("man_6", "man_1")));
    }

    [Test]
    public void A_profile_with_ids_that_no_longer_ship_opens_with_all_its_texts([Values("en", "de")] string language)
    {
        using var game = TestGame.Start(new TestSetup { Language = language });
        (Game.Player.CurrentAvatarId, Game.Player.Interests) = ("retired", ["interest_retired", "interest_art"]);
        game.Click("nav_profile");
        foreach (var page in new[] { "avatar", "zodiac", "interests", "profile_gender", "profile_language", "profile_account" })
        {
            game.Click(page);
            game.Settle();
            Assert.That(game.OverflowingTexts, Is.Empty, page);
            game.Click("back");
        }
        Assert.That(game.MissingTexts, Is.Empty);
    }

    static TestGame OnProfile()
    {
        var game = TestGame.Start();
        game.Click("nav_profile");
        return game;
    }
}
