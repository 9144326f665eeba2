namespace Velvetine;

/// <summary>Which golden ticket a story takes, by its length.</summary>
[BalanceConfig(FirebaseNames.GoldenTicketsConfig)]
public sealed class GoldenTicketsConfig : ConfigBase
{
    public int minChaptersForTier1;
    public int minChaptersForTier2;

    /// <summary>0 for a story too short for any ticket.</summary>
    public int TierFor(int chapters) =>
        chapters >= minChaptersForTier2 ? 2
        : chapters >= minChaptersForTier1 ? 1
        : 0;
}
