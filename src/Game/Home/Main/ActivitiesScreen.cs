namespace Velvetine;

/// <summary>The home of quests and games.</summary>
public sealed class ActivitiesScreen : BaseScreen
{
    public ActivitiesScreen() => Children = [
        Ui.Header("nav_activities"),
        Ui.EmptyState(Ui.Face("amara"), "activities_empty_title", "activities_empty_desc",
            Ui.Button("activities_empty_button", () => Game.MainNavigationBar.ToSwipes()).Sized(640)),
    ];
}
