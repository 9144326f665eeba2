using Velvetine.Archives;

namespace Velvetine.Tests;

public sealed class ContentStartUpTests
{
    [Test]
    public void A_refused_download_is_warned_about_and_asked_for_again()
    {
        var config = new InternetTrafficPopupConfig { isEnabled = true, megabytesToDownload = 150.5f };
        using var game = TestGame.Start(new TestSetup { Sections = [config], WaitsForStart = false });

        game.Expect("Download");
        Assert.That(game.All<Text>().Select(text => text.PlainText), Has.One.Contains("150.5\u00A0MB"));
        game.Click("Cancel");
        game.Click("OK");
        Assert.That(Sent.Named(EventNames.BundlesLoadingStarted), Is.Empty);

        game.Click("Download");
        game.WaitForStart();
    }

    [Test]
    public void A_second_start_needs_no_download_and_keeps_its_style()
    {
        using var game = TestGame.Start();
        Assert.That(Sent.Named(EventNames.ContentStyleApplied), Has.Count.EqualTo(1));
        game.Settle();
        var downloads = game.CountRequests("cdn");

        game.Server.Refuses("cdn");
        game.Restart();
        game.Settle();
        Assert.That(game.CountRequests("cdn"), Is.EqualTo(downloads));
        Assert.That(Game.GameBalance.Characters.IsCharacterExist("mei"));
        Assert.That(Sent.Named(EventNames.ContentStyleApplied), Is.Empty);
        Assert.That(ContentStyleController.AppliedStyleIdStatic, Is.EqualTo("velvet"));
    }

    [Test]
    public void Damaged_cached_settings_are_replaced_without_a_word_to_the_player()
    {
        using var game = TestGame.Start();
        var file = Game.Platform.PathOf("_bundlesCache/" + BundlePathConstructor.GetCharactersSourceBundlePath());
        game.ExpectError("is damaged");

        game.Restart(meanwhile: () => File.WriteAllText(file, "rubbish"));
        Assert.That(Game.GameBalance.Characters.IsCharacterExist("mei"));
    }

    [Test]
    public void An_outdated_game_only_leads_to_the_store_page()
    {
        using var game = TestGame.Start();
        PublishSettings(game, "velvet", minimum: new(99, 0, 0));
        game.Restart(waitsForStart: false);

        game.Click("Update");
        game.Wait(Pointer.DoubleClickSeconds);
        game.Click("Update");
        Assert.That(Game.Platform.Links.Opened, Has.Count.EqualTo(2));
        Assert.That(Sent.Named(EventNames.CriticalClientVersionUpdateWarning), Has.Count.EqualTo(1));
        Assert.That(Game.Instance.LoadIfNeed().IsCompleted, Is.False);

        PublishSettings(game, "velvet", minimum: Version.FromString(Game.Platform.Device.AppVersion)!.Value);
        game.Restart();
    }

    [Test]
    public void Start_up_waits_for_a_style_and_sees_the_repair_at_the_next_try()
    {
        using var game = TestGame.Start(new TestSetup { WaitsForStart = false, Before = it => PublishSettings(it, "absent") });
        game.ExpectError("can't Load stylizedGameSettings");
        game.ExpectError("Can't reset style");

        game.Click("Write to us");
        game.ExpectGone("Write to us");
        game.Expect("Try again");
        Assert.That(Game.Platform.Links.Opened, Has.One.StartsWith("mailto:"));

        PublishSettings(game, "velvet");
        game.Click("Try again");
        game.WaitForStart();
    }

    [TestCase("de", "A:en,fr B:de", "A en")]
    [TestCase("de", "B:de A:en,fr", "B de")]
    [TestCase("de", "A:DE B:fr", null)]
    public void English_steps_in_style_by_style(string language, string styles, string? chosen)
    {
        var configurations = styles.Split(' ')
            .Select(style => new StyleConfigVO { styleId = style[..1], languages = [.. style[2..].Split(',')] });
        var found = ContentStyleController.FindSuitableConfiguration(configurations, language);
        Assert.That(found is var (id, code) ? $"{id} {code}" : null, Is.EqualTo(chosen));
    }

    static void PublishSettings(TestGame game, string style, Version minimum = default)
    {
        var styles = new StylesManifest { configurations = [new() { styleId = style, languages = ["en"] }] };
        game.Server.Publish(BundlePathConstructor.GameSettingsRoot,
            Asset.Text("styles_manifest", Json.Write(styles)),
            Asset.Text("critically_minimum_client_version", Json.Write(new { version = minimum })));
    }
}
