namespace Velvetine.Play;

/// <summary>What one run of the game has put in the player's way.</summary>
public sealed class Session
{
    /// <summary>What came before the player could do anything.</summary>
    public List<Type> StartPopups { get; } = [];

    /// <summary>The offers and events that came later. What a player has opened from the showcase is not among them.</summary>
    public List<Type> LaterOffers { get; } = [];

    /// <summary>Their placements.</summary>
    public List<string> Interstitials { get; } = [];

    public int Videos { get; internal set; }

    public double Minutes { get; internal set; }

    internal bool IsStarting { get; set; } = true;

    internal void Note(BaseScreen screen)
    {
        var type = screen.GetType();
        if (IsStarting && screen is not (InitialScreen or MainScreenVN))
            StartPopups.Add(type);
        else if (IsOfferOrEvent(screen) && !Game.ScreenManager.HasScreen<ShowcaseScreen>())
            LaterOffers.Add(type);
    }

    /// <summary>
    /// Introductions and what the player is owed are neither, nor is the streak, although it may be restored for money.
    /// </summary>
    static bool IsOfferOrEvent(BaseScreen screen) => screen is OfferPopup or BaseEventPopup
        || (screen is { IsFullscreenOpaque: false } and not EpicRetentionEventPopup
            && screen.GetAll<TapButton>().Any(button => button.IsForMoney));
}
