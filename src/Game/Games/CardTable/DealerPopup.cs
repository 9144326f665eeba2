namespace Velvetine;

/// <summary>A popup in which the dealer of a card game leans over the top edge.</summary>
public abstract class DealerPopup : PopupScreen
{
    protected const float PictureHeight = 560;
    const float Rise = 186, DealerWidth = 640;

    protected DealerPopup()
    {
        IsClickedThrough = true;
        this.LimitCounters(CounterInteractivity.BlockAll);
    }

    /// <param name="props">Stand before the backdrop, placed from the top left corner of the paper.</param>
    protected static Plate Paper(Action? close, Node backdrop, IReadOnlyList<Node> props, IReadOnlyList<Node> content)
    {
        var paper = Ui.Popup(close, content, backdrop.Sized(height: PictureHeight));
        paper.Insert(1, Ui.Stack(props).Floating());
        paper.Y = -Rise / 3;
        return paper;
    }

    protected static Image Dealer(MetaGame kind, Pose pose, float x) =>
        new Image(Art.Figure(kind.Casting.Host, pose)) { Fit = ImageFit.Cover, Focus = Align.Top }
            .Sized(DealerWidth, PictureHeight + Rise).At(x, -Rise);

    protected static Node Baize(MetaGame kind) =>
        new Shape(kind.Baize).Holding(new Rays(Look.Paper) { Alpha = 0.25f }.Square(1500).At(0, -440).Floating());
}
