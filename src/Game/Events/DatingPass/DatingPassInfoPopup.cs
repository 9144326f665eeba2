namespace Velvetine;

/// <summary>Introduces both passes, once.</summary>
public sealed class DatingPassInfoPopup : PopupScreen
{
    static readonly Casting Casting =
        new("pass_title", "pass_info_joke", Stock.Paper, "maeve", Pose.Portrait, Backdrop.Place("bookshop"));

    public DatingPassInfoPopup()
    {
        Node[] passes = [.. DatingPassManager.Passes.Select(Line)];
        Children = [
            Ui.Postcard(Casting, CloseScreen, address: passes, [Ui.MainButton("lets_go_button_allcaps", OpenScreen)])
                .Stating("pass_info_facts").Counting(Game.DatingPassManager.GetTimer),
        ];
        this.LimitCounters(CounterInteractivity.Inherit);
    }

    static Row Line(DatingPassManager.PassType pass) =>
        Ui.Row(12, [Ui.Icon(pass.Emblem, 72), Ui.Strong(pass.Casting.Title).OneLine()]);

    void OpenScreen()
    {
        Game.ScreenManager.CreateScreen<DatingPassScreen>();
        CloseScreen();
    }
}
