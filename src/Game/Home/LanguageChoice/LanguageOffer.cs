namespace Velvetine;

/// <summary>What the content of one language holds for this player's preferences.</summary>
public sealed class LanguageOffer
{
    readonly StoryManifestVO[] _stories;
    readonly HashSet<string> _wanted;
    readonly IReadOnlyList<CharacterMatchVO> _matches;

    public LanguageOffer(CharactersManifest? manifest, IReadOnlyList<CharacterMatchVO> matches)
    {
        manifest ??= new();
        _stories = manifest.storiesManifest.charactersForStoriesId;
        _wanted = manifest.characters
            .Where(entry => new CharacterInfo(entry).MatchesPlayerPreference())
            .Select(entry => entry.id)
            .ToHashSet();
        _matches = matches;
    }

    public int CharactersCount => _wanted.Count;

    /// <summary>A character who plays two stories counts twice.</summary>
    public int PlayableCount => _stories.Sum(story => story.charactersIds.Count(_wanted.Contains));

    public int GroupsCount => PlayableStories.Count();

    /// <summary>The first match of each playable story that has one.</summary>
    public List<CharacterMatchVO> Matches => [.. PlayableStories.Select(MatchOf).OfType<CharacterMatchVO>()];

    IEnumerable<StoryManifestVO> PlayableStories => _stories.Where(story => story.charactersIds.Any(_wanted.Contains));

    public bool HasUnseenCharacters(IReadOnlySet<string> seen) => !_wanted.All(seen.Contains);

    /// <summary>The characters not yet seen whose story the player hasn't begun with somebody else.</summary>
    public int CountFresh(IReadOnlySet<string> seen) => _stories
        .Where(story => MatchOf(story) == null)
        .Sum(story => story.charactersIds.Count(id => _wanted.Contains(id) && !seen.Contains(id)));

    CharacterMatchVO? MatchOf(StoryManifestVO story) => _matches.FirstOrDefault(match => match.groupId == story.groupId);
}
