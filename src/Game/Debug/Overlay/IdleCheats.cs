namespace Velvetine;

/// <summary>A menu whose controls are connected to nothing. They are shown greyed.</summary>
/// <param name="Fact">A line that the menu can tell all the same.</param>
sealed record IdleCheats(string Title, string[] Controls, Func<string>? Fact = null)
{
    public static IReadOnlyList<IdleCheats> All { get; } = [
        new("Achievements", [
            "Complete all", "Reset all", "Choose one", "Reset selected", "Complete its levels", "Complete its current level",
        ]),
        new("Actions", ["Fail the config loader", "Skip analytics threshold", "Web shop"]),
        new("Ad carousel", ["Number of claims", "Claim"]),
        new("Adverts", [
            "Validate integration", "Reset placements", "Show interstitial", "Show rewarded video", "Get offerwall currency",
            "Spend offerwall currency", "Award offerwall currency", "Add minutes before video", "Skip interstitial and reward",
            "Choose a placement", "Number of views", "Add views",
        ]),
        new("Chat", [
            "Group and chapters", "Character and state", "Relationship", "Chapter and session", "Load next chapter",
            "Relation points", "Session id", "Fast scroll", "Autotest", "Message numbers", "Debug scroll",
            "Disable Dialog Reward Screen",
        ]),
        new("Dating pass", ["Progress", "Add progress"]),
        new("Story autotest", ["Open panel", "Test all", "Test from selected", "Test selected", "Selected", "Speed"]),
        new("Console", ["Show console", "Keep console open"]),
        new("Mini games", [
            "Reset all", "Win current level", "Lose current level", "Choose one", "Reset selected", "Switch streak",
            "Win all levels", "Lose all levels", "Reset all levels",
        ], () => $"VIP for mini games: {HasVipSubscription}"),
        new("New content", ["New chapter", "New character", "Remove", "Clean"]),
        new("Share sheet", ["Create", "Add random text", "Add random address", "Add random image", "Add screenshot", "Show"]),
        new("Skip the start", [
            "Video", "Onboarding", "Onboarding and video", "Start bonus", "Character selection", "All",
        ], () => $"Session started: {Cheats.IsGameSessionStarted}"),
        new("Styles", ["Available styles", "Apply"]),
    ];

    static bool HasVipSubscription => Cheats.IsGameSessionStarted && MiniGamesManager.HasVipSubscription;

    public Node CreatePage() => Ui.Column(Look.Gap, [
        Ui.Grid(2, [.. Controls.Select(Greyed)]),
        CheatUi.Words(Fact ?? (() => "")),
    ]);

    static PlateButton Greyed(string control) => CheatUi.Button(control, () => { }).With(button => button.Interactable = false);
}
