namespace Velvetine;

/// <summary>The pace of cutscenes, in seconds, and the relationship points for finishing one.</summary>
[BalanceConfig(FirebaseNames.CutsceneCofig)]
public sealed class CutsceneConfig : ConfigBase
{
    public const string ChangeBackgroundDurationKey = "ChangeBackgroundDuration";
    public const string ChangeBackgroundColorDurationKey = "ChangeBackgroundColorDuration";
    public const string ChangeNpcEmotionDurationKey = "ChangeNpcEmotionDuration";
    public const string ShowNPCDurationKey = "ShowNPCDuration";
    public const string HideNpcDurationKey = "HideNpcDuration";
    public const string TapHintFadeDurationKey = "TapHintFadeDuration";
    public const string DelayToShowNavbarKey = "DelayToShowNavbar";

    public List<CustomKeyValuePair<string, float>>? Values;
    public RelationshipProgressConfig? RelationshipProgressConfig;

    public float GetValue(string key)
    {
        if (Values?.Find(pair => pair.Key == key) is { } found)
            return found.Value;

        Tessel.LogError($"Key <{key}> in cutsceneConfig not found", nameof(CutsceneConfig));
        return 0;
    }

    /// <summary>Negative when the story's own points apply.</summary>
    public int GetProgressPoints(string groupId, string cutsceneId) =>
        RelationshipProgressConfig?.GetValue(groupId, cutsceneId) ?? -1;
}

/// <summary>Points for a cutscene: its own, else its story's, else the general ones.</summary>
public sealed class RelationshipProgressConfig
{
    public int GeneralProgressPoints;
    public GroupIdRelationshipProgress[]? GroupIdRelationshipProgress;

    public int GetValue(string groupId, string cutsceneId)
    {
        var story = GroupIdRelationshipProgress?.FirstOrDefault(group => group.GroupId == groupId);
        var scene = story?.CutsceneIdRelationshipProgress?.FirstOrDefault(entry => entry.CutsceneId == cutsceneId);
        return scene?.ProgressPoints > 0 ? scene.ProgressPoints
            : story?.ProgressPoints > 0 ? story.ProgressPoints
            : GeneralProgressPoints;
    }
}

public sealed class GroupIdRelationshipProgress
{
    public string GroupId = "";
    public int ProgressPoints;
    public CutsceneIdRelationshipProgress[]? CutsceneIdRelationshipProgress;
}

public sealed class CutsceneIdRelationshipProgress
{
    public string CutsceneId = "";
    public int ProgressPoints;
}
