namespace Velvetine.Play;

/// <summary>What one run of the game has put in the player's way.</summary>
public sealed class Session
{
    static readonly Type[] OtherOffers = [
        typeof(DynamicDiscountPopup), typeof(LuckyChanceScreen), typeof(SilverVipRenewPopup), typeof(SilverVipEndPopup),
        typeof(DontMissOutPopup), typeof(TicketsForAdPopup),
    ];

    /// <summary>What came before the player could do anything.</summary>
    public List<Type> StartPopups { get; } = [];

    /// <summary>The offers and events that came later. What a player has opened from the showcase is not among them.</summary>
    public List<Type> LaterOffers { get; } = [];

    /// <summary>Their placements.</summary>
    public List<string> Interstitials { get; } = [];

    public int Videos { get; internal set; }

    public double Minutes { get; internal set; }

    public int OffersAtStart => StartPopups.Count(IsOfferOrEvent);

    internal bool IsStarting { get; set; } = true;

    /// <summary>The streak, introductions and what the player is owed are neither.</summary>
    public static bool IsOfferOrEvent(Type screen) =>
        screen.IsAssignableTo(typeof(OfferPopup)) || screen.IsAssignableTo(typeof(BaseEventPopup))
        || screen.IsAssignableTo(typeof(TopUpNotificationPopup)) || screen.Name.EndsWith("OfferPopup")
        || OtherOffers.Contains(screen);

    internal void Note(BaseScreen screen)
    {
        var type = screen.GetType();
        if (IsStarting && screen is not (InitialScreen or MainScreenVN))
            StartPopups.Add(type);
        else if (IsOfferOrEvent(type) && !Game.ScreenManager.HasScreen<ShowcaseScreen>())
            LaterOffers.Add(type);
    }
}
