using static Velvetine.EventNames;
using static Velvetine.ParameterNames;

namespace Velvetine.Play;

/// <summary>Follows the analytics to see that gems and goods add up across a kill, and that nothing is claimed twice.</summary>
sealed class Bookkeeper(TestGame game)
{
    /// <summary>A booster runs down, and a start burns the tokens of an event that is over.</summary>
    static readonly CurrencyType[] Perishable = [CurrencyType.Booster, CurrencyType.LuckyToken, CurrencyType.RiskFreeLuckyToken];

    static readonly CurrencyType[] Counted = [.. Enum.GetValues<CurrencyType>().Except(Perishable)];

    readonly HashSet<string> _claims = [];
    SentEvent? _lastRead;
    string? _fault;

    static bool HasStarted => Game.Instance.LoadIfNeed().IsCompletedSuccessfully;

    /// <summary>The studio's id, since the player's own outlasts a deletion.</summary>
    static string? Profile => Game.MetadataStorage.userId;

    /// <summary>Kills the game, and compares what the player owns when it has started again.</summary>
    public void Kill()
    {
        var (owner, before) = HasStarted ? (Profile, Holdings()) : default;
        game.Kill(waitsForStart: false);
        Game.GameStateHandler.OnCurrentStateChanged += state =>
        {
            if (state == GameState.OnStartSession && Profile == owner)
                Compare(before, Holdings());
        };
    }

    public void Check()
    {
        if (HasStarted)
            ReadClaims();
        if (_fault != null)
            throw game.Failure(_fault);
    }

    static Dictionary<string, int> Holdings() =>
        new(Counted.ToDictionary(currency => $"{currency}", Game.CurrenciesManager.GetAmount))
        {
            ["chats and matches"] = Game.ChatsManager.ChatsCount() + Game.SwipesManager.GetPendingMatchesNumber(),
            ["opened photos"] = Game.ChatsManager.GetAllOpenedPhotosCount(),
            ["voice messages"] = Game.ChatsManager.GetAllOpenedAudiosCount(),
        };

    /// <summary>What an event says was taken, if it can be taken only once; with the day if that is once a day.</summary>
    static string? ClaimOf(SentEvent sent, string today) => (sent.Name, sent[Source]) switch
    {
        (DiamondsGet, "welcome_bonus" or "bind_reward") => $"{sent[Source]}",
        (DiamondsGet, "daily_bonus_Daily" or "daily_bonus_Night" or "gems_sub_daily") => $"{sent[Source]} of {today}",
        (DailyquestRewardClaim, _) => $"quest {sent[Questname]} of {today}",
        (MinigameStreak, _) => $"streak of {sent[GameType]} of {today}",
        (CalendarRewardClaim, _) => $"calendar day {sent[ParameterNames.Day]} on {today}",
        (AchievementClaimed, _) => $"achievement {sent[AchievementId]}, level {sent[NewPhaseNumber]}",
        _ => null,
    };

    /// <summary>A start may deliver what was owed. For gems it says how many; of the rest nothing may be missing.</summary>
    void Compare(Dictionary<string, int> before, Dictionary<string, int> after)
    {
        var delivered = Game.Platform.Analytics.Events.Where(sent => sent.Name == DiamondsGet);
        var gems = before[nameof(CurrencyType.Gems)] + delivered.Sum(sent => Convert.ToInt32(sent[Amount]));
        if (Game.Player.Gems != gems)
            _fault = $"After the kill there should be {gems} gems, but there are {Game.Player.Gems}";
        foreach (var (what, amount) in before.Where(held => after[held.Key] < held.Value))
            _fault = $"The kill has left {after[what]} of {amount} {what}";
    }

    void ReadClaims()
    {
        var events = Game.Platform.Analytics.Events;
        var today = Game.TimeManager.Now.ToShortDateStringCultureIndependent();
        var unread = events.Reverse().TakeWhile(sent => !ReferenceEquals(sent, _lastRead));
        foreach (var claim in unread.Select(sent => ClaimOf(sent, today)).OfType<string>())
        {
            if (!_claims.Add($"{Profile} {claim}"))
                _fault = $"Claimed twice: {claim}";
        }
        _lastRead = events.LastOrDefault();
    }
}
