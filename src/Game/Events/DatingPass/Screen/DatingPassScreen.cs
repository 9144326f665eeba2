using static Velvetine.DatingPassManager;

namespace Velvetine;

/// <summary>The two passes, each on a tab of its own.</summary>
public sealed class DatingPassScreen : BaseScreen
{
    readonly TabBarController _toggles = new([]);
    readonly DatingPassScreenTab[] _tabs = [.. Passes.Select(pass => new DatingPassScreenTab(pass))];

    public DatingPassScreen()
    {
        Children = [
            Ui.Header("pass_title", CloseScreen),
            Ui.Stack(_tabs).Fill(new Insets(Top: Look.ContentTop - 6)),
            _toggles.DockTop(Look.TabsTop, Look.Margin),
        ];
        foreach (var (pass, tab) in Passes.Zip(_tabs))
            _toggles.CreateItem(Toggle(pass, tab)).Target = tab;
        _toggles.TabInstances[0].SetWithoutNotify(true);
        this.ShowCounters(CurrencyType.Gems);
        this.LimitCounters(CounterInteractivity.BlockScreenChanges);
    }

    /// <summary>The screen that is on top, or else a new one.</summary>
    public static DatingPassScreen FindOrOpen() =>
        Game.ScreenManager.Uncover<DatingPassScreen>() ?? Game.ScreenManager.Show(new DatingPassScreen());

    public void OpenTab(PassType pass, int rewardIndex)
    {
        _toggles.TabInstances[(int)pass].IsOn = true;
        ForceLayout();
        _tabs[(int)pass].ScrollTo(rewardIndex);
    }

    protected override void OnStart() => Game.DatingPassManager.SkipIntroduction();

    static TabToggle Toggle(PassType pass, Node tab) => new TabToggle(
        Ui.CenteredRow(12, [Ui.Icon(pass.Emblem, 64), Ui.Label(pass.Casting.Title).OneLine()]).Fill((20, 0)),
        Look.TabCorner, () => tab.SlideIn()).Sized(height: 96).Named($"{pass}");
}
