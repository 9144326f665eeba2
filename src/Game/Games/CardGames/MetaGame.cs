namespace Velvetine;

/// <summary>What tells one card game from the other, apart from its rules.</summary>
/// <param name="Source">Its name in analytics.</param>
/// <param name="ArtName">Its name in the files of its pictures.</param>
/// <param name="TextPrefix">Begins the keys of the texts that both games have.</param>
/// <param name="Casting">Its host deals the cards.</param>
public sealed record MetaGame(
    string Source, string EventId, CurrencyType Currency, string ArtName, string TextPrefix, Casting Casting)
{
    public const int CardsInRound = 4;
    const int CardBacks = 5;

    public required string StartEvent { get; init; }
    public required string FinishEvent { get; init; }
    public required Color Baize { get; init; }

    public string Key(string text) => $"{TextPrefix}_{text}";

    /// <summary>Levels above the finest back keep it.</summary>
    public Sprite CardBack(int level) => GameArt.Named($"card-back-{ArtName}-{Math.Clamp(level, 1, CardBacks)}");
}
