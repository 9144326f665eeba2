namespace Velvetine;

/// <summary>Gems for a video, a few times a day.</summary>
public sealed class StoreFreeGemsItem : StoreItem
{
    const string Placement = AdPlacements.Store;

    bool _isWatching;
    ButtonWithCooldown? _stub;

    public StoreFreeGemsItem() : base(StoreItemBackroundSize.Tiny)
    {
        Picture.Sprite = Art.Gem;
        Description.IsActive = true;
        NeedsAim = true;
        ShowRibbon(new AdBonusBadge());
    }

    static AdManager Ads => Game.AdManager;
    static TimeSpan Cooldown => Game.RewardController.VideoWaitLeft;

    protected override void OnEnable()
    {
        Game.Instance.OnSlowUpdate += Refresh;
        Refresh();
    }

    protected override void OnDisable() => Game.Instance.OnSlowUpdate -= Refresh;

    protected override void Activate()
    {
        if (!_isWatching)
            Watch().Forget();
    }

    async Task Watch()
    {
        _isWatching = true;
        var gems = await Game.RewardController.WatchVideoForGems();
        _isWatching = false;
        if (!gems.IsEmpty)
        {
            Game.QuestsManager.NotifyOnFreeGemsCollected();
            gems.Fly(then: Game.AdBonusManager.ShowAdBoosterOfferPopupIfNeed);
        }
        if (IsEnabled)
            Refresh();
    }

    void Refresh()
    {
        if (Ads.GetPlacement(Placement) is not { } placement)
            return;
        Title.Localize("store_free_gems", "amount", Ads.GetReward(Placement));
        Description.Localize(placement.MaxPerDay > 0 ? "store_free_gems_views" : "store_free_gems_body",
            "views", $"{placement.ViewsToday}/{placement.MaxPerDay}");

        var isCoolingDown = Cooldown > TimeSpan.Zero;
        if (isCoolingDown == _stub?.IsCoolingDown)
            return;
        _stub = new ButtonWithCooldown(Ui.CenteredColumn(4, [Ui.Icon(Icons.Play), Ui.Strong("ads_watch")]), Look.TabCorner);
        ShowStub(isCoolingDown ? Tone.Paper2 : Tone.Mint, _stub.Sized(244, 116));
        if (isCoolingDown)
            _stub.SetTimeLeft(Cooldown, Ads.GetCooldownTime(Placement), () => _stub = null);
    }
}
