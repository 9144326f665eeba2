namespace Velvetine;

/// <summary>A VIP's card: which pass, and for how much longer.</summary>
public sealed class SubscriptionActive : Plate
{
    readonly TextLocalizer _title = Ui.Heading();
    readonly Text _expiration = Ui.Body();

    public SubscriptionActive() : base(Tone.Butter, Look.CardCorner) => Children = [
        Ui.Row(36, [new PlayerAvatar(Look.Corner).Square(200), Ui.Column(6, [_title, _expiration]).Grow()]).Fill(Look.Margin),
    ];

    public void ShowAsNonExpiring()
    {
        _title.Localize("subscription_nonexp");
        _expiration.Showing(() => "subscription_unlim_desc".Localize());
    }

    public void SetSubscription(PurchasedSubscription subscription)
    {
        _title.Localize(Game.GameBalance.SubscriptionsConfig.GetSubscription(subscription.Sku)?.TitleKey ?? "vip_screen_title");
        _expiration.Showing(
            () => SubscriptionHelper.TryGetExpirationLabelForGoldenSubscription(subscription, out var label) ? label : "");
    }
}
