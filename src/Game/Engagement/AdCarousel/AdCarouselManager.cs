using static Velvetine.AdCarouselFinalItemType;

namespace Velvetine;

/// <summary>The matinee: a daily row of rewards, most for a video, that ends in silver VIP or a VIP's loot box.</summary>
public sealed class AdCarouselManager(Storage storage, GameBalance balance, ITimeManager clock) : ITimerHandler
{
    readonly AdCarouselData _data = storage.GetOrNew<AdCarouselData>();
    List<AdCarouselItemData>? _day;

    public event Action? OnAnyItemClaimed;

    public AdCarouselConfig Config { get; } = balance.AdCarouselConfig;

    public bool IsAvailable => Config is { isEnabled: true, adsCarouselItemConfigs.Count: > 0 }
        && Game.Player.GetTimeSinceInstall().TotalHours >= Config.appInstallLaunchDelayHours;

    public TimeSpan DelayBetweenAdViews => TimeSpan.FromSeconds(Config.delayBetweenAdViewsInSeconds);

    public float SilverHours => Config.nonVipFinalAdsCarouselItemConfig.durationInHours;

    /// <summary>Until the selected item can be taken.</summary>
    public TimeSpan WaitLeft => Stamps.Until(GetSelectedCarouselItem().availabilityDate, clock.Now, DelayBetweenAdViews);

    public TimeSpan TimeToReset => clock.TimeToMidnight;

    public bool CanClaim => IsAnyCarouselItemUnclaimed() && WaitLeft == TimeSpan.Zero;

    public void Init() => Game.ShowcaseManager.Register(
        new(nameof(AdCarouselShowcasePlate), () => IsAvailable ? AdCarouselShowcasePlate.Create : null)
        {
            Timer = this,
            EndsIn = () => TimeToReset,
        });

    /// <summary>The regular items and then the final one. It is another list on each day.</summary>
    public IReadOnlyList<AdCarouselItemData> GetCarouselItems()
    {
        ResetIfNeed();
        _day ??= BuildDay();
        if (!_day[^1].isClaimed)
            _day[^1].finalItemType = Game.BenefitsManager.IsVip ? ForVip : ForNonVip;
        return _day;
    }

    public AdCarouselItemData GetSelectedCarouselItem() => GetCarouselItems().First(item => item.isSelected);

    public bool IsAnyCarouselItemUnclaimed() => !GetSelectedCarouselItem().isClaimed;

    public string GetItemTitle(int itemIndex) =>
        Config.isTitleDesignationEnabled ? Config.adsCarouselItemConfigs.ElementAtOrDefault(itemIndex)?.title ?? "" : "";

    public TimeSpan GetTimer() => !IsAvailable ? TimeSpan.Zero : WaitLeft.IsPositive() ? WaitLeft : TimeToReset;

    public Payout ClaimSelectedItem() => Claim(GetSelectedCarouselItem());

    /// <summary>The caller has shown the video, if the item costs one. Silver VIP is no part of the payout.</summary>
    public Payout Claim(AdCarouselItemData item)
    {
        if (item.isClaimed || !CanClaim)
            return Payout.None;

        using var hold = storage.HoldSaves();
        MoveOn(GetCarouselItems(), item);
        if (item.finalItemType == ForNonVip)
            Game.SilverVipMembershipManager.AddOrRefresh(SilverHours, isAllowedToShowReceivedPopup: false);
        var goods = item.finalItemType == ForVip ? DrawLoot().Grant("ad_carousel_lootbox") : item.Goods.Grant("AdCarousel");
        OnAnyItemClaimed.RaiseGuarded();
        return goods;
    }

    /// <summary>Whoever has been there needs no introduction.</summary>
    public void SkipIntroduction() => _data.introductoryPopupViewedCount = 1;

    public BaseScreen? ShowIntroductoryPopupIfNeed() =>
        IsIntroductionDue() ? Game.ScreenManager.ShowUnasked(CreateIntroduction, IsIntroductionDue) : null;

    public void ShowTutorialForFinalReward()
    {
        if (GetCarouselItems()[^1].finalItemType == ForVip)
            Game.ScreenManager.CreateScreen<AdCarouselTutorialForVipFinalRewardPopup>();
        else
            Game.ScreenManager.Show(new SilverVipWithBenefitsPopup("carousel_popup_vip2".Localize("num", SilverHours)));
    }

    /// <summary>The first that is left, or the last once all are taken.</summary>
    static AdCarouselItemData SelectNext(IReadOnlyList<AdCarouselItemData> day)
    {
        var next = day.FirstOrDefault(item => !item.isClaimed) ?? day[^1];
        foreach (var item in day)
            item.isSelected = item == next;
        return next;
    }

    void ResetIfNeed()
    {
        if (_data.itemsOfOtherDays.TurnTo(clock.NextMidnight, ref _data.nextResetDate, ref _data.adCarouselItems))
            _day = null;
    }

    /// <summary>What was reached stands as it was saved; the settings, which may have changed since, give the rest.</summary>
    List<AdCarouselItemData> BuildDay()
    {
        var configs = Config.adsCarouselItemConfigs;
        var day = _data.adCarouselItems.Where(item => !item.IsFinal).Take(configs.Count).ToList();
        var final = _data.adCarouselItems.Find(item => item.IsFinal) ?? new() { isFree = true };
        foreach (var config in final.isClaimed ? [] : configs[day.Count..])
            day.Add(new() { isFree = config.isFree, reward = config.reward });
        day.Add(final);
        SelectNext(day);
        return day;
    }

    void MoveOn(IReadOnlyList<AdCarouselItemData> day, AdCarouselItemData claimed)
    {
        claimed.isClaimed = true;
        claimed.availabilityDate = default;
        var next = SelectNext(day);
        if (!next.isFree)
            next.availabilityDate = clock.Now + DelayBetweenAdViews;
        _data.adCarouselItems = [.. day.Where(item => item.isClaimed || item.isSelected)];
    }

    Payout DrawLoot()
    {
        if (Config.LootAt(Rng.Range(0f, 1f)) is { } loot)
            return new Payout(loot, BoosterUnits.Minutes);
        Tessel.LogError("Incorrect reward: the chances of the loot box add up to less than 1", nameof(AdCarouselManager));
        return Payout.None;
    }

    bool IsIntroductionDue() => _data.introductoryPopupViewedCount == 0 && IsAvailable;

    AdCarouselIntroductoryPopup CreateIntroduction()
    {
        _data.introductoryPopupViewedCount++;
        return new AdCarouselIntroductoryPopup();
    }
}
