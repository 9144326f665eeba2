namespace Velvetine;

/// <summary>Counts the cast, and says where and as what the player plays.</summary>
public sealed class DebugInfo : CheatMenu
{
    Gender _genderFilter = Gender.Everyone;

    public DebugInfo() => Children = [
        CheatUi.Choices([Gender.Everyone, Gender.Male, Gender.Female], _genderFilter, gender => _genderFilter = gender),
        Count("All", _ => true),
        Count("Playable", character => character.IsPlayable),
        Count("Dummies", character => character.IsDummy),
        Count("Premium", character => character.IsPremium),
        Count("Epic", character => character.IsEpic),
        CheatUi.Words($"Preferred gender: {Game.Player.PreferredGender}"),
        CheatUi.Words($"Server: {ServerEnvironment.GetDisplayName()}"),
        CheatUi.Words($"Segment: {Game.SegmentationManager.CurrentSegment.Id}"),
        CheatUi.Words($"Build: {ApplicationVersion.Label}"),
    ];

    TextLocalizer Count(string kind, Func<CharacterInfo, bool> isOfKind) =>
        CheatUi.Words(() => $"{kind}: {Game.GameBalance.Characters.AllCharInfos().Where(PassesFilter).Count(isOfKind)}");

    bool PassesFilter(CharacterInfo character) =>
        _genderFilter == Gender.Everyone || character.SexTag == (_genderFilter == Gender.Male ? SexTags.Male : SexTags.Female);
}
