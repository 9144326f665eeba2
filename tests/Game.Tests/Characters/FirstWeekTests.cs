using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

public class FirstWeekTests
{
    /// <summary>A few in every run; FIRST_WEEK_SEEDS asks for more.</summary>
    static IEnumerable<int> Seeds =>
        Enumerable.Range(1, int.TryParse(Environment.GetEnvironmentVariable("FIRST_WEEK_SEEDS"), out var count) ? count : 1);

    [Test]
    public void Who_comes_once_a_day_and_never_pays_keeps_meeting_new_people(
        [ValueSource(nameof(Seeds))] int seed, [Values("en", "de")] string language,
        [Values(Gender.Female, Gender.Male)] Gender preferred)
    {
        using var game = TestGame.Start(new TestSetup { Seed = seed, Language = language, IsQuiet = false, Likes = preferred });
        List<List<CharacterInfo>> days = [SwipeThroughTheDeck()];
        while (days.Count < 6)
        {
            game.Restart(after: TimeSpan.FromDays(1));
            game.Wait(2);
            days.Add(SwipeThroughTheDeck());
        }

        var passersBy = days.Take(5).SelectMany(day => day).Where(person => !person.IsPlayable);
        Assert.That(days[0].Count(HasFreeStory), Is.AtLeast(4));
        Assert.That(days.TrueForAll(day => day.Exists(HasFreeStory)));
        Assert.That(passersBy.Select(person => person.Id), Is.Unique);
    }

    static bool HasFreeStory(CharacterInfo person) => person is { IsCommon: true, IsPlayable: true };

    static List<CharacterInfo> SwipeThroughTheDeck()
    {
        var cards = Deck.GetCharsInQueue();
        foreach (var card in cards)
        {
            if (card is CharacterInfo person && HasFreeStory(person))
                Deck.TryLikeCurrentCharacter();
            else
                Deck.DislikeCharacter(card);
        }
        return [.. cards.OfType<CharacterInfo>()];
    }
}
