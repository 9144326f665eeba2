namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class CurrencyItem
{
    /// <summary>Another currency is ignored.</summary>
    public void AddReward(Reward more, bool isAnimate = false)
    {
        if (more.currency == Reward.currency)
            Change(Reward with { amount = Reward.amount + more.amount }, isAnimate);
    }
}
