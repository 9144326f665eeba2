namespace Velvetine.Ink;

/// <summary>An answer that the story offers.</summary>
public sealed class Choice
{
    readonly Script _script;

    internal Choice(Script script, Offer offer, int index)
    {
        _script = script;
        Offer = offer;
        Index = index;
    }

    public int Index { get; }
    public string Text => Offer.Text;
    public IReadOnlyList<string> Tags => Offer.Tags;

    /// <summary>Where the choice stands in the story, for example "S1.0.g-0.7".</summary>
    public string SourcePath => _script.PathOf(Offer.Source);

    internal Offer Offer { get; }
}
