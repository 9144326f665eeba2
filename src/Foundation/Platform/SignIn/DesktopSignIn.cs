namespace Velvetine;

public enum SignInOutcome { Ask, Succeed, Fail, Cancel }

/// <summary>Stands in for a network's sign-in with a dialog of a few accounts, whose ids are the same on every device.</summary>
public sealed class DesktopSignIn(SsaSNType network) : ISignIn
{
    public static readonly IReadOnlyList<string> Accounts = ["Robin Vale", "Sam Moreau"];

    string? _userId;

    /// <summary>Anything but <see cref="SignInOutcome.Ask"/> answers without the dialog.</summary>
    public SignInOutcome Outcome { get; set; }

    /// <summary>Who signs in when the dialog is skipped.</summary>
    public string Account { get; set; } = Accounts[0];

    public bool IsLoggedIn() => _userId != null;

    public async Task<SignInCredential> Login()
    {
        var (outcome, account) = Outcome == SignInOutcome.Ask ? await AskThePlayer() : (Outcome, Account);
        _userId = outcome switch
        {
            SignInOutcome.Succeed => $"{network}-{account.Replace(' ', '-')}".ToLowerInvariant(),
            SignInOutcome.Cancel => throw Error(1, "The player cancelled the sign-in", isCancellation: true),
            _ => throw Error(2, "The network refused the sign-in"),
        };
        return new(_userId, await GetAccessToken());
    }

    public Task<string?> GetCurrentUser() => Task.FromResult(_userId);

    public Task<string> GetAccessToken() => IsLoggedIn()
        ? Task.FromResult(Guid.NewGuid().ToString("N"))
        : Task.FromException<string>(Error(3, "Nobody is signed in"));

    public void Logout() => _userId = null;

    Task<(SignInOutcome, string)> AskThePlayer() => SystemDialog.Ask<(SignInOutcome, string)>(answer => [
        Ui.Sign(Icons.ShieldCheck),
        Ui.PopupTitle().Showing(network.DisplayName),
        Ui.PopupBody("sign_in_dialog_body"),
        Ui.Space(12),
        .. Accounts.Select(name =>
            Ui.QuietButton("", () => answer((SignInOutcome.Succeed, name))).Showing(name).WithIcon(Icons.User)),
        Ui.Buttons([
            Ui.GhostButton("sign_in_dialog_fail", () => answer((SignInOutcome.Fail, "")))
                .ShownIf(Game.Platform.Debug.ChoosesOutcomes),
            Ui.GhostButton("cancel_button", () => answer((SignInOutcome.Cancel, ""))).AsWayOut(),
        ]),
    ]);

    static KORBError Error(int code, string description, bool isCancellation = false) =>
        new(code, description, nameof(DesktopSignIn)) { IsCancellation = isCancellation };
}
