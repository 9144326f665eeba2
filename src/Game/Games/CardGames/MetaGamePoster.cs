namespace Velvetine;

/// <summary>A card game's cover, name and rows of prizes on one paper card, above the screen's main action.</summary>
public sealed class MetaGamePoster : Plate
{
    const float AboveButton = 292;

    public MetaGamePoster(MetaGame kind, Text caption, params IReadOnlyList<PrizeWell>[] prizes)
        : base(Tone.Paper, Look.CardCorner)
    {
        var cover = new Image(GameArt.Cover(kind.ArtName))
        {
            Fit = ImageFit.Cover,
            Focus = Align.Top,
            Corners = new(Look.CardCorner, Look.CardCorner),
        };
        var words = Ui.Column(10, [
            Ui.Display(kind.Casting.Title).OneLine().Centered(),
            Ui.Body(kind.Key("motto")).Soft().OneLine().Centered(),
            Ui.Space(32),
            caption.Centered(),
            Ui.Space(0),
            .. prizes.Select(row => PrizeRow.Of(row, Look.PageWidth - 2 * Look.Margin)),
        ]).Padded(Look.Margin);
        Children = [Ui.Column(0, [Ui.Stack([cover]).Sized(height: 0).Grow(), words]).Fill(), TimeLeft(kind.EventId)];
        this.Fill((Look.Margin, Look.ContentTop, Look.Margin, AboveButton));
    }

    static TimerTag TimeLeft(string eventId)
    {
        var tag = new TimerTag(Tone.Night).Large().Introduced("ui_ends_in").Pin(Align.TopLeft, 28, 28);
        tag.IsActive = Game.EventManager.IsEventActualNow(eventId);
        return tag.Launch(Game.EventManager.CountdownToEnd(eventId), () => tag.IsActive = false);
    }
}
