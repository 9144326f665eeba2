namespace Velvetine;

/// <summary>Sets the figures of the progress to save against those of the progress to load.</summary>
public sealed class ProgressPopup : PopupScreen
{
    public ProgressPopup(Progress toSave, Progress toLoad) =>
        Children = [
            Ui.Popup(close: null, [
                Ui.PopupTitle("conflict_title"),
                Ui.Buttons([Side(toSave, "conflict_local"), Side(toLoad, "conflict_server")]),
            ]),
        ];

    public sealed record Progress(int Gems, int Chats, int Photos, Action? Chosen = null);

    Column Side(Progress progress, string buttonKey) => Ui.Column(Look.Gap, [
        ConflictStateView.Figures(progress.Gems, progress.Chats, progress.Photos),
        Ui.Button(buttonKey, () => Choose(progress)).Medium().Paying(),
    ]);

    void Choose(Progress progress)
    {
        CloseScreen();
        progress.Chosen?.Invoke();
    }
}
