namespace Velvetine;

/// <summary>A chat on its way to the screen. It counts as loading until this is disposed, and is timed until it opens.</summary>
/// <param name="source">What analytics calls the place that the player comes from; null leaves the load unmeasured.</param>
public sealed class ChatOpening(CharacterInfo character, string? source) : IDisposable
{
    readonly IDisposable _loading = Game.ChatsManager.RegisterChatLoading();
    readonly TimeMarkerHandler? _marker = source is null ? null : Game.TimeMarkerManager.StartMarkerAtChatOpen(character, source);

    /// <summary>For a match whose chat may begin with this. One that is running already stays as it is.</summary>
    /// <param name="place">What analytics calls the place where a blind date is accepted.</param>
    public void CompleteMatch(string place)
    {
        var isBlindDate = Game.SwipesManager.IsBlindDateByCharId(character.Id);
        if (isBlindDate)
            Game.AnalyticsController.SendEvent(EventNames.BlindDateEnter, ParameterNames.Source, place);
        if (!Game.SwipesManager.IsMatchCompleted(character))
            Game.SwipesManager.CompleteMatch(character);
        if (isBlindDate)
            Game.ChatsManager.NoteBlindDate(character);
    }

    /// <summary>Null when that failed; the player has been told why.</summary>
    public async Task<ChatContent?> Load()
    {
        var content = await Game.ChatContentLoader.LoadLastChapterContent(character, Game.Instance.GetCancellationToken());
        if (content is null)
            _marker?.Cancel();
        return content;
    }

    /// <summary>Null when another screen forbids the chat.</summary>
    public ChatScreen? Open(ChatContent content, bool selectThemeMode = false)
    {
        var screen = ChatScreen.Open(character, content.Bundles, selectThemeMode);
        _marker?.Finish();
        return screen;
    }

    public void Dispose() => _loading.Dispose();
}
