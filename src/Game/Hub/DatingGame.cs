namespace Velvetine;

/// <summary>The foundation's hub with every feature.</summary>
public sealed partial class DatingGame : Game
{
    public static Node CreateScene() => CreateScene(new DatingGame());

    public override Task<ConflictResolutionResult> DecideConflict(
        SsaRestLongUserState local, SsaRestLongUserState server, bool bindConflict) =>
        ConflictResolver.Decide(local, server, bindConflict);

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
