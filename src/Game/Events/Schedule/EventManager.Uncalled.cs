namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class EventManager
{
    public enum DateType { StartDate, EndDate }

    public IReadOnlyList<EventConfig> GetAllActiveEvents() => _actualEvents;

    public DateTime GetEventDate(string name, DateType dateType) =>
        dateType == DateType.StartDate ? GetStartDate(name) : GetEndDate(name);

    public bool TryGetEventDate(string name, DateType dateType, out DateTime date)
    {
        date = GetEventDate(name, dateType);
        return TryGetEventConfig(name, out _);
    }

    /// <summary>The time until the end of the window that runs or comes next; negative after the last.</summary>
    public TimeSpan GetTimer(string name) => GetEndDate(name) == default ? TimeSpan.Zero : GetEndDate(name) - clock.Now;

    public bool IsEventPassed(string name) => clock.Now >= GetEndDate(name);

    public bool IsActualEventCharacter(string characterId, out string eventId)
    {
        var host = _actualEvents.FirstOrDefault(config => config.Characters?.Contains(characterId) ?? false);
        eventId = host?.EventName ?? "";
        return host != null;
    }
}
