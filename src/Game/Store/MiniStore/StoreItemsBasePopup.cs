namespace Velvetine;

/// <summary>A popup with a mini-store, and a way on to the whole store.</summary>
public abstract class StoreItemsBasePopup : OfferPopup;
