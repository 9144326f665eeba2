namespace Velvetine;

/// <summary>Everything that can be earned or spent. Saves and settings hold the numbers, and as map keys the names.</summary>
public enum CurrencyType
{
    Gems,
    Booster,
    Swipes,
    BlowAKissTickets,
    PhotoTickets,
    HotPhotoTickets,
    VoiceTickets,
    HotVoiceTickets,
    LuckyToken,
    RiskFreeLuckyToken,
    GoldenTicketTier1,
    GoldenTicketTier2,
}
