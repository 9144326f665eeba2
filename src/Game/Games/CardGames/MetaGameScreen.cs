namespace Velvetine;

/// <summary>A screen of one of the card games.</summary>
public abstract class MetaGameScreen : BaseScreen, IHasMusic
{
    protected MetaGameScreen(MetaGame kind)
    {
        Kind = kind;
        this.LimitCounters(CounterInteractivity.BlockAll);
    }

    public MetaGame Kind { get; }

    public override Moment Moment => Moment.Playing;

    public BackgroundMusicType Music => BackgroundMusicType.Games;

    /// <summary>The next screen opens first, so that no start popup comes between the two.</summary>
    protected void MakeWayFor(Action openNext)
    {
        openNext();
        CloseScreen();
    }
}
