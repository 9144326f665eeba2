using System.Reflection;

namespace Velvetine;

/// <summary>Every screen of the game. A class joins by deriving from <see cref="BaseScreen"/>.</summary>
public static class ScreensRegistry
{
    public static IReadOnlyList<Type> Classes => field ??= [
        .. typeof(BaseScreen).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(BaseScreen)) && !type.IsAbstract)
            .OrderBy(type => type.Name),
    ];

    /// <summary>The name by which lock rules, settings and events speak of a screen: its class's name without "VN".</summary>
    public static string GetScreenId(Type screen) => screen.Name.EndsWith("VN") ? screen.Name[..^2] : screen.Name;

    public static Type GetClassById(string screenId) =>
        Classes.FirstOrDefault(type => GetScreenId(type) == screenId)
        ?? throw new KeyNotFoundException($"Not registered! {screenId}");

    /// <summary>Only for a screen that fills itself.</summary>
    public static BaseScreen Create(Type screen) =>
        screen.GetConstructor([])?.Invoke(BindingFlags.DoNotWrapExceptions, null, null, null) as BaseScreen
        ?? throw new ArgumentException($"{screen.Name} can't be made without its data", nameof(screen));
}
