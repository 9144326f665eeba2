using Newtonsoft.Json;

namespace Velvetine;

/// <summary>A cutscene that a chat has reached. Class and field names are keys in the save file.</summary>
public sealed class CutsceneData
{
    public string cutsceneId = "";

    /// <summary>Answers that are free from now on.</summary>
    public HashSet<string> purchasedChoiceIds = [];

    public DateTime completeUtcDate;
    public DateTime firstCompleteUtcDate;
    public DateTime resetUtcDate;
    public int viewedCount;

    [JsonIgnore]
    public bool IsComplete => completeUtcDate != default;

    /// <summary>It has been played to its end at least once, even if the story was started over since.</summary>
    [JsonIgnore]
    public bool IsFirstTimeComplete => firstCompleteUtcDate != default;

    /// <summary>The story was started over since, and the chat will come to it again: a replay must not take it away there.</summary>
    [JsonIgnore]
    public bool IsAheadAgain => IsFirstTimeComplete && resetUtcDate != default;

    /// <summary>The chat stands at it.</summary>
    [JsonIgnore]
    public bool IsOnVerge => !IsComplete && resetUtcDate == default;

    /// <summary>The chat has reached it, perhaps once more.</summary>
    public void Init() => resetUtcDate = default;

    public void Reset()
    {
        if (!IsFirstTimeComplete)
            firstCompleteUtcDate = completeUtcDate;
        resetUtcDate = Game.TimeManager.UtcNow;
        completeUtcDate = default;
    }

    /// <summary>The chat stands elsewhere by now, though this was not played.</summary>
    public void LeaveVerge()
    {
        if (IsOnVerge)
            Reset();
    }

    public void SetCompleteUtcTime(DateTime date)
    {
        if (!IsFirstTimeComplete)
            firstCompleteUtcDate = date;
        resetUtcDate = default;
        completeUtcDate = date;
    }
}

public sealed class CutsceneCharacterData
{
    public string characterGroupId = "";
    public string characterId = "";
    public List<CutsceneData> cutscenesData = [];
}

public sealed class GeneralCutsceneData
{
    public List<CutsceneCharacterData> cutsceneCharactersData = [];
}
