namespace Velvetine;

/// <summary>One of the two live events that lower the price of a kind of character.</summary>
public sealed class CharacterSale
{
    public static readonly CharacterSale Epic = new(GameEventIds.EpicCharactersLiveOpsSale);
    public static readonly CharacterSale Ultimate = new(GameEventIds.UltimateCharactersLiveOpsSale);

    CharacterSale(string eventId) => EventId = eventId;

    public string EventId { get; }

    // The deck may deal before the schedule has been read.
    public bool IsRunning => Game.Find<EventManager>()?.IsEventActualNow(EventId) ?? false;

    /// <summary>Whether the player could still buy somebody of this kind.</summary>
    public bool HasCharacters => this == Epic
        ? Characters.IsAnyEpicCharacterEligibleForLiveOpsSale()
        : Characters.IsAnyUltimateCharacterEligibleForLiveOpsSale();

    /// <summary>In percent, as it is advertised.</summary>
    public int Discount => this == Epic
        ? Characters.Config.SelectDiscountForEpicCharacter(hasVipDiscount: false, isSale: true)
        : Characters.Config.SelectDiscountForUltimateCharacter(
            EpicCharactersConfig.DefaultUltimateCharacterPriceTierId, hasVipDiscount: false, isSale: true);

    /// <summary>The key of the line that states the discount.</summary>
    public string FactsKey => this == Epic ? "epic_sale" : "ult_sale_title";

    /// <summary>The same line for a sale that has yet to begin.</summary>
    public string AnnouncementKey => this == Epic ? "epic_sale_desc_short" : "ult_sale_desc_short";

    public Casting Casting =>
        this == Ultimate ? new("ult_sale_name", "ult_sale_joke", Stock.Night, "vera", Pose.Flirty, Backdrop.Place("cafe"))
        : Game.Player.PreferredGender == Gender.Male ? EpicCasting("omar")
        : EpicCasting("chloe");

    static EpicCharactersManager Characters => Game.EpicCharactersManager;

    /// <summary>The sale of the character's kind, running or not.</summary>
    public static CharacterSale? Of(CharacterInfo character) =>
        Array.Find([Epic, Ultimate], sale => sale.EventId == EventManager.SelectSaleEventIdForCharacter(character));

    public TimeSpan GetTimeLeft() => Game.EventManager.GetTimeLeft(EventId);

    static Casting EpicCasting(string host) =>
        new("epic_sale_name", $"epic_sale_joke_{host}", Stock.Lilac, host, Pose.Smile, Backdrop.Place("living_room"));
}
