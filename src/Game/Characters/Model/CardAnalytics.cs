namespace Velvetine;

/// <summary>What analytics hears of a card, and how long its screens take to open.</summary>
public static partial class CardAnalytics
{
    extension(AnalyticsController)
    {
        public static EventParameter[] CreateCharacterEventParameters(
            ISwipeableObject card, params IEnumerable<EventParameter>? additionalParameters)
        {
            EventParameter[] traits = card is not CharacterInfo character ? [] :
            [
                (ParameterNames.Premium, character.IsPremium),
                (ParameterNames.HeatLevel, character.Heatlevel),
                (ParameterNames.Epic, character.IsEpic),
                (ParameterNames.Ultimate, character.IsUltimate),
                (ParameterNames.Gender, character.SexTag),
                (ParameterNames.Lgbt, character.IsLgbt),
                (ParameterNames.GroupId, character.GroupId),
            ];
            return
            [
                (ParameterNames.CharacterName, card.CharName), (ParameterNames.CharacterId, card.Id),
                .. traits, .. additionalParameters ?? [],
            ];
        }
    }

    extension(TimeMarkerManager markers)
    {
        public TimeMarkerHandler StartMarkerAtChatOpen(CharacterInfo character, string source) =>
            markers.StartFor(character, TimeMarkerNames.OpenChatMarkerName, (ParameterNames.Source, source));

        public TimeMarkerHandler StartMarkerAtCardSwiper(ISwipeableObject card) =>
            markers.StartFor(card, TimeMarkerNames.CardSwiperLoadName);

        public TimeMarkerHandler StartMarkerAtProfileTab(CharacterInfo character, string tab) =>
            markers.StartFor(character, TimeMarkerNames.ContentTabLoad, ("tab", tab));

        TimeMarkerHandler StartFor(ISwipeableObject card, string name, params EventParameter[] parameters) =>
            markers.StartMarkerFor(card.Id, card.GroupId, name, parameters);
    }

    extension(PurchaseSourceInfo source)
    {
        public static PurchaseSourceInfo For(string name, ISwipeableObject card)
        {
            var info = new PurchaseSourceInfo(name) { CharName = card.CharName, CharId = card.Id };
            if (card is CharacterInfo character)
                info.CopyCharacterInfo(character);
            return info;
        }

        public void CopyCharacterInfo(CharacterInfo character)
        {
            source.CharName = character.CharName;
            source.CharId = character.Id;
            source.IsLgbtCharacter = character.IsLgbt;
            source.SexTag = character.SexTag;
        }
    }
}
