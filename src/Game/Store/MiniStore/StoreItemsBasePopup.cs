namespace Velvetine;

/// <summary>A popup with a mini-store, and a way on to the whole store.</summary>
public abstract class StoreItemsBasePopup : PopupScreen
{
    protected void GoToStore(StoreTabId tab)
    {
        CloseImmediately();
        if (Game.ScreenManager.GetTopScreen() is StoreScreen store)
            store.SelectTab(tab);
        else
            StoreScreen.OpenStore(tab);
    }
}
