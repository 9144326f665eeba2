namespace Velvetine;

/// <summary>The names under which a cohort lists its events and offers.</summary>
public static class GameEventIds
{
    public const string EpicCharactersLiveOpsSale = "epic_characters_live_ops_sale";
    public const string UnlimitedSwipesLiveOpsSale = "unlimited_swipes_live_ops_sale";
    public const string PaidInteractivesLiveOpsSale = "paid_interactives_live_ops_sale";
    public const string FreeBlowKissLiveOps = "free_blow_kiss_live_ops";
    public const string DoubleOffer = "double_offer";
    public const string InstantOffer = "instant_offer";
    public const string TicketsForAd = "tickets_for_ad";
    public const string CashbackOffer = "cashback_offer";
    public const string CashbackLiveOps = "cashback_live_ops";
    public const string LuckyHandLiveOps = "lucky_hand_live_ops";
    public const string RiskFreeLuckyHandLiveOps = "risk_free_lucky_hand_live_ops";
    public const string ProlongedOffer = "prolonged_offer";
    public const string WheelOfFortunePhoto = "wheel_of_fortune_photo";
    public const string WheelOfFortuneVoice = "wheel_of_fortune_voice";
    public const string UltimateCharactersLiveOpsSale = "ultimate_characters_live_ops_sale";
    public const string SuperSaleLiveOps = "super_sale_live_ops";
    public const string AdBonusOffer = "ad_bonus_offer";
}
