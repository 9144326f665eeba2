using System.Reflection;

namespace Velvetine;

/// <summary>Every screen of the game. A class joins by deriving from <see cref="BaseScreen"/>.</summary>
public static class ScreensRegistry
{
    public static IReadOnlyList<Type> Classes => field ??= [
        .. DatingGame.Types.Where(type => type.IsSubclassOf(typeof(BaseScreen)) && !type.IsAbstract)
            .OrderBy(type => type.Name),
    ];

    public static Type GetClassById(string screenId) =>
        Classes.FirstOrDefault(type => BaseScreen.GetScreenId(type) == screenId)
        ?? throw new KeyNotFoundException($"Not registered! {screenId}");

    /// <summary>Only for a screen that fills itself.</summary>
    public static BaseScreen Create(Type screen) =>
        screen.GetConstructor([])?.Invoke(BindingFlags.DoNotWrapExceptions, null, null, null) as BaseScreen
        ?? throw new ArgumentException($"{screen.Name} can't be made without its data", nameof(screen));

    extension(ScreenManager screens)
    {
        /// <summary>Without asking the lock rules.</summary>
        public BaseScreen CreateScreen(Type type) => screens.Show(Create(type));

        public BaseScreen CreateScreen(string screenId) => screens.CreateScreen(GetClassById(screenId));
    }
}
