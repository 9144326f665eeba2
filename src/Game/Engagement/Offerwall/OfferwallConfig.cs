namespace Velvetine;

/// <summary>Whether there is an offerwall, and when it pays more.</summary>
[BalanceConfig(FirebaseNames.OfferwallConfig)]
public sealed class OfferwallConfig : ConfigBase
{
    public bool IsEnabled;
    public List<OfferwallPromoConfig>? Promotions;

    /// <summary>The multiplier at a local time. A promotion without readable dates hides all after it.</summary>
    public float? MultiplierAt(DateTime now)
    {
        foreach (var promotion in Promotions ?? [])
        {
            if (!TryRead(promotion.StartDate, "start", out var start) || !TryRead(promotion.EndDate, "end", out var end))
                return null;
            if (start <= now && now < end)
                return promotion.Multiplier;
        }
        return null;
    }

    static bool TryRead(string? text, string which, out DateTime date)
    {
        if (text.TryParseToDate(out date))
            return true;
        if (!text.IsNullOrEmpty())
            Tessel.LogError($"Wrong promo {which} date time format: {text}", nameof(OfferwallController));
        return false;
    }
}

/// <param name="Multiplier">Only shown: the service decides what an offer pays.</param>
public sealed record OfferwallPromoConfig(string? Id, string? StartDate, string? EndDate, float Multiplier);
