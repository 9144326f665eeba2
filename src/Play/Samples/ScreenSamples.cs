using System.Reflection;

namespace Velvetine.Play;

/// <summary>
/// Sample data for the screens that need some. A sample is a static method that takes the game and returns the screen,
/// opened or not; each feature keeps its own in a file of this class.
/// </summary>
public static partial class ScreenSamples
{
    /// <summary>A quiet game with the settings that the screen's sample asks for.</summary>
    public static TestGame StartGameFor(Type screen, string language, bool isInWindow = false) => TestGame.Start(new TestSetup
    {
        Language = language,
        IsInWindow = isInWindow,
        Shipped = SampleOf(screen)?.GetCustomAttribute<ShippedAttribute>()?.Keys ?? [],
    });

    public static BaseScreen Open(Type screen, TestGame game)
    {
        var made = SampleOf(screen) is { } sample
            ? (BaseScreen?)sample.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [game], null)
                ?? throw new PlayException($"The sample of {screen.Name} finds no screen")
            : ScreensRegistry.Create(screen);
        return Game.ScreenManager.HasScreen(made) ? made : Game.ScreenManager.Show(made);
    }

    /// <summary>Writes a picture of each screen whose name holds the filter, in each language.</summary>
    public static void TakePictures(string folder, string filter = "")
    {
        foreach (var screen in Named(filter))
        {
            foreach (var language in new[] { "en", "de" })
            {
                using var game = StartGameFor(screen, language);
                game.Open(screen);
                game.Host.SavePicture(Path.Combine(folder, $"{screen.Name}.{language}.png"));
            }
        }
    }

    /// <summary>Opens a screen in a window, to be tried by hand. A part of its name is enough if no other holds it.</summary>
    public static void ShowInWindow(string name)
    {
        var found = Named(name);
        var screen = found.Find(it => it.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) ?? found switch
        {
            [var only] => only,
            [] => throw new LaunchException($"No screen is called {name}"),
            _ => throw new LaunchException($"{name} may be {string.Join(", ", found.Select(it => it.Name))}"),
        };
        using var game = StartGameFor(screen, "en", isInWindow: true);
        var shown = game.Open(screen);
        var main = SynchronizationContext.Current!;
        HotReload.Updated += () => main.Post(_ =>
        {
            Game.ScreenManager.CloseScreen(shown);
            shown = Open(screen, game);
        }, null);
        ((Window)game.Host).Run();
    }

    static List<Type> Named(string part) =>
        [.. ScreensRegistry.Classes.Where(it => it.Name.Contains(part, StringComparison.OrdinalIgnoreCase))];

    static MethodInfo? SampleOf(Type screen) =>
        typeof(ScreenSamples).GetMethods(BindingFlags.Static | BindingFlags.NonPublic).FirstOrDefault(method =>
            method.ReturnType == screen && method.GetParameters() is [{ ParameterType.Name: nameof(TestGame) }]);

    static UniversalPopUpView Universal(TestGame _) => UniversalPopUpView.Create(UniversalPopUpView.NoSubType).With(popup =>
        popup.ShowErrorPopupTwoButtons("txt_connection_error".Localize(), "cancel_button".Localize(), null,
            "btn_continue".Localize(), null, "title_warning".Localize(), enableCloseButton: true));

    static LostConnectionPopup LostConnection(TestGame _) => new(retry: () => { });

    /// <summary>Names the sections that a sample needs as they are shipped.</summary>
    [AttributeUsage(AttributeTargets.Method)]
    sealed class ShippedAttribute(params string[] keys) : Attribute
    {
        public string[] Keys => keys;
    }
}
