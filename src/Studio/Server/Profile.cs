namespace Velvetine.Studio;

/// <summary>An account of a social network; the type is the protocol's number for the network.</summary>
public sealed record SocialAccount(string Id, int Type);

/// <summary>One purchase in the web shop, as the game is told of it.</summary>
public sealed record Payment(string PaymentId, string BundleId, string DeveloperPayload, int AmountUsdMilli, long PayedAt)
{
    public string TransactionId => $"webshop-{PaymentId}";
    public string DeviceType => "ANDROID";
    public string AggregatorType => "KORB";
    public bool IsSubscription => false;
    public object? SubscriptionInfo => null;
    public bool UnableToConsume { get; init; }
    public string? UnableToConsumeError { get; init; }
}

/// <summary>One player as the server keeps them. Immutable, so that a change that can't be written never happened.</summary>
public sealed record Profile(string UserId)
{
    /// <summary>0 until the first upload.</summary>
    public long StateId { get; init; }

    /// <summary>The JSON text of each save item.</summary>
    public IReadOnlyDictionary<string, string> State { get; init; } = new Dictionary<string, string>();

    public SocialAccount? Account { get; init; }

    /// <summary>The account went on with another profile, which this one's device has yet to learn.</summary>
    public bool HasLostAccount { get; init; }

    /// <summary>The state that stayed with the account when this profile's player signed out.</summary>
    public long? LeftStateId { get; init; }

    public IReadOnlyList<Payment> Payments { get; init; } = [];
    public IReadOnlyList<string> ConsumedPaymentIds { get; init; } = [];

    internal long Length => State.Sum(item => (long)item.Key.Length + item.Value.Length);

    /// <summary>Whether the game has yet to confirm this payment, or to give it up.</summary>
    internal bool IsOpen(Payment payment) => !payment.UnableToConsume && !ConsumedPaymentIds.Contains(payment.PaymentId);

    internal object ToUser() => new { UserId, playerState = State, StateId, unreadMessages = 0, sn = Account };
}

/// <summary>An installation of the game: the profile it plays, and the digests of the tokens it was given.</summary>
sealed record Device(string Id, string UserId, IReadOnlyList<string> TokenDigests);
