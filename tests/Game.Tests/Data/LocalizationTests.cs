using Velvetine.Archives;

namespace Velvetine.Tests;

public class LocalizationTests
{
    [TestCase("de", "Frauen")]
    [TestCase("fr", "Women")]
    [TestCase("hi", "Women")]
    public void The_device_language_is_spoken_from_the_first_frame_if_the_game_has_it(string device, string text)
    {
        using var game = TestGame.Start(new TestSetup { Language = device, WaitsForStart = false });
        Assert.That("gender_female".Localize(), Is.EqualTo(text));

        game.WaitForStart();
        Assert.That("gender_female".Localize(), Is.EqualTo(text));
    }

    [TestCase("en", "6/3/2027", "1.5", "$4.99")]
    [TestCase("de", "03.06.2027", "1,5", "4,99\u00A0$")]
    public void Dates_decimals_and_prices_are_written_as_the_player_does(
        string language, string date, string number, string price)
    {
        using var game = TestGame.Start(new TestSetup { Language = language });
        Assert.That(TimerTexts.ValidUntil(new DateTime(2027, 6, 3).ToUniversalTime()), Does.EndWith(date));
        Assert.That(new LocPair("num", 1.5f).ApplyTo("${num}"), Is.EqualTo(number));
        Assert.That(Game.BankController.GetProduct(Shopping.SmallPack)?.Price, Is.EqualTo(price));
    }

    [Test]
    public void German_needs_a_confirmation_changes_hidden_texts_too_and_outlasts_a_restart()
    {
        using var game = TestGame.Start();
        var hidden = Game.UILayers.Screens.Add(Ui.Title("gender_female"));
        hidden.IsActive = false;
        Array.ForEach(["nav_profile", "profile_language", "Deutsch", "UniversalPopUpView/close"], game.Click);
        Assert.That(Game.LocalizationManager.CurrentLanguageCode, Is.EqualTo("EN"));

        game.Click("Deutsch");
        game.ClickOk();
        game.Settle();
        Assert.That(hidden.Value, Is.EqualTo("Frauen"));
        Assert.That(game.All<LanguageItem>().Select(item => item.IsOn), Is.EqualTo([false, true]));

        game.Kill();
        Array.ForEach(["nav_profile", "Sprache", "English"], game.Click);
        game.Kill();
        Assert.That("gender_female".Localize(), Is.EqualTo("Women"));
    }

    [Test]
    public void The_chosen_language_outlasts_wiped_preferences_and_is_not_written_back()
    {
        using var game = TestGame.Start();
        Game.LocalizationManager.SetLanguage("de");
        Preferences.ResetProfile();
        Assert.That("gender_female".Localize(), Is.EqualTo("Frauen"));
        Assert.That(AppPlayerPrefs.HasKey(LocalizationManager.AssetName), Is.False);
    }

    [Test]
    public void A_language_that_lost_its_content_gives_way_to_English_for_good()
    {
        using var game = TestGame.Start(new TestSetup { Language = "de" });
        var texts = Game.LocalizationManager;

        texts.AvailableLanguageCodes = ["EN", "FR"];
        texts.SetLanguage("fr");
        Assert.That(texts.CurrentLanguageCode, Is.EqualTo("EN"), "French has content but no texts");

        texts.AvailableLanguageCodes = ["EN", "DE"];
        Assert.That(texts.CurrentLanguageCode, Is.EqualTo("EN"));
    }

    [TestCase(0, "Ladies")]
    [TestCase(-1, "Women")]
    public void Downloaded_texts_count_unless_they_are_older(long newerBy, string text)
    {
        using var game = StartWithDownloaded(new() { ["gender_female"] = "Ladies" }, newerBy);
        Assert.That(("gender_female".Localize(), "gender_male".Localize()), Is.EqualTo((text, "Men")));
    }

    [TestCase("en", "12.5%")]
    [TestCase("de", "12,5\u202F%")]
    public void A_percentage_is_written_as_in_the_players_language(string language, string expected)
    {
        using var game = TestGame.Start(new TestSetup { Language = language });
        Assert.That(12.5f.AsPercent(), Is.EqualTo(expected));
    }

    [Test]
    public void Placeholders_are_filled_and_a_missing_text_shows_its_key_rather_than_English()
    {
        using var game = StartWithDownloaded(new() { ["score"] = "  ${n}:${n} ${other}" });
        Assert.That("score".Localize("n", 5), Is.EqualTo("5:5 ${other}"));

        game.ExpectError("for language code: DE");
        Game.LocalizationManager.SetLanguage("de");
        Assert.That("score".Localize("n", 5), Is.EqualTo("[score]"));
        Assert.That(game.MissingTexts, Is.EquivalentTo(["score"]));
    }

    [Test]
    public void An_override_swaps_the_text_and_reports_its_first_use()
    {
        using var game = TestGame.Start(new LocalizationOverridesConfig
        {
            keyOverrides = new() { ["EN"] = new() { ["interest_art"] = "interest_wine", ["interest_pets"] = "" } },
            keysForActivationEvents = new() { ["EN"] = ["interest_art", "interest_pets"] },
        });

        Assert.That(("interest_art".Localize(), "interest_pets".Localize()), Is.EqualTo(("Wine", "Pets")));
        Assert.That(Sent.Named(EventNames.LocalizationOverrideActivationEvent), Has.Count.EqualTo(1));
    }

    [TestCase(true, "one", new[] { 1, 21, 101, -1 })]
    [TestCase(true, "few", new[] { 2, 4, 22, 104 })]
    [TestCase(true, "many", new[] { 0, 5, 11, 12, 19, 111, int.MinValue })]
    [TestCase(false, "one", new[] { 1, -1 })]
    [TestCase(false, "many", new[] { 0, 2, 21 })]
    public void Plural_forms(bool isSlavic, string form, int[] counts) => Assert.That(
        counts.Select(count => new LocalizationManager().GetPluralizedKey("one", "few", "many", count, isSlavic)),
        Is.All.EqualTo(form));

    static TestGame StartWithDownloaded(Dictionary<string, string> english, long newerBy = 0)
    {
        var table = new LocalizationData
        {
            timestamp = LocalizationData.BuiltIn.timestamp + newerBy,
            translationDictionary = { ["EN"] = english },
        };
        var game = TestGame.Start(new TestSetup
        {
            Before = game => game.Server.Publish(
                LocalizationManager.BundlePath, [Asset.Text(LocalizationManager.AssetName, Json.Write(table))]),
        });
        game.Wait(1);
        return game;
    }
}
