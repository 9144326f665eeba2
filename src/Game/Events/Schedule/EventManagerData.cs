namespace Velvetine;

/// <summary>What is remembered of each live event, by its name. Class and field names are keys in the save file.</summary>
public sealed class EventManagerData
{
    public Dictionary<string, EventData> EventsData = [];
}

public sealed class EventData
{
    /// <summary>When the event began for this player in its current window; empty while it is not started.</summary>
    public DateTime activationDateTime;

    public bool isNeedNotifyToday;
    public DateTime popupLastViewedDate;
}
