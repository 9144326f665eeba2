using static Velvetine.Play.Habits;

namespace Velvetine.Play;

/// <summary>A few lines of clicks for one feature. It begins on the main screen, and may end anywhere.</summary>
public delegate void Habit(Visit visit);

/// <summary>A kind of player: when they come, what they do then, and what they say yes to.</summary>
/// <param name="Hours">The hours of the day's visits.</param>
/// <param name="ReadingMinutes">How long stories hold them at a visit.</param>
public sealed record Persona(string Name, int[] Hours, int ReadingMinutes, Habit[] Habits)
{
    public static readonly Persona Casual = new("casual", Hours: [19], ReadingMinutes: 3, [
        Swipe, Read, TakeTheDailyGift, TearOffTheCalendar, SpinTheWheel, ClaimQuests, ClaimAchievements, FollowTheStreak,
    ]);

    public static readonly Persona Keen = new("keen", Hours: [8, 13, 20], ReadingMinutes: 6, [
        Swipe, Read, LookAtAProfile, TakeTheDailyGift, TearOffTheCalendar, WatchForGems, SpinTheWheel, DoTheOfferwall,
        PlayPairs, PlayThePuzzle, LookAtTheShowcase, RideTheCarousel, SpinTheEventWheels, PullTheLever, PlayLuckyHand,
        PlaySafeHands, KeepDeposits, ClaimQuests, ClaimAchievements, FollowTheStreak, LinkTheAccount, LookAround,
    ])
    { WatchesVideos = true };

    public static readonly Persona Payer = new("payer", Hours: [13, 20], ReadingMinutes: 6, [
        Swipe, Read, LookAtAProfile, TakeTheDailyGift, TearOffTheCalendar, SpinTheWheel, BuyGems, Subscribe, BuyACharacter,
        LookAtTheShowcase, RideTheCarousel, SpinTheEventWheels, PullTheLever, PlayLuckyHand, PlaySafeHands, ClaimQuests,
        ClaimAchievements, KeepTheDatingPass, LookAround,
    ])
    { Pays = true };

    public static IReadOnlyList<Persona> All => [Casual, Keen, Payer];

    /// <summary>All that are offered. Everybody watches one for the daily spin or for a paid answer.</summary>
    public bool WatchesVideos { get; init; }

    public bool Pays { get; init; }
}
