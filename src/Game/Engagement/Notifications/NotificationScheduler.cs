using Types = Velvetine.NotificationEventType;

namespace Velvetine;

/// <summary>Decides what a player who leaves now is told, and when: the everyday plan, and news with its own moment.</summary>
public sealed class NotificationScheduler(NotificationsConfig config, BalanceGeneralVars settings)
{
    const int PushFirstHour = 9, PushLastHour = 22;

    static readonly int[] PushBeforeBoosterEndHours = [6, 1];
    static readonly TimeSpan PushBeforeMatchEnds = TimeSpan.FromHours(2);

    static DateTime Now => Game.TimeManager.Now;

    static EventManager Events => Game.EventManager;

    /// <summary>Each has the moment to show it as its fire time.</summary>
    public List<NotificationEventData> ScheduleNotifications() =>
    [
        .. new NotificationPlan(config, CollectEvents())
            .Make(Now.AddMinutes(settings.PushFreeMinsAfterLogOff), settings.DaysForPushPlanning),
        .. BoosterNotifications(),
        .. (config.EventNotificationItems ?? []).SelectMany(LiveEventNotifications),
        .. ExpiringMatchNotifications(),
        .. StreakNotifications(),
    ];

    /// <summary>Names are loaded when they are first shown, which may not be before the player leaves.</summary>
    public static Task LoadNames()
    {
        var characters = AwaitedCharacters().Concat(ExpiringMatches().Select(pending => pending.Character));
        return Task.WhenAll(characters.Select(character => character.LoadLocalization()));
    }

    static IEnumerable<NotificationEventData> CollectEvents()
    {
        foreach (var character in AwaitedCharacters().Where(character => character.IsLocalizedInfoLoaded))
            yield return new(Types.CharOnline, Game.ChatsManager.GetCharacterOnlineTime(character)) { RelatedChar = character };
        if (Game.SwipesManager.IsAnybodyLeftToMeet() && Game.SwipesManager.RestoreTimer.CalculateTimeTillFullSwipes() is { } full)
            yield return new(Types.SwipesReady, full);
        yield return BonusReady(Types.DailyBonusReady, BonusType.Daily, next: BonusType.Night);
        yield return BonusReady(Types.NightBonusReady, BonusType.Night, next: BonusType.Daily);
        yield return new(Types.Spam, Now.AddDays(1));
        yield return new(Types.DailyQuests, Now.Date.AddHours(PushFirstHour).AddDays(Now.Hour < PushFirstHour ? 0 : 1));
    }

    static IEnumerable<NotificationEventData> StreakNotifications() => Game.EpicRetentionEventManager.NeedToShowNotification()
        ? [new(Types.EpicRetentionEvent, Game.EpicRetentionEventManager.GetNotificationFireTime())]
        : [];

    /// <summary>Nobody comes back to a chat that will have been locked with the end of the VIP.</summary>
    static IEnumerable<CharacterInfo> AwaitedCharacters() => Game.ChatsManager.GetNotOnlineCharacters()
        .Where(character => Game.ChatsManager.GetReturnTime(character) is { } backAt
            && (!Game.PremiumCharactersManager.IsOnlyForVips(character) || PremiumCharactersManager.HasVipAccessUntil(backAt)));

    static NotificationEventData BonusReady(string type, BonusType bonus, BonusType next)
    {
        var bonuses = Game.RewardController;
        var (ready, replaced) = (bonuses.GetDailyBonusReadyTime(bonus), bonuses.GetDailyBonusReadyTime(next));
        return new(type, ready) { WontBeRelevant = replaced < ready ? replaced.AddDays(1) : replaced };
    }

    static IEnumerable<NotificationEventData> BoosterNotifications() => Game.BoosterManager.HasBooster()
        ? PushBeforeBoosterEndHours
            .Select(hours => new NotificationEventData(Types.Booster, Game.BoosterManager.BoosterEndTime.AddHours(-hours)))
            .Where(notification => notification.FireTime.Hour is >= PushFirstHour and < PushLastHour)
        : [];

    IEnumerable<NotificationEventData> LiveEventNotifications(EventNotificationConfig item)
    {
        if (!Events.TryGetEventConfig(item.eventId, out var liveEvent)
            || !liveEvent.ExistsIn(Game.LocalizationManager.CurrentLanguageCode))
            return [];

        return (liveEvent.NotificationTypes ?? []).Select(config.GetNotificationConfig).OfType<NotificationConfig>()
            .SelectMany(type => MomentsOf(type, item).Select(moment => new NotificationEventData(type.Type, ByDay(moment))))
            .Where(notification => notification.FireTime < Events.GetEndDate(item.eventId))
            .Where(_ => Events.HasAnythingToOffer(item.eventId));
    }

    static IEnumerable<DateTime> MomentsOf(NotificationConfig type, EventNotificationConfig item)
    {
        if (FirstMomentOf(type, item) is not { } first)
            return [];
        return type is { OnlyOnce: false, HoursToRepeat: [_, ..] hours } ? hours.Select(after => first.AddHours(after)) : [first];
    }

    /// <summary>Null when it isn't this type's time, or the event is not for this player.</summary>
    static DateTime? FirstMomentOf(NotificationConfig type, EventNotificationConfig item)
    {
        if (type.IsNotifiesDuringTheEvent)
            return Events.IsEventActualNow(item.eventId) ? Now : null;

        var start = Events.GetStartDate(item.eventId);
        var isAhead = start.Date > Now.Date && Game.SolvencyCohortManager.IsGameEventAvailable(item.eventId);
        return isAhead ? start.AddHours(item.isNeedToAddHoursOffset ? Now.Hour : 0) : null;
    }

    static IEnumerable<NotificationEventData> ExpiringMatchNotifications()
    {
        foreach (var (character, match) in ExpiringMatches().Where(pending => pending.Character.IsLocalizedInfoLoaded))
        {
            var type = Game.SwipesManager.IsBlindDateByCharId(character.Id) ? Types.BlindDateUnmatch : Types.Unmatch;
            yield return new(type, BeforeTheNight(match.EndDate - PushBeforeMatchEnds)) { RelatedChar = character };
        }
    }

    static IEnumerable<(CharacterInfo Character, PendingMatch Match)> ExpiringMatches() => Game.SwipesManager.GetPendingMatches()
        .Where(pending => pending.Match.IsLimited && pending.Match.EndDate - Now > PushBeforeMatchEnds);

    static DateTime ByDay(DateTime moment) =>
        moment.Hour < PushFirstHour ? moment.Date.AddHours(PushFirstHour) : BeforeTheNight(moment);

    static DateTime BeforeTheNight(DateTime moment) => moment.Hour switch
    {
        < PushFirstHour => moment.Date.AddDays(-1).AddHours(PushLastHour),
        >= PushLastHour => moment.Date.AddHours(PushLastHour),
        _ => moment,
    };
}
