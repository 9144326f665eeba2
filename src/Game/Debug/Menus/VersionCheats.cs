namespace Velvetine;

/// <summary>What a tester puts into a report. It also works when start-up is stuck.</summary>
public sealed class VersionCheats : CheatMenu
{
    public VersionCheats() => Children = [
        CheatUi.Words($"Build: {ApplicationVersion.Label}"),
        CheatUi.Words(() => $"User id: {UserId}"),
        CheatUi.Button("Copy user id", () => Keyboard.Clipboard = UserId),
        CheatUi.Button("Copy log", () => Game.LogManager?.CopyToClipboard()),
        CheatUi.Button("Clear log", () => Game.LogManager?.Clear()),
    ];

    static string UserId => Game.Find<MetadataStorage>()?.userId ?? "";
}
