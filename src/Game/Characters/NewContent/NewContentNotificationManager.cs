namespace Velvetine;

/// <summary>Finds what a content update brought, tells it once at start-up, and keeps it in the profile until the next.</summary>
public sealed class NewContentNotificationManager(Storage storage, GameBalance balance)
{
    const string LogChannel = nameof(NewContentNotificationManager);

    readonly NewContentNotificationConfig _config = balance.NewContentNotificationConfig;
    readonly CharacterInfoDB _characters = balance.Characters;
    NewContentNotificationManagerData _data = new();
    bool _isFirstTelling;

    public IReadOnlyList<string> NewLanguageCodes => News.newLanguageCodes;

    /// <summary>Like <see cref="NewChapters"/>, only those whom this player can play: a finished story never goes on.</summary>
    public List<CharacterInfo> NewCharacters => Playable(News.newCharacters);

    public List<CharacterInfo> NewChapters => Playable(News.newChapters);

    NewContentData News => _data.newContentData;

    public void Init(AppConfigLoader content)
    {
        if (!_config.enabled)
            return;

        _data = storage.GetOrNew<NewContentNotificationManagerData>();
        if (_data.isUntold)
            News.newCharacters.RemoveAll(HasMet);
        var news = CalculateNewContent(content);
        if (!HasAnythingToShow(news) || news.IsSameAs(News))
            return;

        _data.newContentData = _data.isUntold ? News.With(news) : news;
        _data.isUntold = true;
        storage.Save(); // the next start has nothing older to compare with
    }

    /// <summary>Until the popup has had its turn, however many starts that takes.</summary>
    public bool ShouldShowOnStartup() => _data.isUntold && ShouldShowInProfile();

    public bool ShouldShowInProfile() => HasAnythingToShow(News);

    /// <summary>The popup has come up.</summary>
    public void NoteTelling() => (_isFirstTelling, _data.isUntold) = (_data.isUntold, false);

    public BaseScreen? ShowPopupOnStartIfNeed() =>
        ShouldShowOnStartup() ? Game.ScreenManager.ShowUnasked(() => new NewContentNotificationPopup(), ShouldShowOnStartup) : null;

    public void GoToCard(string characterId)
    {
        var goal = News.newCharacters.Contains(characterId) ? "character" : "chapter";
        if (_characters.GetCharInfoById(characterId) is { } character)
            GoTo(character);
        else
            Tessel.LogError($"Unable to go to new {goal}, character not found, characterId = {characterId}", LogChannel);
    }

    /// <summary>Even somebody new may have been met before the news is read.</summary>
    void GoTo(CharacterInfo character)
    {
        if (Game.SwipesManager.IsPendingMatch(character))
            Game.MainNavigationBar.ToChats();
        else if (character.IsPlayable && Game.ChatsManager.HasCharacterState(character.Id))
            ChatScreen.LoadAndOpen(character, nameof(NewContentNotificationPopup)).Forget();
        else
            GoToDeck(character);
    }

    void GoToDeck(CharacterInfo character)
    {
        if (_config.topOfDeck && _isFirstTelling)
            Game.SwipesManager.AddCharacterToTopQueue(character, isSaveBlindDate: false);
        Game.MainNavigationBar.ToSwipes();
    }

    NewContentData CalculateNewContent(AppConfigLoader content)
    {
        var news = new NewContentData();
        if (content.PreviousAvailableLanguageCodes.Count > 0)
            news.newLanguageCodes.AddRange(content.AvailableLanguageCodes.Except(content.PreviousAvailableLanguageCodes));
        if (content is not { PreviousCharactersManifest: { } previous, CurrentCharactersManifest: { } current })
            return news;

        var before = CalculateManifestDigest(previous);
        foreach (var (id, chapters) in CalculateManifestDigest(current).Where(entry => IsShown(entry.Key)))
        {
            if (!before.TryGetValue(id, out var chaptersBefore))
                news.newCharacters.Add(id);
            else if (chapters > chaptersBefore)
                news.newChapters.Add(id);
        }
        return news;
    }

    /// <summary>The number of chapters of each character's story.</summary>
    static OrderedDictionary<string, int> CalculateManifestDigest(CharactersManifest manifest)
    {
        var digest = new OrderedDictionary<string, int>();
        foreach (var story in manifest.storiesManifest.charactersForStoriesId)
        {
            foreach (var id in story.charactersIds)
                digest[id] = story.chaptersAmount;
        }
        return digest;
    }

    static bool HasMet(string id) => Game.SwipesManager.TryGetCharacterState(id, out var state)
        && state is CharacterState.PendingMatch or CharacterState.Matched;

    bool IsShown(string id) =>
        _characters.GetCharInfoById(id) is { } character && !Game.SwipesManager.ShouldCharacterBeHidden(character);

    bool HasAnythingToShow(NewContentData news) =>
        news.newLanguageCodes.Count > 0 || Playable([.. news.newCharacters, .. news.newChapters]).Count > 0;

    List<CharacterInfo> Playable(List<string> ids) =>
    [
        .. ids.Select(_characters.GetCharInfoById).OfType<CharacterInfo>()
            .Where(character => character.IsPlayable && (!_config.matchGenderPreferences || character.MatchesPlayerPreference()))
            .Where(character => Game.ChatsManager.GetCharacterState(character) != ChatState.Completed),
    ];
}
