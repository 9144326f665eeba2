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

    /// <summary>The same of the last window that has ended, be it only for a start with a wrong clock.</summary>
    public DateTime endedActivationDateTime;

    /// <summary>When the last window begins that has been announced.</summary>
    public DateTime announcedStartDate;

    public bool isNeedNotifyToday;
    public DateTime popupLastViewedDate;
}
