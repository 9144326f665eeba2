namespace Velvetine;

public sealed class SubscriptionReminder(SubscriptionReminderManager tally) : Reminder(ReminderType.VipSubscription)
{
    readonly int _collected = tally.CollectedRewards;
    readonly bool _isVip = Game.BenefitsManager.IsVip;

    public override bool CanBeAdded(IEnumerable<Reminder> waiting) => !waiting.OfType<SubscriptionReminder>().Any();

    // A pass bought meanwhile has begun the count anew, and left nothing to tell.
    public override bool CanBeShown() =>
        !Game.ScreenManager.HasScreen<DailyBonusPopup>() && Game.BenefitsManager.IsVip == _isVip;

    public override ReminderPlate CreatePlate() => new SubscriptionReminderPlate(tally, _collected, _isVip);
}

/// <summary>What the daily bonuses have brought: thanks to the VIP pass, or beside what it would have brought.</summary>
public sealed class SubscriptionReminderPlate : ReminderPlate
{
    readonly SubscriptionReminderManager _tally;

    public SubscriptionReminderPlate(SubscriptionReminderManager tally, int collected, bool isVip)
    {
        _tally = tally;
        Frame = isVip ? Look.Butter : Look.Line;
        Children = [
            Toast(
                Host(Art.Face("amara")),
                [
                    Ui.Strong("gems_notif_title").Filling("num", collected.Grouped()).OneLine(),
                    isVip ? ThanksToThePass(tally, collected) : WithThePass(tally, collected),
                ],
                isVip ? Ui.Icon(Icons.Crown, 72).Colored(Look.Butter2) : Ui.Button("gems_notif_show", ShowPass).Small()),
        ];
    }

    protected override void OnDisable() => _tally.ResetCollectedReward();

    static TextLocalizer ThanksToThePass(SubscriptionReminderManager tally, int collected) => Message("gems_notif_vip",
        new LocPair("vip_true", collected.Grouped()),
        new LocPair("coeff", $"{tally.VipRewardsMax / Math.Max(1, tally.NormalRewardsMax)}"));

    static TextLocalizer WithThePass(SubscriptionReminderManager tally, int collected) => Message("gems_notif_novip",
        new LocPair("vip_false", collected.Grouped()),
        new LocPair("vip_true", tally.VipRewardsMax.Grouped()));

    static TextLocalizer Message(string key, params LocPair[] figures) =>
        Ui.Small(key).Soft().OneLine().With(text => text.Localize(figures));

    void ShowPass()
    {
        var open = Game.ScreenManager.Uncover<SubscriptionScreen>();
        (open ?? Game.ScreenManager.Show(new SubscriptionScreen("vip_benefits_notification"))).OpenGoldTab();
        Close();
    }
}
