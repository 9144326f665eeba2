namespace Velvetine;

/// <summary>The levels that buyers of gems climb, and what each adds to a purchase.</summary>
[BalanceConfig(FirebaseNames.LoyaltySystemConfig)]
public sealed class LoyaltySystemConfig : ConfigBase, IValidation
{
    const int LevelsLimit = 5;

    /// <summary>The kinds of ticket that earn a bonus.</summary>
    public List<CurrencyType>? discountedTickets;

    public List<LoyaltySystemLevel> levels = [];

    public bool IsValid()
    {
        var fault = this switch
        {
            { levels: null or [] } => "levels can't be empty",
            { levels.Count: > LevelsLimit } => $"there can't be more than {LevelsLimit} levels",
            { discountedTickets: null } => "discountedTickets is missing",
            _ => null,
        };
        return Passes(fault, nameof(LoyaltySystemConfig));
    }
}

/// <param name="gemsRequired">To be bought within this level to reach the next.</param>
public sealed record LoyaltySystemLevel(int gemsRequired, int additionalGemsPercent, int additionalTicketsPercent);
