namespace Velvetine;

/// <summary>The free gems of the day or of the night: to be collected once within their hours.</summary>
public sealed class StoreDailyRewardItem : StoreItem
{
    readonly BonusType _type;
    readonly Node _info;
    State? _shown;

    public StoreDailyRewardItem(BonusType type) : base(StoreItemBackroundSize.Small)
    {
        _type = type;
        Title.Localize(type == BonusType.Daily ? "store_daily_bonus" : "store_night_bonus");
        _info = Body.Add(Ui.IconButton(Icons.Info, () => Game.ScreenManager.CreateScreen<DailyVipOfferPopup>())
            .AsIcon(96, Look.TabCorner).Pin(Align.TopRight, 20, 20));
    }

    static RewardController Rewards => Game.RewardController;
    static bool IsVip => Game.BenefitsManager.IsVip;

    int Amount => Game.RewardController.GetBonus(_type).AmountOf(CurrencyType.Gems);

    protected override void OnUpdate()
    {
        var isClaimed = Rewards.IsRewardCollectedToday(_type);
        var isOver = isClaimed || Game.TimeManager.Now.Hour >= Rewards.GetAllowedInterval(_type).EndHour;
        var state = new State(Amount, IsVip, Rewards.IsRewardReadyCheck(_type), isClaimed, isOver);
        if (state != _shown)
            Show(state);
    }

    protected override void Activate()
    {
        if (Rewards.IsRewardReadyCheck(_type))
            Rewards.ClaimBonus(_type).Fly(then: OfferNotifications);
    }

    static void OfferNotifications() =>
        Game.NotificationManager.ShowPushNotificationsPopupIfNeed(PushPopupSource.Reward).Forget();

    void Show(State state)
    {
        _shown = state;
        _info.IsActive = !state.IsVip;
        Picture.Sprite = state.IsClaimed ? Icons.Punched : Art.GemPack(state.IsVip ? 3 : 1);
        Picture.Colored(state.IsClaimed ? Look.Faint : Color.White);
        SetGradientColor(state.IsVip ? Look.Butter2 : null);
        ShowGoods(Payout.Gems(state.Amount));

        var (start, end) = Rewards.GetAllowedInterval(_type);
        var day = state.IsOver ? "reward_tomorrow" : "reward_today";
        if (state.IsReady)
            ShowStub(Tone.Butter, Ui.Heading("reward_collect").OneLine());
        else
            ShowStub(Tone.Paper2, Ui.Label(day), Ui.Tiny().Showing($"{start}:00 - {end}:00"));
    }

    sealed record State(int Amount, bool IsVip, bool IsReady, bool IsClaimed, bool IsOver);
}
