using Velvetine.Ink;

namespace Velvetine.Tests;

public sealed class StoryLineTests
{
    [TestCase("NPC: Hi there", "", StoryLineKind.Character, "Hi there")]
    [TestCase("NPC: Hi CMDR: hello", "", StoryLineKind.Character, "Hi CMDR: hello")]
    [TestCase("Player: &Sure", "", StoryLineKind.Player, "Sure")]
    [TestCase("Player:Sure", "", StoryLineKind.Player, "ure")]
    [TestCase("Mia: hello", "", StoryLineKind.Character, "hello")]
    [TestCase("Note: CMD", "pause=1", StoryLineKind.Character, "Note: CMD")]
    [TestCase("CMD", "", StoryLineKind.Character, "CMD")]
    [TestCase("CMD", "statusInactive=minutes:90", StoryLineKind.Service, "CMD")]
    [TestCase("CMD", "fillBar=a audio_message=b", StoryLineKind.Media, "CMD")]
    [TestCase(" ", "charEmoji=heart", StoryLineKind.Empty, "")]
    public void A_line_is_told_by_its_speaker_and_tags(string text, string tags, StoryLineKind kind, string spoken)
    {
        var line = StoryLine.Parse(text, tags.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        Assert.That((line.Kind, line.Text), Is.EqualTo((kind, spoken)));
    }

    [TestCase("ID c42 $price_1 Take me out", "c42", 69, "Take me out", true)]
    [TestCase("$price_2 &Without an id", null, 99, "Without an id", false)]
    [TestCase("IDK, maybe later", null, 0, "IDK, maybe later", false)]
    [TestCase("ID lonely", "lonely", 0, "", false)]
    public void An_answer_may_have_an_id_and_a_price(string text, string? id, int price, string answer, bool isPremium)
    {
        using var game = TestGame.Start();
        var choice = BaseChoicesParser.ParseText(text);
        Assert.That((choice.Id, choice.Price, choice.Answer, choice.IsPremium), Is.EqualTo((id, price, answer, isPremium)));
    }

    [Test]
    public void Emoji_arguments_name_their_points_by_key()
    {
        using var game = TestGame.Start();
        Assert.That(TagsUtil.TryParseEmoji("(smile,choose_right_emoji) (sad,unknown)", out var first, out var second));
        Assert.That((first, second), Is.EqualTo((new EmojiOption("smile", 10), new EmojiOption("sad", 0))));
        Assert.That(TagsUtil.TryParseEmoji("(smile,a)(,b)", out _, out _), Is.False);

        Assert.That(CharEmojiData.From(new(["charEmoji=heart"])), Is.EqualTo(new CharEmojiData("heart", "emoji_char")));
        Assert.That(CharEmojiData.From(new(["charEmoji= ,x"])), Is.Null);
    }

    [Test]
    public void Winding_forward_finds_a_cutscene_in_its_own_knot_and_gives_up_in_a_circle()
    {
        var story = new Story(TestChapters.Read("slips"));
        Assert.That(InkStoryUtil.TrySkipTillCutscene(story, "circle"));
        Assert.That(InkStoryUtil.SkipCutscene(story), Is.False);
        Assert.That(InkStoryUtil.TrySkipTillCutscene(story, "elsewhere"), Is.False);
    }

    [TestCase("The quay", "harbour")]
    [TestCase("Home", "living_room")]
    [TestCase("Surprise me", null)]
    public void The_place_of_a_date_is_the_one_that_was_agreed(string answer, string? place)
    {
        var story = new Story(TestChapters.Read("places"));
        story.Continue();
        story.Choose(story.CurrentChoices.Single(choice => choice.Text == answer).Index);
        InkStoryUtil.TrySkipTillCutscene(story, "places");
        Assert.That(InkStoryUtil.FindFirstBackground(story), Is.EqualTo(place));
        Assert.That(new MessageMetadata(story.CurrentTags)[MessageMetadata.CutsceneId], Is.EqualTo("places"));
    }
}
