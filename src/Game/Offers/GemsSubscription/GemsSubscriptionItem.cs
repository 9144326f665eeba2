namespace Velvetine;

/// <summary>The store's tile of the gems subscription: an invitation, today's gems, or the wait for tomorrow's.</summary>
public sealed class GemsSubscriptionItem : StoreItem
{
    (bool IsSubscribed, bool CanClaim)? _shown;

    public GemsSubscriptionItem() : base(StoreItemBackroundSize.Big)
    {
        var casting = GemsSubscriptionScreen.Casting;
        Picture.Holding(new Scenery(casting, Look.TabCorner));
        Title.Localize(casting.Title);
        Description.IsActive = true;
        Description.Showing(Status);
    }

    static GemsSubscriptionManager Manager => Game.GemsSubscriptionManager;

    protected override void Activate() => Game.ScreenManager.CreateScreen<GemsSubscriptionScreen>();

    protected override void OnEnable() => Refresh();

    protected override void OnUpdate() => Refresh();

    string Status() => _shown switch
    {
        { CanClaim: true } => "gems_sub_tile_ready".Localize(),
        { IsSubscribed: true } => GemsSubscriptionCheckIn.NextReward(),
        _ => "gems_sub_tile_offer".Localize(),
    };

    void Refresh()
    {
        var state = (IsSubscribed: Manager.Subscription != null, CanClaim: Manager.CanClaimDailyBonus());
        if (state == _shown)
            return;

        _shown = state;
        var plan = state.IsSubscribed ? Manager.GetActiveSubscriptionConfig() : null;
        ShowGoods(Payout.Gems(plan?.gemsPerDay ?? Manager.GetMaxDailyReward()));
        var tone = state.CanClaim ? Tone.Butter : state.IsSubscribed ? Tone.Paper2 : Tone.Cherry;
        ShowStub(tone,
            Ui.Tag("gems_sub_active_tag", Tone.Mint).ShownIf(state.IsSubscribed),
            Ui.Label(state.CanClaim ? "claim_btn" : "more_btn").OneLine().Centered());
    }
}
