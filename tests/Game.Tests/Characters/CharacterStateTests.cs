using static Velvetine.CharacterState;
using static Velvetine.Tests.DeckSteps;

namespace Velvetine.Tests;

public sealed class CharacterStateTests
{
    const CharacterState Pending = CharacterState.PendingMatch;

    // From where, and then: dealt, liked, disliked, given a chat.
    [TestCase(InPool, InQueue, Pending, Disliked, Matched)]
    [TestCase(InQueue, InQueue, Pending, Disliked, Matched)]
    [TestCase(Disliked, InQueue, Pending, Disliked, Matched)]
    [TestCase(Pending, Pending, Pending, Pending, Matched)]
    [TestCase(Matched, Matched, Matched, Matched, Matched)]
    public void Nobody_is_in_two_places(CharacterState from, params CharacterState[] ends)
    {
        using var game = TestGame.Start(StartingWith());
        var ways = new OrderedDictionary<CharacterState, Action<CharacterInfo>>
        {
            [InQueue] = character => Deck.AddCharacterToTopQueue(character, isSaveBlindDate: true),
            [Pending] = Deck.LikeCharacter,
            [Disliked] = Deck.DislikeCharacter,
            [Matched] = Deck.CompleteMatch,
        };
        var people = Game.GameBalance.Characters.AllCharInfos().Where(it => it is { IsCommon: true, IsPlayable: true });
        foreach (var (character, way, end) in people.Zip(ways.Values, ends))
        {
            ways.GetValueOrDefault(from)?.Invoke(character);
            way(character);
            Assert.That(PlacesOf(character), Is.EqualTo(new[] { end }));
        }
    }

    [Test]
    public void Matches_that_an_older_version_has_put_back_into_the_deck_leave_it_at_the_start()
    {
        using var game = TestGame.Start(StartingWith("greta"));
        var (chat, match, cardless) = (Character("mei"), Character("tom"), Character("noah"));
        Deck.CompleteMatch(chat);
        Deck.LikeCharacter(match);
        Deck.LikeCharacter(cardless);
        var data = Game.Storage.GetOrNew<CharactersStoreData>();
        foreach (var id in new[] { chat.Id, match.Id })
        {
            data.charStates[id] = InQueue;
            data.charQueue.Insert(0, new() { Id = id });
        }
        data.charStates[cardless.Id] = InQueue;

        game.Restart();
        Assert.That(new[] { chat, match, cardless }.SelectMany(PlacesOf), Is.EqualTo(new[] { Matched, Pending, Pending }));
    }

    /// <summary>Wherever the game would find somebody.</summary>
    static IEnumerable<CharacterState> PlacesOf(CharacterInfo character) => new[]
    {
        (StateOf(character.Id), true),
        (InQueue, Deck.IsCharacterInQueue(character)),
        (Pending, Deck.IsPendingMatch(character)),
        (Matched, Game.ChatsManager.HasCharacterState(character.Id)),
        (Disliked, Deck.SwipeBackInfo == character),
    }.Where(place => place.Item2).Select(place => place.Item1).Distinct();
}
