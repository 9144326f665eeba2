namespace Velvetine.Ink.Tests;

/// <summary>Repeats the transcripts that tools/ink/transcripts made with another player of the format.</summary>
public sealed class OracleTests
{
    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Oracle");

    static IEnumerable<string> Stories => Directory.GetFiles(Folder, "*.txt").Select(file => Path.GetFileName(file)[..^4]);

    [Test]
    public void A_story_plays_like_its_transcript([ValueSource(nameof(Stories))] string name, [Values] bool restoredAtEveryStep)
    {
        var json = File.ReadAllText(Path.Combine(Folder, $"{name}.json"));
        foreach (var play in File.ReadAllText(Path.Combine(Folder, $"{name}.txt")).TrimEnd().Split("\n\n"))
        {
            var expected = play.Split('\n');
            var answers = new Queue<int>(expected.Where(line => line[0] == '>').Select(line => int.Parse(line[2..])));
            Assert.That(Play(json, answers, restoredAtEveryStep), Is.EqualTo(expected));
        }
    }

    static IEnumerable<string> Play(string json, Queue<int> answers, bool restore)
    {
        var story = new Story(json);
        while (true)
        {
            while (story.CanContinue)
            {
                story.Continue();
                story = restore ? Restored(story, json) : story;
                yield return $"{Tagged(story.CurrentText, story.CurrentTags)} @{story.CurrentPath}";
            }
            foreach (var choice in story.CurrentChoices)
                yield return $"* {Tagged(choice.Text, choice.Tags)} @{choice.SourcePath}";
            if (!answers.TryDequeue(out var answer))
                yield break;

            yield return $"> {answer}";
            story.Choose(answer);
            story = restore ? Restored(story, json) : story;
        }
    }

    static Story Restored(Story story, string json)
    {
        var restored = new Story(json);
        restored.LoadState(story.SaveState());
        return restored;
    }

    static string Tagged(string text, IEnumerable<string> tags) => string.Join(" #", [$"\"{text}\"", .. tags]);
}
