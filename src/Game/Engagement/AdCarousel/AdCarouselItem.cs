using SkiaSharp;

namespace Velvetine;

/// <summary>One ticket of the strip: paper while it is chosen, blush while it is to come, and torn off once used.</summary>
public sealed class AdCarouselItem : Plate
{
    public const float TicketHeight = 392, TearSeconds = 0.24f;
    const float Bite = 26, Hole = 6, HolePitch = 28, TornAngle = 3, TornGap = 16;

    readonly string _title;
    readonly float _width;
    (bool IsClaimed, bool IsSelected, AdCarouselFinalItemType)? _shown;

    public AdCarouselItem(AdCarouselItemData item, string title) : base(Stock.Blush, 0)
    {
        Item = item;
        _title = Game.LocalizationManager.TryGetLocalizedValue(title, out var words, logErrorOnMissingKey: false) ? words : title;
        _width = item.IsFinal ? 304 : 256;
        IsCached = true;
        this.Sized(_width, TicketHeight);
    }

    public AdCarouselItemData Item { get; }

    bool IsSilver => Item.finalItemType == AdCarouselFinalItemType.ForNonVip;

    public static Sprite PrizeOf(AdCarouselItemData final) => Art.Prop(
        final.finalItemType == AdCarouselFinalItemType.ForNonVip ? "vip-silver"
        : final.isClaimed ? "loot-box-open" : "loot-box-closed");

    public static string PrizeKeyOf(AdCarouselItemData final) =>
        final.finalItemType == AdCarouselFinalItemType.ForNonVip ? "silver_vip_member" : "carousel_loot_box";

    protected override void OnUpdate()
    {
        var state = (Item.isClaimed, Item.isSelected, Item.finalItemType);
        if (state == _shown)
            return;

        if (Item.isClaimed && _shown?.IsClaimed != true)
            TearAway(_shown is null ? 0 : TearSeconds);
        _shown = state;
        Tone = Item.isClaimed ? Tone.Unchosen
            : Item.IsFinal ? IsSilver ? Stock.Silver : Stock.Butter
            : Item.isSelected ? Stock.Paper : Stock.Blush;
        Children = [Ui.Column(4, [Heading(), Ui.CenteredColumn(4, [.. Prize(), Foot()]).Grow()]).Fill((24, 32, 24, 20))];
    }

    protected override void DrawBody(SKCanvas canvas, SKPaint paint)
    {
        using var builder = new SKPathBuilder();
        foreach (var x in new[] { Box.Left, Box.Right })
        {
            builder.AddCircle(x, Box.Top, Bite);
            builder.AddCircle(x, Box.Bottom, Bite);
            for (var y = HolePitch * 1.5f; y < Box.Height - HolePitch; y += HolePitch)
                builder.AddCircle(x, y, Hole);
        }

        using var holes = builder.Detach();
        canvas.Save();
        canvas.ClipPath(holes, SKClipOperation.Difference, antialias: true);
        canvas.DrawRect(Box, paint);
        canvas.Restore();
    }

    Row Heading() => Ui.Row(10, [Rule(), Ui.Tiny().Showing(_title).OneLine().ShownIf(_title != ""), Rule()]);

    Node Rule() => new Shape(Color.Clear).Sized(height: 6).Grow()
        .Colored(tone => Item is { isSelected: true, isClaimed: false } ? Look.Cherry : tone.Soft.WithAlpha(0.4f));

    Node[] Prize()
    {
        var reward = Item.Goods.Rewards.FirstOrDefault();
        var picture = Ui.Icon(Item.IsFinal ? PrizeOf(Item) : Art.Of(reward.currency), 124);
        picture.Alpha = Item.isClaimed ? 0.5f : 1;
        return Item.IsFinal
            ? [picture, Ui.Strong(PrizeKeyOf(Item)).OneLine().Centered()]
            : [picture, Ui.Heading().Showing(reward.GetFormattedReward(BoosterUnits.Minutes)).OneLine().Centered()];
    }

    Node Foot()
    {
        if (Item.isClaimed)
            return Ui.Icon(Icons.Punched, 60);
        if (Item.IsFinal)
            return Ui.Tap(Game.AdCarouselManager.ShowTutorialForFinalReward, Ui.Icon(Icons.Info, 56)).Sized(160, 80);
        return Ui.Tag(Item.isFree ? "carousel_free" : "carousel_watch", Tone.Paper2);
    }

    void TearAway(float seconds) =>
        this.Rotate(TornAngle, seconds).With(this.ScaleTo(1 - TornGap / _width, seconds)).BoundTo(this);
}
