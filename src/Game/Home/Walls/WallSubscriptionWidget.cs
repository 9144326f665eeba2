namespace Velvetine;

/// <summary>Invites the player to become a VIP, or says how long they still are one.</summary>
public sealed class WallSubscriptionWidget : TapButton
{
    const float StubWidth = 280;

    readonly Ticket _ticket = new(Tone.Paper, Look.Corner, StubWidth) { StubTone = Tone.Cherry };
    readonly TextLocalizer _title, _text;
    readonly Image _crown;

    public WallSubscriptionWidget() : base(() => Game.ScreenManager.Show(new SubscriptionScreen("wall_premium_widget")))
    {
        IsCached = true;
        LooksOnWhenOff = true;
        _ticket.Body.Children = [
            Ui.Row(28, [
                _crown = Ui.Icon(Icons.Crown, 116),
                Ui.Column(0, [_title = Ui.Heading().OneLine(), _text = Ui.Small().Soft().OneLine()]).Grow(),
            ]).Fill((36, 0)),
        ];
        _ticket.Stub.Children = [Ui.Strong("wall_vip_subscribe").OneLine().Centered().Fill((16, 0))];
        Children = [_ticket];
    }

    protected override void OnEnable()
    {
        var benefits = Game.BenefitsManager;
        var isMember = benefits.IsVip || benefits.IsSilverVip;
        Interactable = !isMember;
        _ticket.StubSize = isMember ? 0 : StubWidth;
        _ticket.Tone = benefits.IsOnlySilverVip ? Tone.Silver : Tone.Paper;
        _crown.Colored(benefits.IsOnlySilverVip ? Look.Ink : Look.Butter2);
        _title.Localize(benefits.IsVip ? "wall_vip_member" : isMember ? "silver_vip_member" : "vip_screen_title");
        if (isMember)
            Every(1, ShowExpiration);
        else
            _text.With(text => text.IsActive = true)
                .Localize(Game.PremiumCharactersManager.GetCharacters().Any() ? "wall_vip_text" : "store_vip_body");
    }

    void ShowExpiration()
    {
        if (Game.BenefitsManager.IsOnlySilverVip)
        {
            _text.Showing(SubscriptionHelper.GetSilverSubscriptionExpirationLabel());
            return;
        }

        var subscription = Game.SubscriptionManager.GetSubscription(SubscriptionBenefits.VipPass);
        _text.IsActive = SubscriptionHelper.TryGetExpirationLabelForGoldenSubscription(subscription, out var label);
        _text.Showing(label);
    }
}
