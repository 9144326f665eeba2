namespace Velvetine;

/// <summary>After a win: leave, or play again.</summary>
public abstract class MetaGameFinalScreen : MetaGameScreen
{
    readonly MetaGameManager _manager;
    readonly Node _again;

    protected MetaGameFinalScreen(MetaGameManager manager, int price) : base(manager.Kind)
    {
        _manager = manager;
        Children = [
            new MetaGamePoster(Kind, Ui.Label("metagame_another"), PrizeRow.WellsOf(manager.PossibleRewards)),
            Ui.Title(Kind.Key("win_title")).OneLine().DockTop(Look.TabsTop, Look.Margin).Centered(),
            Ui.CenteredRow(Look.Gap, [
                Ui.QuietButton("leave_btn", Leave).AsWayOut().Grand(isOneOfTwo: true).Sized(width: 400),
                _again = Ui.Button("metagame_play_again", PlayAgain).Grand(isOneOfTwo: true).ForTokens(price, Kind).Grow(),
            ]).AsMainAction(),
        ];
        this.ShowCounters(Kind.Currency);
    }

    protected override void OnUpdate() => _again.IsActive = _manager.CanPlay;

    protected abstract bool TryStartAgain();

    void Leave() => MakeWayFor(() => _manager.ShowLobby());

    void PlayAgain()
    {
        if (TryStartAgain())
            MakeWayFor(_manager.ContinueGame);
    }
}
