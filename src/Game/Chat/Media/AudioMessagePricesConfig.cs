namespace Velvetine;

/// <summary>So many gems, or so many tickets instead.</summary>
public readonly record struct AudioMessagePrice(int gems, int tickets);

/// <summary>What a voice message costs: the longer and the hotter, the more.</summary>
[BalanceConfig(FirebaseNames.AudioMessagePricesConfig)]
public sealed class AudioMessagePricesConfig : ConfigBase
{
    public List<PriceByClipLength>? priceValueForLengthThreshold;

    /// <summary>For a message longer than every threshold.</summary>
    public int defaultPrice = 300;
    public int defaultTicketsPrice = 20;
    public float hotCoeff = 2.5f;
    public float hotTicketsCoeff = 1;

    public AudioMessagePrice GetPrice(AudioMessageType messageType, int seconds)
    {
        var price = new AudioMessagePrice(defaultPrice, defaultTicketsPrice);
        if (seconds == 0)
        {
            Tessel.LogError($"Incorrect audio message seconds length:{seconds}", nameof(AudioMessagePricesConfig));
            return price;
        }

        var fitting = priceValueForLengthThreshold?.Where(step => step.lenghtThreshold >= seconds);
        price = fitting?.MinBy(step => step.lenghtThreshold)?.prices ?? price;
        return messageType == AudioMessageType.Hot
            ? new((int)(hotCoeff * price.gems), (int)(hotTicketsCoeff * price.tickets))
            : price;
    }

    // The remote configuration spells it this way.
    public sealed record PriceByClipLength(int lenghtThreshold, AudioMessagePrice prices);
}
