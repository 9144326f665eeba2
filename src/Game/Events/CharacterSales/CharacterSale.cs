namespace Velvetine;

/// <summary>One of the two live events that lower the price of a kind of character.</summary>
public sealed class CharacterSale
{
    public static readonly CharacterSale Epic =
        new(GameEventIds.EpicCharactersLiveOpsSale, ["chloe", "yuna", "ines", "omar", "finn", "jin"]);
    public static readonly CharacterSale Ultimate =
        new(GameEventIds.UltimateCharactersLiveOpsSale, ["vera", "leilani", "viktor", "mateo"]);

    readonly string[] _hosts;

    CharacterSale(string eventId, string[] hosts)
    {
        EventId = eventId;
        _hosts = hosts;
    }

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

    /// <summary>Its host is somebody whom this player can buy in it.</summary>
    public Casting Casting
    {
        get
        {
            var onSale = Characters.SelectCanBeMatchedCharacters().Select(character => character.Id).ToHashSet();
            var host = Array.Find(_hosts, onSale.Contains) ?? _hosts[0];
            return this == Epic
                ? new("epic_sale_name", $"epic_sale_joke_{host}", Stock.Lilac, host, Pose.Smile, Backdrop.Place("living_room"))
                : new("ult_sale_name", $"ult_sale_joke_{host}", Stock.Night, host, Pose.Flirty, Backdrop.Place("cafe"));
        }
    }

    static EpicCharactersManager Characters => Game.EpicCharactersManager;

    /// <summary>The sale of the character's kind, running or not.</summary>
    public static CharacterSale? Of(CharacterInfo character) =>
        Array.Find([Epic, Ultimate], sale => sale.EventId == EventManager.SelectSaleEventIdForCharacter(character));

    public TimeSpan GetTimeLeft() => Game.EventManager.GetTimeLeft(EventId);
}
