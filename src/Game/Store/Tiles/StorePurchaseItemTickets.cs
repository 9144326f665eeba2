namespace Velvetine;

/// <summary>Sells a pack of tickets, and perhaps booster hours with them, for gems.</summary>
public sealed class StorePurchaseItemTickets : StoreItem
{
    readonly StoreTicketItem _pack;

    public StorePurchaseItemTickets(StoreTicketItem pack)
        : base(Enum.TryParse(pack.prefabId, out StoreItemBackroundSize size) ? size : StoreItemBackroundSize.Small)
    {
        _pack = pack;
        Picture.Sprite = Art.Of(Enum.TryParse(pack.iconId, out CurrencyType icon) ? icon : Contents.FirstOrDefault().currency);
        Title.Localize(pack.nameLocalizationKey ?? "");
        ShowGoods(Contents);
        ShowPrice(
            Ui.Amount(Art.Gem, Ui.Heading().Showing(pack.gemsPrice.Grouped())),
            pack.crossedOutGemsPrice > pack.gemsPrice ? pack.crossedOutGemsPrice.Grouped() : null);
        if (Game.StoreTagManager.TryCreateTag(pack.tagId, out var ribbon))
            ShowRibbon(ribbon.Showing($"-{pack.discount}%"));
    }

    List<Reward> Contents =>
        _pack.boosterHours == 0 ? _pack.rewards : [.. _pack.rewards, new(CurrencyType.Booster, _pack.boosterHours)];

    string PurchaseType =>
        Holds(CurrencyType.BlowAKissTickets) ? "blow_a_kiss_tickets"
        : Holds(CurrencyType.PhotoTickets) || Holds(CurrencyType.HotPhotoTickets) ? "photo_tickets"
        : "voice_tickets";

    protected override void Activate()
    {
        using var hold = Game.Storage.HoldSaves();
        var source = new PurchaseSourceInfo(StoreScreen.DefaultSource) { Type = PurchaseType };
        if (!Game.Player.TryPurchaseWithGems(
            _pack.gemsPrice, GemsSpentReason.Tickets, source, GetInParents<BaseScreen>(), [(ParameterNames.PackId, _pack.name)]))
        {
            return;
        }

        foreach (var reward in _pack.rewards)
            Game.CurrenciesManager.AddCurrency(reward, _pack.name, BoosterUnits.Minutes);
        Game.CountersManager.AnimateTrails(_pack.rewards, boosterUnits: BoosterUnits.Minutes);
        if (_pack.boosterHours == 0)
            return;
        Game.BoosterManager.AddBoosterTime(_pack.boosterHours, showTutorialOnFirstBoosterCollected: true, _pack.name);
        Game.CountersManager.AnimateTrail(CurrencyType.Booster, _pack.boosterHours);
    }

    bool Holds(CurrencyType currency) => _pack.rewards.Exists(reward => reward.currency == currency);
}
