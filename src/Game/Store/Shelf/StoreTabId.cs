namespace Velvetine;

public enum StoreTabId { Deals, Gems, Tickets, Content }
