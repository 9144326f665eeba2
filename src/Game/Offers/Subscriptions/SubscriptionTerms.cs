namespace Velvetine;

/// <summary>The small print under a subscription, with the way to the store's own page.</summary>
public sealed class SubscriptionTerms : Column
{
    public SubscriptionTerms(string termsKey)
    {
        Stretches = false;
        Alignment = Align.Center;
        Padding = (Look.Margin, 8, Look.Margin, Look.Gap);
        Children = [
            Ui.Tiny(termsKey).Soft().Centered(),
            Ui.GhostButton("vip_manage", () => Game.BankController.OpenSubscriptionManager().Forget()),
        ];
    }
}
