using Names = Velvetine.StoreAndShowcaseItemNames;

namespace Velvetine;

/// <summary>Opens the web shop, and delivers what the player has paid for there.</summary>
public sealed partial class TopUpsManager(Storage storage, GameBalance balance)
{
    public const int FreeTopUpBonusId = 1;
    const string LogChannel = nameof(TopUpsManager);

    readonly TopUpsConfig _config = balance.TopUpsConfig;
    readonly TopUpsManagerData _data = storage.GetOrNew<TopUpsManagerData>();
    Payout _arrived = Payout.None;

    /// <summary>For every payment, with its bonus id or 0.</summary>
    public event Action<int>? OnTopUpReceived;

    public event Action<List<ShortenedReward>>? OnTopUpRewardsReceived;

    public bool Enabled => _config.enabled;
    public bool IsProfileButtonEnable => Enabled && _config.isProfileButtonEnabled;
    public bool IsReminderAvailable => _config.isAndroidReminderEnabled;
    public string URL => Game.Client.FillInAddress(_config.url);
    public string ShowcaseUrl => Game.Client.FillInAddress(_config.showcaseUrl);

    public void RegisterTiles()
    {
        if (!Enabled || !IsReminderAvailable)
            return;
        Game.ItemFactory.Register(Names.TopUpGemsReminderPlate, _ => new TopUpReminderStoreItem("top_up_gems_plate"));
        Game.ItemFactory.Register(Names.TopUpContentReminderPlate, _ => new TopUpReminderStoreItem("top_up_content_plate"));
    }

    public void OpenTopUps() => Game.Links.OpenWebPage(URL);

    public void OpenShowcase(string source)
    {
        Game.Links.OpenWebPage(ShowcaseUrl);
        Game.AnalyticsController.SendEvent(EventNames.TopupLink, ParameterNames.Source, source);
    }

    public bool IsBonusReceived(int bonusId) => _data.receivedBonuses.Contains(bonusId);

    public void ShowTopUpReminderPopupIfNeed()
    {
        if (IsReminderDue())
            Game.ScreenManager.ShowUnasked(CreateReminderPopup, IsReminderDue);
    }

    bool IsReminderDue() => IsReminderAvailable && _data.reminderPopupShownCount == 0;

    TopUpReminderInfoPopup CreateReminderPopup()
    {
        _data.reminderPopupShownCount++;
        return new TopUpReminderInfoPopup();
    }

    /// <summary>The goods and the payment's id reach the disk in one write, so that no kill can grant it twice.</summary>
    void Grant(PmtPaymentContent payment, List<ShortenedReward> rewards, int bonusId)
    {
        var priceUsd = (float)(payment.amountUsdMilli / 100.0);
        var goods = new Payout(rewards.ConvertToRewardList().Sum(), BoosterUnits.Minutes);
        using (storage.HoldSaves())
        {
            _data.inProgressPaymentId = payment.paymentId;
            goods.Grant("top_up");
            if (bonusId != 0)
                _data.receivedBonuses.Add(bonusId);
            Game.SolvencyCohortManager.AddTopUpPurchase(priceUsd);
            Log.Guard(() => Game.Player.CommitTopupPurchase(priceUsd));
            OnTopUpReceived.RaiseGuarded(bonusId);
            OnTopUpRewardsReceived.RaiseGuarded(rewards);
        }
        SendPurchaseAnalytics(payment, Math.Round((double)priceUsd, 2), bonusId);
        ShowRewardsPopup(goods);
    }

    static void SendPurchaseAnalytics(PmtPaymentContent payment, double dollars, int bonusId)
    {
        EventParameter[] what = [(ParameterNames.Sku, payment.bundleId), (ParameterNames.TopupPayload, payment.developerPayload)];
        Game.AnalyticsController.SendEvent(
            EventNames.TopupPurchaseReceived, bonusId == 0 ? what : [.. what, (ParameterNames.BonusId, bonusId)]);
        Game.AnalyticsController.SendEvent(EventNames.TopupPurchaseReceived, AnalyticsOptions.AppsflyerEvent,
            [.. what, (ParameterNames.AfCurrency, "USD"), (ParameterNames.AfRevenue, dollars)]);
        BankAnalytics.SendMonetization(payment.bundleId ?? "", dollars);
    }

    /// <summary>Until they fly, the goods are kept off the counters.</summary>
    void ShowRewardsPopup(Payout goods)
    {
        _arrived = _arrived.Plus(goods);
        Game.CountersManager.SubstractDisplayValues(goods.Rewards, modifierLink: this, goods.BoosterUnits, updateDisplayValue: false);
        Game.WaitForLaunchManager.ShowInstantlyOrInLaunchQueue(ThankForArrived, currencyModifierLink: this);
    }

    /// <summary>The first of those that had to wait for start-up is for all that has arrived meanwhile.</summary>
    void ThankForArrived(Action<bool>? done)
    {
        var goods = _arrived;
        _arrived = Payout.None;
        if (goods.IsEmpty)
            done?.Invoke(true);
        else
            Store.ShowThanks(UniversalPopUpView.SuccessfulTopUpPopup, goods, onLanded: () => done?.Invoke(true));
    }

    /// <summary>One that has to wait for a free moment doesn't hold up the rewards behind it.</summary>
    static void ShowUpdatePopup(Action<bool>? done)
    {
        if (Game.ScreenManager.ShowUnasked(CreateUpdatePopup) is { } popup)
            popup.OnClose += () => done?.Invoke(true);
        else
            done?.Invoke(true);
    }

    static UniversalPopUpView CreateUpdatePopup()
    {
        var popup = new UniversalPopUpView(UniversalPopUpView.TopUpErrorPopup);
        popup.ShowErrorPopup("topup_update_body".Localize(), "update_btn".Localize(), UpdateGame.OpenStorePage,
            "topup_update_header".Localize(), enableCloseButton: true);
        return popup;
    }

    /// <summary>Class and field names are keys in the save file.</summary>
    public sealed class TopUpsManagerData
    {
        /// <summary>Granted, but the server has yet to hear of it.</summary>
        public string? inProgressPaymentId;

        public int reminderPopupShownCount;
        public HashSet<int> receivedBonuses = [];
    }
}
