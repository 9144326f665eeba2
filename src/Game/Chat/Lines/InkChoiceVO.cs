namespace Velvetine;

/// <summary>An answer on offer: one of the story's choices, or a player's line that only needs a tap.</summary>
public readonly record struct InkChoiceVO(string Answer)
{
    public int ChoiceIndex { get; init; }
    public string? Id { get; init; }
    public string? SourcePath { get; init; }
    public bool IsRealInkChoice { get; init; }
    public int Price { get; init; }

    /// <summary>The key of the chat balance that the price came from.</summary>
    public string? PriceTier { get; init; }

    public bool IsPremium => !Id.IsNullOrEmpty() && Price > 0;

    /// <summary>What the history remembers it by.</summary>
    public string HistoryId => Id ?? Answer;

    public override string ToString() => $"answer:{Answer} price:{Price} id:{Id} premium:{IsPremium}";
}
