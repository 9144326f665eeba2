namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class SubscriptionManager
{
    /// <summary>For testers: the benefit ends at once. Nothing is saved.</summary>
    public void CheatRemoveSubscriptions(SubscriptionBenefits benefits)
    {
        _data.Subscriptions.RemoveAll(record => BenefitsOf(record) == benefits);
        _keptUntilRestart.Remove(benefits);
        NotifyStatusChanged(benefits);
    }
}
