namespace Velvetine;

public enum TopUpNotificationShowPoint { GameStart, StoreEnter, PaymentMade }

/// <summary>Which notices of the web shop appear when.</summary>
[BalanceConfig(FirebaseNames.TopUpNotificationsConfig)]
public sealed class TopUpNotificationsConfig : ConfigBase, IValidation
{
    public bool enabled;

    /// <summary>In the order in which they are shown.</summary>
    public TopUpNotificationPopupConfig[]? notificationPopups;

    /// <summary>In percent.</summary>
    public int gemsDiscount;

    public bool IsValid()
    {
        if (!enabled || notificationPopups?.All(popup => popup is { showPoints: not null, showCondition: not null }) == true)
            return true;

        Tessel.LogError("notificationPopups are missing or incomplete", nameof(TopUpNotificationsConfig));
        return false;
    }
}

public sealed record TopUpNotificationPopupConfig(
    string popupType, TopUpNotificationShowPoint[] showPoints, ICondition showCondition);
