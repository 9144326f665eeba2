namespace Velvetine;

/// <summary>What a web-shop payment says is to be granted.</summary>
public sealed class TopUpPayload
{
    /// <summary>The lowest version of the game that understands it.</summary>
    public string? version;

    public List<ShortenedReward>? rewards;

    /// <summary>0 for none.</summary>
    public int bonusId;

    internal bool HasNegativeAmount => rewards?.Exists(reward => reward.amount < 0) ?? false;

    /// <summary>A version that is no number is no reason to hold a payment back, but a missing one is.</summary>
    public bool IsTooNewFor(string gameVersion) =>
        version.IsNullOrEmpty() || Version.FromString(version) > Version.FromString(gameVersion);
}
