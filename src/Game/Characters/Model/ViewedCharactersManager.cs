namespace Velvetine;

/// <summary>Remembers which characters of one family the player has seen, so that later arrivals can be marked as new.</summary>
public sealed class ViewedCharactersManager(IViewedCharactersKeeper keeper, IViewedCharactersProvider provider)
{
    const string LogChannel = nameof(ViewedCharactersManager);

    public event Action? OnViewedCharactersChanged;

    /// <summary>Everybody on offer counts as seen, once the preferred gender has decided who that is.</summary>
    public void TryFillViewedCharacters()
    {
        if (Game.Player.PreferredGender == Gender.None)
            Game.Player.OnPreferredGenderChanged += FillCharacters;
        else
            FillCharacters(Game.Player.PreferredGender);
    }

    public bool IsViewed(CharacterInfo character) => ViewedSetFor(character)?.Contains(character.Id) ?? false;

    public void MarkAsViewed(CharacterInfo character)
    {
        if (ViewedSetFor(character) is not { } viewed)
            return;
        viewed.Add(character.Id);
        OnViewedCharactersChanged.RaiseGuarded();
    }

    void FillCharacters(Gender preferred)
    {
        if (preferred == Gender.None || keeper.ViewedCharacters is not null)
            return;
        keeper.ViewedCharacters = [.. provider.GetCharacters().Select(character => character.Id)];
        OnViewedCharactersChanged.RaiseGuarded();
    }

    HashSet<string>? ViewedSetFor(CharacterInfo character)
    {
        if (!provider.IsValid(character))
            return null;
        if (keeper.ViewedCharacters is null)
            Tessel.LogError("ViewedCharacters is null filled on init", LogChannel);
        return keeper.ViewedCharacters;
    }
}

/// <summary>A saved record that holds the ids of the seen characters; null until the first fill.</summary>
public interface IViewedCharactersKeeper
{
    HashSet<string>? ViewedCharacters { get; set; }
}

/// <summary>Knows one family of characters.</summary>
public interface IViewedCharactersProvider
{
    /// <summary>Those of the family that are on offer now.</summary>
    IEnumerable<CharacterInfo> GetCharacters();

    bool IsValid(CharacterInfo character);
}
