namespace Velvetine;

/// <summary>The first of two questions before a profile is deleted. Going on takes a tick.</summary>
public sealed class DeleteDataFirstPopup : PopupScreen
{
    readonly PlateButton _proceed;

    public DeleteDataFirstPopup()
    {
        Children = [
            Ui.Popup(CloseScreen, [
                Ui.Sign(Icons.Trash),
                Ui.PopupTitle("delete_acc_title"),
                Ui.PopupBody("delete_acc_warning"),
                Ui.Space(4),
                Ui.Plate(Tone.Paper2, Ui.Row(Look.Gap, [
                    Ui.Label("delete_acc_toggle").Grow(),
                    new Switch(SetProceedButtonActive).Named("confirmation"),
                ]), (36, 28)),
                Ui.Buttons([_proceed = Ui.Button("delete_acc_proceed", OnProceedClick)]),
            ]),
        ];
        SetProceedButtonActive(false);
    }

    void SetProceedButtonActive(bool isActive) => _proceed.Interactable = isActive;

    void OnProceedClick()
    {
        CloseScreen();
        Game.ScreenManager.CreateScreen<DeleteDataSecondPopup>();
    }
}
