namespace Velvetine;

public enum PaymentState { All, NonPayer, Payer }

/// <summary>The players who have been here for at least so many whole days, and have or haven't paid.</summary>
public sealed record Segment(string Id, int MinDaysAfterInstall, PaymentState Payment);

/// <summary>Places the player in a segment, at start-up and after each purchase. Adverts and bonuses differ by segment.</summary>
public sealed class PlayerSegmentationManager
{
    public const string Default = "Default";

    public static readonly Segment DefaultSegment = new(Default, -1, PaymentState.All);

    readonly Config _config;

    public PlayerSegmentationManager(GameBalance balance)
    {
        _config = balance.SegmentationConfig;
        Game.Player.OnPurchaseCommitted += Refresh;
    }

    public event Action<Segment>? OnSegmentChanged;

    public Segment CurrentSegment { get; private set; } = DefaultSegment;

    public static bool IsPlayerBelongsTo(Player player, Segment segment) =>
        player.GetTimeSinceInstall().Days >= segment.MinDaysAfterInstall
        && (segment.Payment == PaymentState.All
            || segment.Payment == (player.HasBoughtSomething ? PaymentState.Payer : PaymentState.NonPayer));

    public void Refresh()
    {
        var segment = _config.Segments.FindLast(candidate => IsPlayerBelongsTo(Game.Player, candidate)) ?? DefaultSegment;
        if (segment.Id == CurrentSegment.Id)
            return;
        CurrentSegment = segment;
        OnSegmentChanged.RaiseGuarded(segment);
    }

    [BalanceConfig(FirebaseNames.PlayersSegmentationConfig)]
    public sealed class Config : ConfigBase
    {
        /// <summary>The last one that fits counts.</summary>
        public List<Segment> Segments = [];
    }
}
