namespace Velvetine;

/// <summary>The last question, after a countdown. A yes deletes the profile on the server and then on this device.</summary>
public sealed class DeleteDataSecondPopup : PopupScreen
{
    const float CountdownSeconds = 5;

    readonly MinFillValueProgressBar _countdown;
    readonly PlateButton _confirm;

    public DeleteDataSecondPopup() => Children = [
        Ui.Popup(CloseScreenAndSendCancelled, [
            Ui.Sign(Icons.HeartBreak),
            Ui.PopupTitle("delete_acc_confirm_title"),
            Ui.PopupBody("delete_acc_confirm_body"),
            Ui.Space(4),
            _countdown = new MinFillValueProgressBar(),
            Ui.Buttons([
                _confirm = Ui.QuietButton("", () => DeleteData().Forget()).Paying().Named("confirm"),
                Ui.Button("delete_acc_keep", CloseScreenAndSendCancelled),
            ]),
        ]),
    ];

    protected override void OnEnable() => StartRoutine(CountDown());

    IEnumerator CountDown()
    {
        _confirm.Interactable = false;
        var start = Time.Now;
        while (Time.Now - start < CountdownSeconds)
        {
            var elapsed = Time.Now - start;
            _countdown.SetValues((float)elapsed, CountdownSeconds);
            _confirm.Label.Localize("delete_acc_timer", "seconds", Math.Ceiling(CountdownSeconds - elapsed));
            yield return null;
        }
        _countdown.SetValues(CountdownSeconds, CountdownSeconds);
        _confirm.Label.Localize("delete_btn");
        _confirm.Interactable = true;
    }

    void CloseScreenAndSendCancelled()
    {
        CloseScreen();
        SendEvent("cancelled");
    }

    async Task DeleteData()
    {
        CloseScreen();
        Game.UIBlocker.Block(this);
        var isArchived = await Game.Synchronization.DeleteUserDataAsync();
        Game.UIBlocker.Unblock(this);
        SendEvent(isArchived ? "confirmed" : "failed");
        if (isArchived)
            await Game.Synchronization.WipeDeviceAndQuit();
        else if (Game.MetadataStorage.isArchiveRequested) // unanswered: it may have happened all the same
            await SyncPopups.Tell(UniversalPopUpView.NoSubType, "delete_acc_unanswered".Localize(), "delete_acc_unanswered_title");
        else
            await SyncPopups.Tell(UniversalPopUpView.NoSubType, "error_desc".Localize(), "error_title");
    }

    static void SendEvent(string result) =>
        Game.AnalyticsController.SendEvent(EventNames.DeleteProfileConfirmation, ParameterNames.Result, result);
}
