namespace Velvetine.Play;

/// <summary>What players do at a visit. These are the things that they came for.</summary>
public static partial class Habits
{
    const int MostCards = 6;

    public static void SignUp(Visit visit)
    {
        visit.CarryOnUntil(() => visit.Top is StartGameScreenVN, "the onboarding");
        visit.Hands.Type("Robin");
        string[] answers = [
            "woman_2", "onboarding_name_continue", "gender_everyone", "btn_continue", "zodiac_leo", "btn_continue",
            "interest_music", "interest_art", "interest_pets", "interest_coffee", "interest_wine", "onboarding_done",
            "welcome_bonus_collect",
        ];
        foreach (var answer in answers)
            visit.Hands.Click(answer);
        visit.ReturnTo<MainScreenVN>();
    }

    /// <summary>Likes most people, and pays for them if there are gems to spare.</summary>
    public static void Swipe(Visit visit)
    {
        for (var swipes = 0; swipes < MostCards && NextCard(visit) is { } card; swipes++)
        {
            var isWanted = card.IsBlindDate ? CanSpare(Game.GameBalance.GeneralSettings.BlindDateCost)
                : visit.Chance(card.Info is CharacterInfo { IsSpecial: true } ? 0.5 : 0.8);
            visit.Tap(isWanted ? "card_like" : "card_dislike");
            visit.ReturnTo<BaseMatchScreen>();
            if (visit.Top is PremiumMatchScreen && CanSpare(Game.GameBalance.SwipesConfig.OneTimeVipCharacterPassPrice))
                visit.Tap("premium_unlock");
        }
    }

    /// <summary>Goes from one waiting story to the next. When all have ended, one is begun again.</summary>
    public static void Read(Visit visit)
    {
        var end = Time.Real + 60 * visit.Player.ReadingMinutes;
        HashSet<CharacterInfo> seen = [];
        while (Time.Real < end && Reader.PickStory(seen) is { } character)
        {
            seen.Add(character);
            new Reader(visit, character).ReadUntil(end);
            visit.ReturnTo<MainScreenVN>();
        }
    }

    public static void LookAtAProfile(Visit visit)
    {
        if (visit.IsFirstOfTheDay && Game.ChatsManager.ChatsCount() > 0 && visit.Tap("nav_chats", "chat_icon"))
            visit.Tap(nameof(ProfilePhoto));
    }

    public static void LinkTheAccount(Visit visit)
    {
        if (visit.Today.Number == 10 && visit.IsFirstOfTheDay)
            visit.Open("nav_profile", "profile_account", "Facebook");
    }

    /// <summary>Everybody keeps enough for a paid answer.</summary>
    internal static bool CanSpare(int gems) => Game.Player.Gems >= gems + 69;

    static void GoToTheDeck(Visit visit)
    {
        visit.ReturnTo<MainScreenVN>();
        if (!Visit.Sees(nameof(CharacterChooserTab)))
            visit.Open("nav_swipes", "characters_tab_swipes");
    }

    static CardSwiper? NextCard(Visit visit)
    {
        GoToTheDeck(visit);
        if (TopCard() is null && !visit.Tap("out_of_profiles_use_swipe") && visit.Player.WatchesVideos)
            visit.Tap("cards_for_video");
        visit.ReturnTo<MainScreenVN>();
        return TopCard();

        CardSwiper? TopCard() => visit.Hands.All<CharacterChooserTab>().FirstOrDefault()?.CurrentCard;
    }
}
