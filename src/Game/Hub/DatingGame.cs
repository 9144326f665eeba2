using System.Reflection;

namespace Velvetine;

/// <summary>The foundation's hub with every feature.</summary>
public sealed partial class DatingGame : Game
{
    /// <summary>For whoever looks through the game's classes: the foundation's and the features'.</summary>
    public static IReadOnlyList<Assembly> Assemblies { get; } = [typeof(Game).Assembly, typeof(DatingGame).Assembly];

    public static IEnumerable<Type> Types => Assemblies.SelectMany(it => it.GetTypes());

    public static Node CreateScene() => CreateScene(new DatingGame());

    public override Task<ConflictResolutionResult> ResolveConflictAsync(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict) =>
        ConflictResolver.ResolveConflictAsync(local, server, bindConflict);

    protected override void ShowLoading()
    {
        AnalyticsController.AddStandardParameters(StandardParameters.Build);
        UILayers.Navigation.Add(Add(new MainNavigationBar()));
        UILayers.Toasts.Add(Add(new ReminderRoot()));

        // Counters
        Add(new CountersManager());
        UILayers.Animation.Add(Add(new AnimationPopupBack()));

        // Testers' tools, which a player's game lacks
        if (CheatsManager.Init(Node) is { } cheats)
        {
            Add(cheats);
            Add(new LogManager(Platform.DataFolder)).InitOnAwake();
        }

        ScreenManager.Show(new InitialScreen());
    }

    protected override Task Prepare() => ChooseServerEnv.ShowAndWait();
}
