namespace Velvetine;

/// <summary>What a subscriber sees: the plan and its end, and today's gems or the wait for tomorrow's.</summary>
public sealed class GemsSubscriptionCheckIn : Column
{
    readonly Plate _today;
    readonly Text _monthly = Ui.Heading(), _daily = Ui.Display();
    readonly Node _claim, _next;
    bool? _showsClaim;

    public GemsSubscriptionCheckIn()
    {
        Spacing = Look.Gap;
        Children = [
            Ui.Plate(Tone.Seat, Ui.Row(Look.Gap, [
                Ui.Column(0, [Ui.Strong("gems_sub_active"), Ui.Small().Showing(Expiration).Soft()]).Grow(),
                Ui.CenteredColumn(0, [Ui.Amount(Art.Gem, _monthly), Ui.Tiny("gems_sub_monthly").Soft()]),
            ]), (Look.Margin, 28)),
            _today = Ui.Card(Ui.Column(Look.Gap, [
                Ui.CenteredRow(Look.Margin, [
                    Ui.Icon(Art.GemPack(3), 240),
                    Ui.Column(0, [_daily, Ui.Body("gems_sub_daily").Soft()]),
                ]),
                _claim = Ui.RewardButton("claim_btn", () => Manager.ClaimDailyBonus().Fly()),
                _next = Ui.Strong().Showing(NextReward).Centered().Sized(height: 144),
            ])),
        ];
    }

    static GemsSubscriptionManager Manager => Game.GemsSubscriptionManager;

    public static string NextReward() => "gems_sub_next".Localize() + " " + Manager.TimeToNextDailyReward().AsTimeLeft();

    protected override void OnEnable()
    {
        var plan = Manager.GetActiveSubscriptionConfig();
        _monthly.Showing((plan?.gemsPerMonth ?? 0).Grouped());
        _daily.Showing($"+{(plan?.gemsPerDay ?? 0).Grouped()}");
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var canClaim = Manager.CanClaimDailyBonus();
        if (canClaim == _showsClaim)
            return;

        _showsClaim = canClaim;
        _claim.IsActive = canClaim;
        _next.IsActive = !canClaim;
        _today.Tone = canClaim ? Tone.Paper : Tone.Night;
    }

    static string Expiration() =>
        SubscriptionHelper.TryGetExpirationLabelForGoldenSubscription(Manager.Subscription, out var label) ? label : "";
}
