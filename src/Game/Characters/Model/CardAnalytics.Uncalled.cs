namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class CardAnalytics
{
    extension(TimeMarkerManager markers)
    {
        public TimeMarkerHandler StartMarkerAtGalleryOpen(CharacterInfo character, string source, string photoId) =>
            markers.StartFor(character, TimeMarkerNames.OpenGalleryMarkerName,
                (ParameterNames.Source, source), (ParameterNames.PhotoId, photoId));
    }
}
