namespace Velvetine;

/// <summary>Leads to the offerwall. It is dimmed until a wall has loaded, and goes when all is earned.</summary>
public sealed class StoreOfferwallItem : StoreItem
{
    readonly Tag _promoBadge = Ui.Tag("", Tone.Butter).Hidden();
    bool? _wasAvailable;

    public StoreOfferwallItem() : base(StoreItemBackroundSize.Tiny)
    {
        Picture.Sprite = Art.GemPack(2);
        Title.Localize("offerwall_title");
        Describe("offerwall_tile_body");
        ShowStub(Tone.Mint, Ui.Label("more_btn").OneLine().Centered());
        ShowRibbon(_promoBadge);
    }

    static OfferwallProvider Wall => Game.OfferwallController.Provider;

    protected override void Activate() => Wall.ShowOfferwall().Forget();

    protected override void OnEnable() => _wasAvailable = null;

    protected override void OnUpdate()
    {
        if (!Game.OfferwallController.HasOffers)
            Withdraw();
        Interactable = Wall.IsReady;
        if (_wasAvailable == Wall.IsAvailable)
            return;

        _wasAvailable = Wall.IsAvailable;
        Wall.RequestContent().Forget();
        ShowPromoIfNeed();
    }

    void ShowPromoIfNeed()
    {
        var multiplier = Game.OfferwallController.PromoMultiplier;
        _promoBadge.Showing($"×{multiplier?.Written()}");
        _promoBadge.IsActive = multiplier != null;
        Picture.Sprite = Art.GemPack(multiplier is null ? 2 : 4);
    }
}
