namespace Velvetine;

/// <summary>The corner of a card that tells its kind: flames for a hot character, a sign that gleams for a special one.</summary>
public sealed class CardBadge : Node
{
    const int Flames = 5;
    const float BadgeHeight = 64;

    public CardBadge(ISwipeableObject? card)
    {
        IsCached = true;
        BlocksTouches = false;
        if (card is CharacterInfo { IsHot: true } hot)
        {
            var flames = Enumerable.Range(0, Flames)
                .Select(i => Ui.Icon(Icons.Fire, 40).Colored(i < hot.Heatlevel ? Look.Ember : Look.Thread));
            Add(Ui.Plate(Tone.Night, Ui.CenteredRow(2, [.. flames]), (18, 0), Look.TagCorner).Sized(height: BadgeHeight));
        }
        else if (card is CharacterInfo { IsSpecial: true })
        {
            Add(new Shine().Holding(Ui.Tag(card.TypeKey, card.TypeTone, card.TypeIcon).Sized(height: BadgeHeight)).Repeating());
        }
    }
}
