namespace Velvetine;

/// <summary>After a win: leave, or play again.</summary>
public abstract class MetaGameFinalScreen : MetaGameScreen
{
    readonly MetaGameManager _manager;

    protected MetaGameFinalScreen(MetaGameManager manager, int price) : base(manager.Kind)
    {
        _manager = manager;
        Children = [
            new MetaGamePoster(Kind, Ui.Label("metagame_another"), PrizeRow.WellsOf(manager.PossibleRewards)),
            Ui.Title(Kind.Key("win_title")).OneLine().DockTop(Look.TabsTop, Look.Margin).Centered(),
            Ui.Row(Look.Gap, [
                Ui.QuietButton("leave_btn", Leave).Grand(isOneOfTwo: true).Sized(width: 400),
                Ui.Button("metagame_play_again", PlayAgain).Grand(isOneOfTwo: true).ForTokens(price, Kind).Grow(),
            ]).AsMainAction(),
        ];
        this.ShowCounters(Kind.Currency);
    }

    protected abstract bool TryStartAgain();

    void Leave() => MakeWayFor(() => _manager.ShowLobby());

    void PlayAgain()
    {
        if (TryStartAgain())
            MakeWayFor(_manager.ContinueGame);
    }
}
