using Velvetine.Archives;

namespace Velvetine.Studio.Tests;

public class PackerTests
{
    [Test]
    public void The_shipped_content_has_no_mistakes() =>
        Assert.That(string.Join('\n', ContentCatalog.Read(ContentCatalog.ShippedFolder).Problems), Is.Empty);

    [TestCase("settings/game_settings", "styles_manifest", """[{"styleId":"velvet","languages":["en","de"]}]""")]
    [TestCase("settings/styles/velvet/game_settings", "characters_en", """{"groupId":"GroupA","chaptersAmount":1,""")]
    [TestCase("settings/styles/velvet/game_settings", "characters_en", "\"characterType\":2")]
    [TestCase("settings/styles/velvet/game_settings", "characters_de", """[],"dummyCharactersId":["mia"]""")]
    [TestCase("characters/mia/descriptions/de_character_info", null, "\"descriptionShort\":\"Pilotin\"")]
    [TestCase("characters/mia/styles/velvet/character_icons", "avatar", "portrait")]
    [TestCase("characters/mia/styles/velvet/photos/photo_manifest", null, """[{"photoId":"p1","isHot":true,"isFree":false}]""")]
    [TestCase("stories/groupa/chapters/en/1", "GroupA_CH01_EN", "sourceHash")]
    [TestCase("stories/groupa/manifests/1", null, """{"major":1,"minor":2,"patch":0},"chapterNumber":1,"photos":["p1"],""")]
    [TestCase("stories/groupa/manifests/1", null, """{"id":1,"sessionEntranceType":0},{"id":2,"sessionEntranceType":1}""")]
    [TestCase("stories/groupa/manifests/1", null, """[{"id":"Hello","languages":["en"]}],"isLastChapter":true""")]
    [TestCase("stories/groupa/manifests/cutscenes/styles/velvet/date", null, """["cafe"],"characterEmotions":["smile"]""")]
    [TestCase("stories/groupa/audio_messages/en/hello", "Hello", "hello")]
    [TestCase("graphics/backgrounds/styles/velvet/cafe", "cafe", "cafe")]
    public void Bundles_and_manifests_are_derived_from_the_sources(string id, string? asset, string expected)
    {
        using var content = TempFolder.WithContent();
        var catalog = ContentCatalog.Read(content.Path);
        using var bundle = BundleArchive.Open(catalog.Bundles[id].Pack());

        Assert.That(catalog.Problems, Is.Empty);
        Assert.That(bundle.ReadText(asset ?? bundle.AssetNames[0]), Does.Contain(expected));
    }

    [Test]
    public void A_changed_file_changes_only_its_bundle_and_file_times_change_none()
    {
        using var content = TempFolder.WithContent();
        var before = Hashes(content.Path);
        foreach (var file in Directory.GetFiles(content.Path, "*", SearchOption.AllDirectories))
            File.SetLastWriteTimeUtc(file, new(2011, 1, 1));
        Assert.That(Hashes(content.Path), Is.EqualTo(before));

        content.Write("characters/mia/photos/p1.webp", "retouched");
        Assert.That(Hashes(content.Path).Except(before).Select(bundle => bundle.Key),
            Is.EqualTo(new[] { "characters/mia/styles/velvet/photos/p1" }));
    }

    [TestCase("image=p1", "image=p2", "8: \"p2\" is missing in characters/mia/photos")]
    [TestCase("changeBG=cafe", "changeBG=moon", "24: \"moon\" is missing")]
    [TestCase("emotion=Smile", "emotion=sad", "26: \"sad\" is missing")]
    [TestCase("audio_message=Hello", "audio_message=hello", "11: \"hello\" is missing")]
    [TestCase("[ID s1_a Coffee?]", "[Coffee?]", "9: a choice is written")]
    [TestCase("[ID s1_a Coffee?]", "ID s1_a Coffee?", "9: a choice is written")]
    [TestCase("s1_b", "s1_a", "10: the choice id \"s1_a\" is used twice")]
    [TestCase("S01", "S03", "6: this session's knot must be called S01")]
    [TestCase("NPC: Look around.", "NPC:Look around.", "20: a line starts with")]
    [TestCase("NPC: Look around.", "Narrator: Later.", "20: the narrator")]
    [TestCase("NPC: Look around.", "NPC: Hi!", "7: this text occurs twice")]
    [TestCase("statusInactive=minutes:2", "statusOffline", "16: a session follows")]
    [TestCase("changeBG=cafe # duration=1", "duration=1 # changeBG=cafe", "24: changeBG must be the first")]
    [TestCase("DATE", "SCENE", "23: this must be the first line of a knot called DATE")]
    public void A_mistake_in_a_chapter_is_named_with_file_and_line(string right, string wrong, string problem)
    {
        using var content = TempFolder.WithContent();
        content.WriteChapter(1, TempFolder.Chapter.Replace(right, wrong));

        Assert.That($"{ContentCatalog.Read(content.Path).Problems.Single()}",
            Does.StartWith($"stories/GroupA/en/1.ink:{problem}"));
    }

    [TestCase("stories/GroupA/en/1.ink", TempFolder.Chapter + "\n", "1.json is missing or out of date")]
    [TestCase("stories/GroupA/en/2.ink", TempFolder.Chapter, "2.ink:6: this session's knot must be called S03")]
    [TestCase("stories/GroupA/en/3.ink", "", "2.ink comes next")]
    [TestCase("stories/GroupA/story.json", "{\n\"paidSesions\": [] }", "story.json:2:")]
    [TestCase("characters/ben/icon.webp", "", "characters/ben/character.json: is missing")]
    public void A_mistake_in_a_folder_laid_over_the_content_is_found(string file, string text, string problem)
    {
        using var content = TempFolder.WithContent();
        using var overlay = new TempFolder();
        overlay.Write(file, text);

        Assert.That(string.Join('\n', ContentCatalog.Read(content.Path, overlay.Path).Problems), Does.Contain(problem));
    }

    static Dictionary<string, string> Hashes(string folder) =>
        ContentCatalog.Read(folder).Bundles.Values.ToDictionary(bundle => bundle.Id, bundle => bundle.Hash);
}
