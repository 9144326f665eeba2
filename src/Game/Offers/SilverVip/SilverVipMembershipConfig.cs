namespace Velvetine;

/// <summary>What a VIP gets that a silver member may get too.</summary>
public enum VipPerk { PremiumMatches, Themes, Avatars, EpicDiscount, FreeSwipeBack, MiniGames }

/// <summary>What the silver membership costs, and which perks come with it.</summary>
[BalanceConfig(FirebaseNames.SilverVipMembershipConfig)]
public sealed class SilverVipMembershipConfig : ConfigBase, IValidation
{
    public List<PurchaseConfig> purchaseConfigs = [];
    public int selectedByDefaultIndex = 1;

    /// <summary>The keys of the texts that list the perks.</summary>
    public string[] benefits = [];

    /// <summary>How long before the end the player is reminded; 0 switches this off.</summary>
    public float renewReminderHours = 2;

    public bool isPremiumCharactersMatchesAllowed;
    public bool isThemesSwitchingAllowed;
    public bool isVipAvatarsAllowed;
    public bool isEpicAndUltimateCharactersDiscountAllowed;
    public bool isFreeSwipeBackAllowed;
    public bool isMiniGamesAllowed;

    public bool Allows(VipPerk perk) => perk switch
    {
        VipPerk.PremiumMatches => isPremiumCharactersMatchesAllowed,
        VipPerk.Themes => isThemesSwitchingAllowed,
        VipPerk.Avatars => isVipAvatarsAllowed,
        VipPerk.EpicDiscount => isEpicAndUltimateCharactersDiscountAllowed,
        VipPerk.FreeSwipeBack => isFreeSwipeBackAllowed,
        VipPerk.MiniGames => isMiniGamesAllowed,
        _ => false,
    };

    public bool IsValid() => Passes(Faults().FirstOrDefault(), $"{nameof(SilverVipMembershipConfig)}.ConfigValidation");

    IEnumerable<string> Faults()
    {
        if (purchaseConfigs is null or [])
            yield return "purchaseConfigs can't be empty";
        foreach (var (index, option) in (purchaseConfigs ?? []).Index())
        {
            if (option.price <= 0)
                yield return $"purchaseConfig {index} price is zero or negative";
            if (option.days <= 0)
                yield return $"purchaseConfig {index} days is zero or negative";
        }
        if (benefits is null or [])
            yield return "benefits can't be empty";
    }

    /// <param name="price">In gems.</param>
    /// <param name="badgeText">A text's key, or the words themselves.</param>
    public sealed record PurchaseConfig(int price, int days, string? badgeType = null, string? badgeText = null);
}
