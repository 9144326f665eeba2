namespace Velvetine;

/// <summary>The showcase's plate with a card for each kind of deposit.</summary>
public sealed class DepositShowcasePlate : Node
{
    public DepositShowcasePlate()
    {
        var casting = HoneyPot.Casting;
        var cards = Game.DepositManager.Types.Where(HoneyPot.HasArt)
            .Select(Game.DepositManager.FindTerms).OfType<DepositElementConfig>()
            .Select(terms => new DepositElementView(terms));
        Children = [new BoardPlate(casting.Stock, casting.Title, Ui.Small(casting.Joke), [.. cards], casting.Face)];
    }
}
