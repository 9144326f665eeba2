namespace Velvetine;

/// <summary>A pack's characters as a hand of cards, the first of them in the middle and on top.</summary>
public sealed class CardFan : Node
{
    const float DegreesApart = 10, OpenSeconds = 0.3f, Spread = 600;

    readonly List<(Node Card, float Place)> _cards = [];

    public CardFan(IReadOnlyList<CharacterInfo> characters)
    {
        var count = characters.Count;
        var width = count > 3 ? 280 : 360;
        var places = Enumerable.Range(0, count).Select(index => index - (count - 1) / 2f).OrderBy(Math.Abs);
        foreach (var (character, place) in characters.Zip(places))
        {
            var card = new WallMiniCard(character, showsName: false).Pin(Align.Top).Sized(width, 540);
            _cards.Add((Insert(0, card), place));
        }
        Lay(1);
    }

    public void Open()
    {
        this.KillTweens();
        this.Animate(() => 0, 1, OpenSeconds, Lay);
    }

    void Lay(float openness)
    {
        var step = Spread / Math.Max(2, _cards.Count - 1);
        foreach (var (card, place) in _cards)
        {
            card.X = place * openness * step;
            card.Y = -36 - Math.Abs(place) * openness * 48;
            card.Rotation = -place * openness * DegreesApart;
        }
    }
}
