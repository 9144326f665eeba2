namespace Velvetine;

/// <summary>Goods that the player gets together. A manager grants them; a view shows them and lets them fly.</summary>
public sealed class Payout
{
    /// <summary>Empty rewards are left out, and swipes become gems for a player who has unlimited swipes.</summary>
    public Payout(IEnumerable<Reward>? rewards, BoosterUnits boosterUnits)
    {
        List<Reward> goods = [.. (rewards ?? []).Where(reward => reward.amount > 0)];
        Rewards = goods.ProcessConversion();
        BoosterUnits = boosterUnits;
    }

    public Payout(Reward reward, BoosterUnits boosterUnits) : this([reward], boosterUnits)
    {
    }

    /// <summary>What a claim returns when there was nothing to claim.</summary>
    public static Payout None => new([], BoosterUnits.Hours);

    public IReadOnlyList<Reward> Rewards { get; }
    public BoosterUnits BoosterUnits { get; }

    public bool IsEmpty => Rewards.Count == 0;

    static CountersManager Counters => Game.CountersManager;

    public static Payout Gems(int amount) => new(new Reward(CurrencyType.Gems, amount), BoosterUnits.Hours);

    public int AmountOf(CurrencyType currency) => Rewards.Where(reward => reward.currency == currency).Sum(one => one.amount);

    public Payout Times(int factor) => new(Rewards.Select(reward => Multiply(reward, factor)), BoosterUnits);

    /// <summary>Both as one, with one entry for each currency. Hours and minutes add up to minutes.</summary>
    public Payout Plus(Payout other) => BoosterUnits == other.BoosterUnits
        ? new(Rewards.Concat(other.Rewards).Sum(), BoosterUnits)
        : new(InMinutes().Concat(other.InMinutes()).Sum(), BoosterUnits.Minutes);

    /// <summary>Puts the goods into the wallet and saves. The counters stand still until <see cref="Fly"/>.</summary>
    /// <param name="source">For analytics.</param>
    /// <param name="mark">Records that the goods were taken; it reaches the disk in the same write.</param>
    public Payout Grant(string source, Action? mark = null, IEnumerable<EventParameter>? parameters = null)
    {
        using var hold = Game.Storage.HoldSaves();
        mark?.Invoke();

        // One by one: a failure with one currency must not cost the others.
        foreach (var reward in Rewards)
            Log.Guard(() => Game.CurrenciesManager.AddCurrency(reward, source, BoosterUnits, parameters));
        return this;
    }

    /// <summary>Keeps granted goods off the counters, whatever refreshes them, until they fly or are revealed.</summary>
    public Payout HoldBack()
    {
        Counters.ResetModifiedDisplayValues(this, updateDisplayValue: false);
        Counters.SubstractDisplayValues(Rewards, modifierLink: this, BoosterUnits, updateDisplayValue: false);
        return this;
    }

    /// <summary>Shows granted goods on the counters without a flight.</summary>
    public void Reveal()
    {
        Counters.ResetModifiedDisplayValues(this, updateDisplayValue: false);
        foreach (var reward in Rewards)
            Counters.UpdateDisplayValue(reward.currency);
    }

    /// <summary>Sends granted goods to their counters. Touches are blocked on the way.</summary>
    /// <param name="then">Runs exactly once, when the last has landed; at once if there is nothing to fly.</param>
    /// <param name="from">On the canvas; its middle if left out.</param>
    public void Fly(Action? then = null, Vector2? from = null, bool darken = true)
    {
        Counters.ResetModifiedDisplayValues(this, updateDisplayValue: false);
        Counters.AnimateTrails(Rewards, then, BoosterUnits, from, darken);
    }

    static Reward Multiply(Reward reward, int factor) =>
        reward with { amount = int.CreateSaturating((long)reward.amount * factor) };

    IEnumerable<Reward> InMinutes() => Rewards.Select(reward =>
        reward.currency == CurrencyType.Booster && BoosterUnits == BoosterUnits.Hours ? Multiply(reward, 60) : reward);
}
