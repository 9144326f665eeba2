/*
 * A tap opens the subscription screen with the two sources given at construction, and OnUpdate
 * withdraws the tile once its IsOnOffer turns false.
 */
namespace Velvetine;

/// <summary>Leads to the VIP pass, and goes once the player has one.</summary>
public sealed class StoreVipPopupItem : StoreItem
{
    readonly string _buyingSource, _analyticsSource;

    public StoreVipPopupItem(string buyingSource, string analyticsSource = "") : base(StoreItemBackroundSize.Tiny)
    {
        _buyingSource = buyingSource;
        _analyticsSource = analyticsSource;
        Picture.Colored(Look.Butter2).Sprite = Icons.Crown;
        Title.Localize("vip_screen_title");
        Describe("store_vip_body");
        ShowStub(Tone.Butter, Ui.Label("more_btn").OneLine().Centered());
    }

    /// <summary>A silver member, too, may still want the pass.</summary>
    public Func<bool> IsOnOffer { get; init; } = () => !Game.BenefitsManager.IsVip;

    /// <summary>
    /// Stricter than the default of IsOnOffer: a silver member fails this test but passes that one.
    /// </summary>
    static bool IsOnShelf => Game.BenefitsManager is { IsVip: false, IsSilverVip: false };

    /// <summary>
    /// The same test decides whether the tile is made and whether it stays, so a tile from the
    /// factory also goes when the player becomes a silver member.
    /// </summary>
    public static void Register(ItemFactory tiles) => tiles.Register(StoreAndShowcaseItemNames.Vip,
        _ => IsOnShelf ? new StoreVipPopupItem("vip_showcase_plate") { IsOnOffer = () => IsOnShelf } : null);

    protected override void Activate() => Game.ScreenManager.Show(new SubscriptionScreen(_buyingSource, _analyticsSource));

    protected override void OnUpdate()
    {
        if (!IsOnOffer())
            Withdraw();
    }
}
