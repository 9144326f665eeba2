namespace Velvetine;

/// <summary>The matinee's poster in the showcase. Beside its button stands the prize that is next.</summary>
public sealed class AdCarouselShowcasePlate : Row
{
    static readonly Casting Casting =
        new("carousel_title", "carousel_joke", Stock.Mint, "dara", Pose.Smile, Backdrop.Place("theatre", 0.24f));

    (AdCarouselItemData, AdCarouselFinalItemType, bool)? _shown;

    static AdCarouselManager Carousel => Game.AdCarouselManager;

    public static PosterPlate Create() =>
        new PosterPlate(Casting, AdCarouselScreen.Enter, new AdCarouselShowcasePlate()) { CanClaim = () => Carousel.CanClaim }
            .Saying(() => LineKey().Localize())
            .Counting(Carousel.GetTimer);

    protected override void OnUpdate()
    {
        var next = Carousel.GetSelectedCarouselItem();
        var state = (next, next.finalItemType, next.isClaimed);
        if (state == _shown)
            return;

        _shown = state;
        Node prize = next.IsFinal ? Ui.Icon(AdCarouselItem.PrizeOf(next), 88) : new CurrencyItem(next.Goods);
        Children = [prize.ShownIf(!next.isClaimed)];
    }

    static string LineKey() =>
        Carousel.CanClaim ? Casting.Joke : Carousel.IsAnyCarouselItemUnclaimed() ? "carousel_next_soon" : "carousel_all_claimed";
}
