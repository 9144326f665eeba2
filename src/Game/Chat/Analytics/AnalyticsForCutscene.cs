namespace Velvetine;

public enum CutsceneFinishResult { Aborted, Ended }

/// <summary>The events of unlocking, opening, skipping and closing a cutscene.</summary>
public static class AnalyticsForCutscene
{
    public static void SendCutsceneOpened(CharacterInfo character, string cutsceneId, int sessionNumber, int chapterNumber,
        Version cutsceneVersion, string source) =>
        Game.AnalyticsController.SendEvent(EventNames.CutsceneOpened,
            (ParameterNames.CharacterId, character.Id),
            (ParameterNames.CharacterName, character.CharName),
            (ParameterNames.Premium, character.IsPremium),
            (ParameterNames.Epic, character.IsEpic),
            (ParameterNames.Ultimate, character.IsUltimate),
            (ParameterNames.HeatLevel, character.Heatlevel),
            (ParameterNames.CutsceneId, cutsceneId),
            (ParameterNames.SessionNumber, sessionNumber),
            (ParameterNames.ChapterNumber, chapterNumber),
            (ParameterNames.CutsceneVersion, cutsceneVersion),
            (ParameterNames.Source, source));

    public static void SendCutsceneUnlocked(
        string characterId, string cutsceneId, int sessionNumber, int chapterNumber, Version cutsceneVersion) =>
        Send(EventNames.CutsceneUnlocked, characterId, cutsceneId, sessionNumber, chapterNumber,
            (ParameterNames.CutsceneVersion, cutsceneVersion));

    public static void SendCutsceneSkipped(
        string characterId, string cutsceneId, int sessionNumber, int chapterNumber, Version cutsceneVersion) =>
        Send(EventNames.CutsceneSkiped, characterId, cutsceneId, sessionNumber, chapterNumber,
            (ParameterNames.CutsceneVersion, cutsceneVersion));

    public static void SendCutsceneClosed(
        string characterId, string cutsceneId, int sessionNumber, int chapterNumber, CutsceneFinishResult result) =>
        Send(EventNames.CutsceneClosed, characterId, cutsceneId, sessionNumber, chapterNumber, (ParameterNames.Result, result));

    static void Send(string name, string characterId, string cutsceneId, int session, int chapter, EventParameter last) =>
        Game.AnalyticsController.SendEvent(name,
            (ParameterNames.CutsceneId, cutsceneId),
            (ParameterNames.CharacterId, characterId),
            (ParameterNames.SessionNumber, session),
            (ParameterNames.ChapterNumber, chapter),
            last);
}
