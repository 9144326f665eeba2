using Newtonsoft.Json;

namespace Velvetine;

/// <summary>How the amount of a booster is to be read; a reward doesn't say so itself.</summary>
public enum BoosterUnits { Minutes, Hours }

/// <summary>An amount of one currency: what the game hands out, and what it asks.</summary>
public readonly record struct Reward(CurrencyType currency, int amount)
{
    const string LogChannel = nameof(Reward);

    /// <summary>Whoever has bought unlimited swipes gets gems in place of more swipes.</summary>
    internal static bool AreSwipesUnlimited => Game.Find<UnlimitedSwipesManager>() is { HasUnlimitedSwipesBeenPaid: true };

    public Reward ConvertIfNeeded() => ConvertIfNeeded(Game.GameBalance.GeneralSettings.SwipesToGemsConversionCoeff);

    public Reward ConvertIfNeeded(int swipesToGemsConversionRate) =>
        currency == CurrencyType.Swipes && AreSwipesUnlimited
            ? new(CurrencyType.Gems, swipesToGemsConversionRate * amount)
            : this;

    public string GetFormattedReward(BoosterUnits boosterUnits = BoosterUnits.Hours)
    {
        if (currency != CurrencyType.Booster)
            return amount.Grouped();
        if (!Enum.IsDefined(boosterUnits))
        {
            Tessel.LogError($"Unsupported boosterUnits duration, value = {boosterUnits}", LogChannel);
            return "";
        }

        var span = boosterUnits == BoosterUnits.Hours ? TimeSpan.FromHours(amount) : TimeSpan.FromMinutes(amount);
        return span.AsDuration();
    }

    public override string ToString() => Json.Write(this);
}

/// <summary>A reward as the web shop's payloads spell it.</summary>
public readonly partial record struct ShortenedReward(
    [property: JsonProperty("c")] CurrencyType currency, [property: JsonProperty("a")] int amount)
{
    public override string ToString() => Json.Write(this);
}

/// <summary>What a product gives on one platform in place of its usual rewards.</summary>
public readonly record struct PlatformSpecificReward(TargetPlatform targetPlatform, List<Reward> rewards);
