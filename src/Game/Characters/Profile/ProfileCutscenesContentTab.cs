namespace Velvetine;

/// <summary>The dates of the character's story; those that the chat has reached can be played from here.</summary>
public sealed class ProfileCutscenesContentTab(CharacterInfo character, Action clickedWhileLocked) : ProfileContentTab(
    character, Ui.Column(Look.Gap, []),
    Ui.EmptyState(Ui.Icon(Icons.Wine, 140).Soft(), "character_no_dates_title", "character_no_dates_text"))
{
    List<ChapterCutscene>? _cutscenes;

    protected override async Task<bool> Fetch()
    {
        var marker = Game.TimeMarkerManager.StartMarkerAtProfileTab(Character, "cutscene");
        _cutscenes = await CutsceneContentLoader.LoadCutsceneDataIfExists(Character, Lifetime);
        if (_cutscenes is null)
            marker.Cancel();
        else
            marker.Finish();
        return _cutscenes != null;
    }

    protected override IEnumerable<Node> CreateItems() => (_cutscenes ?? [])
        .Where(pair => pair.Cutscene.languages.Contains(BundlePathConstructor.GetLanguageCode())
            && CutsceneHelper.IsCutsceneVersionSupported(pair.Cutscene.version))
        .Select((pair, index) => new ProfileCutsceneItem(Character, pair, index + 1, clickedWhileLocked));
}
