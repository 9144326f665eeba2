namespace Velvetine;

/// <summary>Which screens offer tickets for a video as the player leaves them.</summary>
[BalanceConfig(FirebaseNames.TicketsForAdConfig)]
public sealed class TicketsForAdConfig : ConfigBase
{
    public bool isEnabled;
    public int activationDelayInHours = 6;
    public int delayBetweenShowsInMinutes = 5;
    public bool isAvailableIfSubscriptionIsActive;
    public bool isAvailableIfNoAdsPurchased;

    /// <summary>Offered in turn.</summary>
    public List<Reward>? rewards;

    public List<PopupPlacement>? popupPlacements;

    public PopupPlacement? FindPopupPlacement(string screenId) =>
        popupPlacements?.Find(placement => screenId.Equals(placement.screenId, StringComparison.OrdinalIgnoreCase));

    /// <param name="frequency">Every n-th exit brings the popup. Negative: every exit; 0: none.</param>
    public sealed record PopupPlacement(string? screenId, string? adPlacementId, int frequency);
}
