namespace Velvetine;

/// <summary>The stand-in's account chooser. Like a phone's, it lies over the whole game and is none of its screens.</summary>
public sealed class SignInDialog : Shape
{
    readonly TaskCompletionSource<(SignInOutcome, string)> _answer = new();

    SignInDialog(SsaSNType network) : base(Look.Scrim) => Children = [
        Ui.Popup(() => Answer(SignInOutcome.Cancel), [
            Ui.Sign(Icons.ShieldCheck),
            Ui.PopupTitle().Showing(network.DisplayName),
            Ui.PopupBody("sign_in_dialog_body"),
            Ui.Space(12),
            .. DesktopSignIn.Accounts.Select(AccountButton),
            Ui.GhostButton("sign_in_dialog_fail", () => Answer(SignInOutcome.Fail)),
        ]),
    ];

    public static Task<(SignInOutcome Outcome, string Account)> Ask(SsaSNType network)
    {
        var dialog = new SignInDialog(network);
        Stage.Root.Add(dialog);
        return dialog._answer.Task;
    }

    PlateButton AccountButton(string account) =>
        Ui.QuietButton("", () => Answer(SignInOutcome.Succeed, account)).Showing(account).WithIcon(Icons.User).Named(account);

    void Answer(SignInOutcome outcome, string account = "")
    {
        Destroy();
        _answer.TrySetResult((outcome, account));
    }
}
