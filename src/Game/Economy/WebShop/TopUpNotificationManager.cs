namespace Velvetine;

/// <summary>Tells the player of the web shop at the start, on entering the store and after a purchase.</summary>
public sealed class TopUpNotificationManager(Storage storage, TopUpNotificationsConfig config, ITimeManager clock)
{
    const string LogChannel = nameof(TopUpNotificationManager);

    readonly TopUpNotificationManagerData _data = storage.GetOrNew<TopUpNotificationManagerData>();

    public bool Enabled => config.enabled && Game.TopUpsManager.Enabled;

    public void Init() =>
        Game.BankController.OnPurchaseSuccessPopupClosed += _ => TryShowNotificationPopup(TopUpNotificationShowPoint.PaymentMade);

    public void TryShowNotificationPopup(TopUpNotificationShowPoint showPoint) => ShowOneByOne(showPoint).Forget();

    /// <summary>Each step opens a popup, and tests its condition only then.</summary>
    public IEnumerable<BaseScreen> TryShowNotificationPopupForQueue(TopUpNotificationShowPoint showPoint)
    {
        foreach (var (type, showPoints, condition) in Enabled ? config.notificationPopups ?? [] : [])
        {
            if (!showPoints.Contains(showPoint) || !condition.IsTrue() || Show(type, showPoint) is not { } popup)
                continue;
            IncrementPopupViewCount(type);
            yield return popup;
        }
    }

    public TopUpNotificationPopupData GetPopupData(string popupType)
    {
        if (!_data.PopupData.TryGetValue(popupType, out var views))
            _data.PopupData[popupType] = views = new();
        if (!clock.IsToday(views.lastViewTimeStamp))
            views.todayViewCount = 0;
        return views;
    }

    void IncrementPopupViewCount(string popupType)
    {
        var views = GetPopupData(popupType);
        views.todayViewCount++;
        views.lastViewTimeStamp = clock.Now;
    }

    async Task ShowOneByOne(TopUpNotificationShowPoint showPoint)
    {
        await Game.ScreenManager.Settled();
        foreach (var popup in TryShowNotificationPopupForQueue(showPoint))
        {
            await popup.ClosedAsync;
            await Game.ScreenManager.Settled();
        }
    }

    PopupScreen? Show(string type, TopUpNotificationShowPoint showPoint)
    {
        switch (type)
        {
            case nameof(TopUpFreeGiftPopup):
                return ShowNowOrNever(() => new TopUpFreeGiftPopup(showPoint));
            case nameof(TopUpDiscountPopup):
                return ShowNowOrNever(() => new TopUpDiscountPopup(showPoint, config.gemsDiscount));
            default:
                Tessel.LogError($"Unable to create topup notification popup for type = {type}", LogChannel);
                return null;
        }
    }

    /// <summary>A notice belongs to its moment. One that would disturb doesn't come later instead.</summary>
    static T? ShowNowOrNever<T>(Func<T> create) where T : PopupScreen =>
        Game.ScreenManager.ShowUnasked(create, isStillWanted: () => false);
}

/// <summary>How often each notice was seen today. Class and field names are keys in the save file.</summary>
public sealed class TopUpNotificationManagerData
{
    public Dictionary<string, TopUpNotificationPopupData> PopupData = [];
}

public sealed class TopUpNotificationPopupData
{
    public DateTime lastViewTimeStamp;
    public int todayViewCount;
}
