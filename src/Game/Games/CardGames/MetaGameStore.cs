namespace Velvetine;

/// <summary>A card game's packs of tokens, one below the other.</summary>
public sealed class MetaGameStore : Node
{
    public MetaGameStore(MetaGameManager manager) =>
        Children = [new Redrawn<bool>(() => manager.AreTokensOnSale, _ => Shelf(manager)).Fill()];

    static Node Shelf(MetaGameManager manager)
    {
        Node[] tiles = [.. manager.CreateOfferTiles()];
        return tiles is []
            ? Ui.EmptyState(Ui.Icon(Art.Of(manager.Kind.Currency), 240), "metagame_no_packs", "metagame_no_packs_body")
            : Ui.Scroll(Look.Gap + 8, [Ui.Space(0), .. tiles, Note(manager)]);
    }

    static Node Note(MetaGameManager manager) =>
        Ui.Small("metagame_tokens_lost").Soft().Centered().ShownIf(manager.AreTokensLostAfterEvent);
}

/// <summary>Opens when the tokens don't suffice.</summary>
public abstract class MetaGameStoreScreen : MetaGameScreen
{
    protected MetaGameStoreScreen(MetaGameManager manager) : base(manager.Kind)
    {
        Children = [
            Ui.Header("metagame_store_title", CloseScreen),
            new MetaGameStore(manager).Fill(new Insets(Top: Look.TabsTop - StoreRows.RibbonRoom)),
        ];
        this.ShowCounters(Kind.Currency);
    }
}

/// <summary>A pack of tokens. Its record has the title in place of a description.</summary>
public class SimpleMetaGamePurchaseItem(StoreData offer, BankProduct product) : StorePurchaseItem(
    offer with { SpecialText = offer.DescriptionKey, DescriptionKey = null }, product, new("store"));
