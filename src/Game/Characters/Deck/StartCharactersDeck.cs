namespace Velvetine;

/// <summary>The first cards of a new player, by whom they want to meet.</summary>
[BalanceConfig(FirebaseNames.StartCharactersDeck)]
public sealed class StartCharactersDeck : ConfigBase
{
    public bool isNoNeedToSpendSwipesOnTheStartingDeck;
    public string[]? MenStartDeck;
    public string[]? WomenStartDeck;
    public string[]? EveryoneStartDeck;

    public string[]? GetStartList(Gender preferred) => preferred switch
    {
        Gender.Everyone => EveryoneStartDeck,
        Gender.Male => MenStartDeck,
        _ => WomenStartDeck,
    };
}
