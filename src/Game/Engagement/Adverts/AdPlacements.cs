namespace Velvetine;

public enum AdvertisementResult { None, NotAvailable, Success, Failure, Canceled, AlreadyShowing }

/// <summary>The places at which a video can stand in for a price.</summary>
public static class AdPlacements
{
    public const string CharOffline = nameof(CharOffline);
    public const string AdditionalSwipe = nameof(AdditionalSwipe);
    public const string ImproveRelationship = nameof(ImproveRelationship);
    public const string Store = nameof(Store);
    public const string StoreExit = nameof(StoreExit);
    public const string PremiumOption = nameof(PremiumOption);
    public const string DailyCalendar = nameof(DailyCalendar);
    public const string MatchingPairsRepeat = nameof(MatchingPairsRepeat);
    public const string SlidePuzzleRepeat = nameof(SlidePuzzleRepeat);
    public const string WheelOfFortuneSpin = nameof(WheelOfFortuneSpin);
    public const string BlowAKiss = nameof(BlowAKiss);
    public const string MiniGamesExit = nameof(MiniGamesExit);
    public const string CharacterProfileExit = nameof(CharacterProfileExit);
    public const string ChatExit = nameof(ChatExit);
    public const string WheelOfFortunePhoto = nameof(WheelOfFortunePhoto);
    public const string WheelOfFortuneVoice = nameof(WheelOfFortuneVoice);
    public const string Deposit = nameof(Deposit);
    public const string AdCarousel = nameof(AdCarousel);

    public static IReadOnlyList<string> All { get; } =
    [
        CharOffline, AdditionalSwipe, ImproveRelationship, Store, StoreExit, PremiumOption, DailyCalendar, MatchingPairsRepeat,
        SlidePuzzleRepeat, WheelOfFortuneSpin, BlowAKiss, MiniGamesExit, CharacterProfileExit, ChatExit, WheelOfFortunePhoto,
        WheelOfFortuneVoice, Deposit, AdCarousel,
    ];
}

/// <summary>What a player must have done before a placement opens.</summary>
public static class AdPlacementLockTypes
{
    public const string DailyBonusCollected = "daily_bonus";
    public const string SecondChatStarted = "second_chat";
}
