namespace Velvetine;

/// <summary>Invites the player to become a VIP, or says how long they still are one.</summary>
public sealed class WallSubscriptionWidget : TapButton
{
    const float StubWidth = 280;

    readonly Ticket _ticket = new(Tone.Paper, Look.Corner, StubWidth) { StubTone = Tone.Cherry };
    readonly TextLocalizer _title, _text;

    public WallSubscriptionWidget() : base(() => Game.ScreenManager.Show(new SubscriptionScreen("wall_premium_widget")))
    {
        IsCached = true;
        LooksOnWhenOff = true;
        _ticket.Body.Children = [
            Ui.Row(28, [
                Ui.Icon(Icons.Crown, 116).Colored(Look.Butter2),
                Ui.Column(0, [_title = Ui.Heading().OneLine(), _text = Ui.Small().Soft().OneLine()]).Grow(),
            ]).Fill((36, 0)),
        ];
        _ticket.Stub.Children = [Ui.Strong("wall_vip_subscribe").OneLine().Centered().Fill((16, 0))];
        Children = [_ticket];
    }

    protected override void OnEnable()
    {
        var isVip = Game.BenefitsManager.IsVip;
        Interactable = !isVip;
        _ticket.StubSize = isVip ? 0 : StubWidth;
        _title.Localize(isVip ? "wall_vip_member" : "vip_screen_title");
        if (isVip)
            Every(1, ShowExpiration);
        else
            _text.With(text => text.IsActive = true).Localize("wall_vip_text");
    }

    void ShowExpiration()
    {
        var subscription = Game.SubscriptionManager.GetSubscription(SubscriptionBenefits.VipPass);
        _text.IsActive = SubscriptionHelper.TryGetExpirationLabelForGoldenSubscription(subscription, out var label);
        _text.Showing(label);
    }
}
