namespace Velvetine;

/// <summary>Shows whose pictures are loaded, and who holds them.</summary>
public sealed class CharacterInfoRequestStatusCheat : CheatMenu
{
    readonly Column _lines;

    public CharacterInfoRequestStatusCheat() => Children = [CheatUi.Button("Refresh", Refresh), _lines = Ui.Column(8, [])];

    protected override void OnEnable() => Refresh();

    static Row Line((string Id, string Usage) line) =>
        Ui.Row(Look.Gap, [CheatUi.Words(line.Id).Sized(width: 380), Ui.Tiny().Showing(line.Usage).Grow()]);

    void Refresh() => _lines.Children = [.. Game.GameBalance.Characters.GetCharactersUsageInfo().Select(Line)];
}
