namespace Velvetine;

/// <summary>A card of the deck in small. A blind date stays hidden, and an empty deck is a question mark.</summary>
public sealed class SwipeBackCard : Plate
{
    const float Frame = 24, PhotoCorner = Look.CardCorner - Frame;

    public SwipeBackCard(ISwipeableObject? card) : base(Tone.Seat2, Look.CardCorner)
    {
        Shadow = Look.Lift;
        IsCached = true;
        this.Sized(680, 960);
        if (card is null || Game.SwipesManager.IsBlindDateByCharId(card.Id))
        {
            Children = [Ui.Icon(card is null ? Icons.Question : Icons.EyeSlash, 260).Soft()];
            return;
        }

        Tone = card.TypeTone;
        StrokeWidth = card.IsHot ? 8 : 0;
        StrokeColor = Look.Ember;
        Children = [
            new LoadableIcon(LoadableIcon.IconType.Avatar, PhotoCorner).SetupIcon(card).Fill((Frame, Frame, Frame, 140)),
            new CharacterTypeIcon(64).Show(card).Pin(Align.TopLeft, 2 * Frame, 2 * Frame),
            NameOf(card).Clipped().DockBottom(40, Look.Margin),
        ];
    }

    static TextLocalizer NameOf(ISwipeableObject card) => card is SwipeableMechanicObject mechanic
        ? Ui.Heading(mechanic.Info.tutorialHeaderKey)
        : Ui.Heading().Showing(() => card.CharName);
}
