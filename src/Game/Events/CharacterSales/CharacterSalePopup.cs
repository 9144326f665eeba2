namespace Velvetine;

/// <summary>Tells of a sale of characters, and leads to their wall.</summary>
public abstract class CharacterSalePopup : BaseEventPopup
{
    readonly CharacterSale _sale;

    protected CharacterSalePopup(CharacterSale sale) : base(sale.EventId, sale.Casting, sale.FactsKey)
    {
        _sale = sale;
        Content = [Ui.MainButton("epic_sale_button", OpenEpicTab).Tall()];
        Bill.Sealed($"-{sale.Discount.AsPercent()}").Facts.Filling("coefficient", sale.Discount);
    }

    // Whoever asks for the popup outside the foyer is in the middle of something else, often of that very purchase.
    public override void HideRemindToggle()
    {
        base.HideRemindToggle();
        if (Game.ScreenManager.GetScreenByIndexFromTop(1) is not ShowcaseScreen)
            Content = [Ui.MainButton("epic_sale_awesome", CloseScreen).Tall()];
    }

    public override void ShowAsUpcoming()
    {
        base.ShowAsUpcoming();
        Bill.Facts.Localize(_sale.AnnouncementKey, "coefficient", _sale.Discount);
    }

    void OpenEpicTab()
    {
        CloseScreen();
        if (Game.ScreenManager.Uncover<MainScreenVN>() is not { } main)
            return;

        Game.MainNavigationBar.ToSwipes();
        (main.CurrentTab as CharactersTab)?.SelectTab(CharactersTabId.Epic);
    }
}

public sealed class EpicCharactersLiveOpsSalePopup() : CharacterSalePopup(CharacterSale.Epic);

public sealed class UltimateCharactersLiveOpsSalePopup() : CharacterSalePopup(CharacterSale.Ultimate);
