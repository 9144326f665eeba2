namespace Velvetine;

/// <summary>A pack of lucky tokens, with a ribbon that says how many more it gives for the money.</summary>
public sealed class LuckyTokenPurchaseStoreItem : SimpleMetaGamePurchaseItem
{
    public LuckyTokenPurchaseStoreItem(StoreData offer, BankProduct product) : base(offer, product)
    {
        if (offer.BonusPercent == 0)
            return;

        var tone = offer.BonusPercent switch { <= 50 => Tone.Butter, <= 100 => Tone.Ember, _ => Tone.Cherry };
        ShowRibbon(Ui.Tag(tone: tone, icon: Icons.Plus).Showing(((int)offer.BonusPercent).AsPercent()));
    }
}

/// <summary>The tokens that each run of the event gives away.</summary>
public sealed class FreeTokenPackItem : StoreItem
{
    public FreeTokenPackItem(StoreData offer) : base(offer.BackgroundSize)
    {
        Picture.Sprite = StorePurchaseItem.PictureOf(offer);
        Title.Localize(offer.DescriptionKey ?? "");
        SetGradientColor(Color.TryParse(offer.GradientColor, out var color) ? color : null);
        ShowGoods(Game.LuckyHandManager.FreePack);
        ShowStub(Tone.Mint, Ui.Heading("ui_free").OneLine());
    }

    protected override void Activate() => Game.LuckyHandManager.CollectFreePack().Fly(from: Picture.Center);

    // It may have been taken in the token store, while this one waited in the lobby.
    protected override void OnUpdate()
    {
        if (Game.LuckyHandManager.IsStarterPackCollected)
            Withdraw();
    }
}
