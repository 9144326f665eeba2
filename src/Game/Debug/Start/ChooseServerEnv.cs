namespace Velvetine;

/// <summary>Lists the server environments before start-up. This build is fixed to one, so the choice changes nothing.</summary>
public sealed class ChooseServerEnv : PopupScreen
{
    readonly Text _localConfigs = CheatUi.Words("Files in the data folder's remote-config replace the shipped settings.");

    public ChooseServerEnv() => Children = [
        Ui.Popup(close: null, [
            Ui.PopupTitle().Showing("Server"),
            Choices(Enum.GetValues<ServerEnvironmentName>(), ServerEnvironment.Name),
            Choices(["Bundle", "Code"], "Bundle"),
            CheatUi.Button("Local configs", () => _localConfigs.IsActive = true),
            _localConfigs.Hidden(),
            Ui.Button("", CloseScreen).Showing("Confirm"),
        ]),
    ];

    /// <summary>Opens only if its switch is set, and not again after a reload.</summary>
    public static async Task ShowAndWait()
    {
        if (!Game.Platform.Debug.ChoosesEnvironment)
            return;

        Game.Platform.Debug = Game.Platform.Debug with { ChoosesEnvironment = false };
        await Game.ScreenManager.Show(new ChooseServerEnv()).ClosedAsync;
    }

    static Plate Choices<T>(T[] options, T first) => Ui.Plate(Tone.Room, CheatUi.Choices(options, first, _ => { }), Look.Gap);
}
