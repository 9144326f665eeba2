using System.Text.RegularExpressions;

namespace Velvetine.Tests;

public class ShippedTextsTests
{
    static Dictionary<string, Dictionary<string, string>> Languages => LocalizationData.BuiltIn.translationDictionary;

    [Test]
    public void Every_language_has_every_key_with_the_same_placeholders()
    {
        var english = Outline(Languages["EN"]);
        foreach (var (code, texts) in Languages)
        {
            Assert.That(english.Except(Outline(texts)), Is.Empty, $"missing in {code}");
            Assert.That(Outline(texts).Except(english), Is.Empty, $"only in {code}");
        }
    }

    [Test]
    public void German_sets_percent_signs_apart_without_letting_a_line_end_there() => Assert.That(
        Languages["DE"].Values.Where(text => Regex.IsMatch(text, @"(?<![\u202F]|<size=\d+)%")), Is.Empty);

    [TestCase("EN")]
    [TestCase("DE")]
    public void No_line_ends_between_a_number_and_its_unit(string language) => Assert.That(Languages[language].Values
        .Where(text => Regex.IsMatch(text, @"(^|\}) (d|h|min|s|MB|T\.|Std\.|Min\.|Sek\.)(?!\w)")), Is.Empty);

    [Test]
    public void No_key_stands_in_two_files()
    {
        var duplicates = Resources.List(LocalizationData.BuiltInFolder, "*.en.json")
            .SelectMany(path => Json.Members(Resources.ReadText(path)).Keys, (path, key) => (path, key))
            .GroupBy(entry => entry.key, entry => Path.GetFileName(entry.path))
            .Where(files => files.Count() > 1);
        Assert.That(duplicates.Select(files => $"{files.Key}: {string.Join(", ", files)}"), Is.Empty);
    }

    [Test]
    public void Every_interest_has_a_text_and_an_emoji_and_every_avatar_a_picture()
    {
        var config = new PlayerConfigReader();
        var avatars = config.GetFreeAvatarDataList().Concat(config.GetPremiumAvatarDataList());

        Assert.That(config.GetPlayerInterests(), Is.SubsetOf(Languages["EN"].Keys));
        Assert.That(config.GetPlayerInterests().Select(config.GetEmojiByInterestID), Is.SubsetOf(GameEmojiToUnicode.Emoji.Keys));
        Assert.That(avatars.Where(avatar => !Resources.Exists(avatar.Picture)), Is.Empty);
    }

    static List<string> Outline(Dictionary<string, string> texts) =>
    [
        .. texts.Select(text =>
            text.Key + string.Concat(Regex.Matches(text.Value, @"\$\{\w+\}").Select(match => match.Value).Distinct().Order())),
    ];
}
