namespace Velvetine;

/// <summary>Which cutscenes this build can play, and the two warnings that go with playing one.</summary>
public static class CutsceneHelper
{
    /// <summary>The newest format that this build plays.</summary>
    public static readonly Version MinSupportedCutsceneVersion = new(1, 0, 0);

    public static bool IsCutsceneCanBeLaunched(string cutsceneId, Version version) =>
        !(Game.CutsceneManager.TryGetCutsceneData(cutsceneId, out var record) && record.IsComplete)
        && IsCutsceneVersionSupported(version);

    public static bool IsCutsceneVersionSupported(Version version)
    {
        if (version <= MinSupportedCutsceneVersion)
            return true;

        Tessel.LogError(
            $"Can't load cutscene. Unsupported version: {version}. Min supported version: {MinSupportedCutsceneVersion}",
            nameof(CutsceneHelper));
        return false;
    }

    public static void ShowCutsceneNoSaveWarningPopup(CharacterInfo character)
    {
        var popup = UniversalPopUpView.Create(UniversalPopUpView.CutsceneNoSaveWarningPopup);
        popup.ShowMessagePopupSingleButton("cutscene_progress_desc".Localize(), ButtonType.YesLong, "btn_got_it".Localize(),
            headerText: "cutscene_please_note".Localize());
        popup.SetupLoadableIcon(character);
    }

    /// <summary>Leaving is the quiet button, staying the cherry one.</summary>
    public static void ShowAbortCutsceneWarningPopup(CharacterInfo character, Action abort)
    {
        var popup = UniversalPopUpView.Create(UniversalPopUpView.AbortCutsceneWarningPopup);
        popup.ShowMessagePopupTwoButtons("cutscene_exit_desc".Localize(), "button_yes".Localize(), abort,
            "button_no".Localize(), null, "cutscene_exit_title".Localize(), enableCloseButton: true);
        popup.SetupLoadableIcon(character);
    }
}
