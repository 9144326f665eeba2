namespace Velvetine;

/// <summary>A row of a wall. It keeps its cards, and only changes whom they show.</summary>
public sealed class WallCharacterRowView : Row
{
    public WallCharacterRowView() => Spacing = Look.Gap;

    public WallCharacterRowView SetCharacters(CharacterInfo[] characters)
    {
        while (Children.Count < characters.Length)
            Add(new WallCharacterCard());
        foreach (var (i, card) in Children.Cast<WallCharacterCard>().Index())
        {
            card.IsActive = i < characters.Length;
            if (card.IsActive)
                card.Init(characters[i]);
        }
        return this;
    }
}
