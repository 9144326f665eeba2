namespace Velvetine;

/// <summary>How far the session has come, in percent: a step for each group of choices, a nudge for other answers.</summary>
public sealed class BlowKissProgressBarController
{
    const int Complete = 100;
    const float Nudge = 0.1f;

    // "S1.0.g-0.c-2" is a choice of the session itself; a longer path lies inside another choice.
    const int MaxPathParts = 4;

    readonly CharacterInfo _character;
    readonly IChatStoryController _story;
    readonly Action<float> _show;
    List<string> _groups = [];
    float _nextControlPoint;

    /// <param name="show">Called with the percentage, at once and after every change.</param>
    public BlowKissProgressBarController(
        CharacterInfo character, IChatStoryController story, ChatRunner runner, Action<float> show)
    {
        _character = character;
        _story = story;
        _show = show;
        var hasNewSessionBegun = Percentage == Complete && Game.ChatsManager.GetCharacterState(character) == ChatState.Online;
        StartSessionAt(hasNewSessionBegun ? 0 : Percentage);

        runner.OnChoiceAccepted += IncreasePercentageIfNeed;
        runner.OnCutsceneFinished += CatchUpWithDate;
        runner.TagProcessor.OnStatusOnlineAchieved += SetPercentageToZero;
        runner.TagProcessor.OnStatusInactiveAchieved += SetPercentageComplete;
        runner.TagProcessor.OnStatusOfflineAchieved += SetPercentageComplete;
    }

    float Percentage
    {
        get => Game.ChatsManager.GetBlowAKissProgressCount(_character);
        set
        {
            Game.ChatsManager.SetBlowAKissProgressPercentage(_character, value);
            _show(value);
        }
    }

    int Step => Complete / (_groups.Count + 1);

    public void SetPercentageToZero() => StartSessionAt(0);

    void SetPercentageComplete() => Percentage = Complete;

    void StartSessionAt(float percentage)
    {
        var knots = KnotsOfSession();
        var choices = _story.Story.ChoiceTargetPaths.Where(path => knots.Contains(path.Split('.')[0]));
        _groups = [.. choices.Select(GroupOf).OfType<string>().Distinct()];
        _nextControlPoint = percentage + Step;
        Percentage = percentage;
    }

    void IncreasePercentageIfNeed(InkChoiceVO choice)
    {
        if (_groups.Count == 0 || GroupOf(choice.SourcePath) is not { } group)
            Percentage += (_nextControlPoint - Percentage) * Nudge;
        else
            Reach(group);
    }

    void CatchUpWithDate()
    {
        if (GroupOf(_story.Story.LastChoice?.SourcePath) is { } group)
            Reach(group);
    }

    void Reach(string group)
    {
        var reached = Step * (_groups.IndexOf(group) + 1);
        if (reached <= Percentage)
            return;

        Percentage = reached;
        _nextControlPoint = reached + Step;
    }

    /// <summary>A date has a knot of its own behind its session's, and the chat may go on in there.</summary>
    HashSet<string> KnotsOfSession()
    {
        HashSet<string> knots = [];
        int? session = null;
        foreach (var knot in _story.Story.KnotNames)
        {
            if (knot.StartsWith('S') && TagsUtil.TryParseSessionId(knot, out var number))
                session = number;
            if (session == _story.CurrentSessionNumber)
                knots.Add(knot);
        }
        return knots;
    }

    static string? GroupOf(string? path) =>
        path?.Split('.') is { Length: <= MaxPathParts } parts ? string.Join('.', parts[..^1]) : null;
}
