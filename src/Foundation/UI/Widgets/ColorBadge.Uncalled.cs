namespace Velvetine;

/// <summary>The tone of all discounts from a size upwards.</summary>
public sealed record BadgeColors(float ThresholdValue, Tone Tone);

/// <summary>A tag whose colour tells how large a discount is.</summary>
public sealed class ColorBadge(params BadgeColors[] colors) : Tag("", Tone.Butter)
{
    /// <summary>A discount below all thresholds takes the tone of the highest.</summary>
    public ColorBadge Setup(float discountValue, string textValue)
    {
        var descending = colors.OrderByDescending(entry => entry.ThresholdValue).ToList();
        Tone = (descending.Find(entry => entry.ThresholdValue <= discountValue) ?? descending.FirstOrDefault())?.Tone ?? Tone;
        Showing(textValue);
        return this;
    }
}
