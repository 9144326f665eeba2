namespace Velvetine;

/// <summary>Chooses the faces that a game is made of: people whom the player would like to meet, each in turn.</summary>
public sealed class MiniGameImagesManager
{
    readonly CharacterInfoDB _characters;
    readonly GenderPreferenceCharactersStorage _allWomen, _straightWomen, _allMen, _straightMen;

    public MiniGameImagesManager(CharacterInfoDB characters)
    {
        _characters = characters;
        var cast = characters.GetBiggestManifestCharacters().ToLookup(entry => entry.sexTag);
        _allWomen = new(cast[SexTags.Female]);
        _straightWomen = new(cast[SexTags.Female].Where(entry => !entry.isLgbt));
        _allMen = new(cast[SexTags.Male]);
        _straightMen = new(cast[SexTags.Male].Where(entry => !entry.isLgbt));
    }

    /// <summary>Nobody comes twice, as long as the cast is large enough.</summary>
    public List<CharacterInfo> GetRandomUniqueCharacters(int amount)
    {
        var pools = PoolsFor(Game.Player.PreferredGender, Game.Player.IsLgbtPreferred);
        Array.ForEach(pools, pool => pool.EnsureNextUniqueAmount(amount));

        var picks = Enumerable.Range(0, amount).Select(_ => pools.GetRandomElement()!.GetRandomCharacter());
        return [.. picks.Select(_characters.GetCharInfoForMiniGames)];
    }

    GenderPreferenceCharactersStorage[] PoolsFor(Gender gender, bool isLgbt)
    {
        var (women, men) = isLgbt ? (_allWomen, _allMen) : (_straightWomen, _straightMen);
        return gender switch
        {
            Gender.Female => [women],
            Gender.Male => [men],
            _ => [women, men],
        };
    }
}

/// <summary>A pool of faces. One that was picked waits until the others run short.</summary>
public sealed class GenderPreferenceCharactersStorage(IEnumerable<CharacterInfoVO> entries)
{
    readonly List<CharacterInfoVO> _available = [.. entries];
    readonly List<CharacterInfoVO> _cooldown = [];

    /// <summary>Called before a game's first pick, so that none of its own picks comes back.</summary>
    public void EnsureNextUniqueAmount(int amount)
    {
        if (_available.Count >= amount)
            return;
        _available.AddRange(_cooldown);
        _cooldown.Clear();
    }

    public CharacterInfoVO GetRandomCharacter()
    {
        EnsureNextUniqueAmount(1);
        var entry = _available.GetRandomElement() ?? throw new InvalidOperationException("The cast has nobody of this kind");
        _available.Remove(entry);
        _cooldown.Add(entry);
        return entry;
    }
}
