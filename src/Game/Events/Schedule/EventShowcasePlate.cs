namespace Velvetine;

/// <summary>A live event's poster in the showcase. Its button opens the event's popup.</summary>
public static class EventShowcasePlate
{
    public static PosterPlate Create(string eventId, Casting casting) =>
        new PosterPlate(casting, () => Game.EventManager.ShowPopupOnRequest(eventId))
            .Counting(Game.EventManager.CountdownToEnd(eventId));
}
