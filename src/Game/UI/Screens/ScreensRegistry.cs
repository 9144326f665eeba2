using System.Reflection;

namespace Velvetine;

/// <summary>The names by which lock rules, settings and events speak of a screen: its class's name without "VN".</summary>
public static class ScreenIds
{
    public const string StartGameScreen = nameof(StartGameScreen);
    public const string MainScreen = nameof(MainScreen);
    public const string WelcomeBonusScreen = nameof(WelcomeBonusScreen);
    public const string CharacterSelectionScreen = nameof(CharacterSelectionScreen);
    public const string ProfileScreen = nameof(ProfileScreen);
    public const string ChatScreen = nameof(ChatScreen);
    public const string StoreScreen = nameof(StoreScreen);
    public const string ActivitiesScreen = nameof(ActivitiesScreen);
    public const string BoosterInfoPopup = nameof(BoosterInfoPopup);
    public const string BoosterExpiredPopup = nameof(BoosterExpiredPopup);
}

/// <summary>Every screen of the game. A class joins by deriving from <see cref="BaseScreen"/>.</summary>
public static class ScreensRegistry
{
    static readonly HashSet<string> Ids = [.. typeof(ScreenIds).GetFields().Select(field => field.Name)];

    public static IReadOnlyList<Type> Classes => field ??= [
        .. typeof(BaseScreen).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(BaseScreen)) && !type.IsAbstract)
            .OrderBy(type => type.Name),
    ];

    /// <summary>Null for a screen without an id, which neither locks nor is locked.</summary>
    public static string? GetScreenId(Type screen) =>
        Ids.TryGetValue(screen.Name.EndsWith("VN") ? screen.Name[..^2] : screen.Name, out var id) ? id : null;

    public static Type GetClassById(string screenId) =>
        Classes.FirstOrDefault(type => GetScreenId(type) == screenId)
        ?? throw new KeyNotFoundException($"Not registered! {screenId}");

    /// <summary>Only for a screen that fills itself.</summary>
    public static BaseScreen Create(Type screen) =>
        screen.GetConstructor([])?.Invoke(BindingFlags.DoNotWrapExceptions, null, null, null) as BaseScreen
        ?? throw new ArgumentException($"{screen.Name} can't be made without its data", nameof(screen));
}
