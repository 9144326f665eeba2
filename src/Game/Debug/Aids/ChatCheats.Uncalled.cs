using Velvetine.Ink;
using Message = Velvetine.ChatHistoryManager.Message;

namespace Velvetine;

public enum SetSessionIdResult { Success, Failure, SessionIdNotFound }

/// <summary>Short cuts through a chat, for whoever works on a story.</summary>
public static class ChatCheats
{
    /// <summary>Kept for testers; the history doesn't depend on it.</summary>
    public static bool DebugMessageNumbers
    {
        get => AppPlayerPrefs.GetBool(nameof(DebugMessageNumbers));
        set => AppPlayerPrefs.SetBool(nameof(DebugMessageNumbers), value);
    }

    /// <summary>Takes the pauses out of all chats until the next start.</summary>
    public static void ApplyDebugChatParams(this ChatSettings settings)
    {
        const float Instant = 0.001f;
        settings.DynamicTypingDelayMultiplier = settings.ConstantTypingDelayPart = Instant;
        settings.DelayBetweenTyping = settings.CharReadingPerSymbolDelay = Instant;
        settings.DelayBeforePhoto = settings.DelayBeforeAudioMessage = Instant;
        settings.CharReactionDelaySec = settings.ShowPlayerEmojiDelay = settings.EmojiAutoOpenDelay = Instant;
        settings.DelayBeforeOfflinePopup = 0.1f;
    }

    /// <summary>Winds a story on to a session by its first answers, and records the way so that it can be replayed.</summary>
    public static SetSessionIdResult TrySetSessionId(Story story, ChatHistoryManager history, int targetSessionId)
    {
        for (var lines = 0; lines < InkStoryUtil.MaxSkippedLines; lines++)
        {
            if (story.CurrentChoices.Count > 0)
                TakeFirstChoice(story, history);
            if (!story.CanContinue)
                break;

            var line = StoryLine.ReadNext(story);
            Count(line, story, history);
            if (!line.Metadata.ContainsTag(MessageMetadata.StatusOnline))
                continue;
            if (!TagsUtil.TryParseSessionId(story, out var session))
                return SetSessionIdResult.Failure;

            // Nobody waits for a session that they have reached before.
            history.Data.SetAchievedSessionId(session);
            if (session == targetSessionId)
                return SetSessionIdResult.Success;
        }
        return SetSessionIdResult.SessionIdNotFound;
    }

    static void Count(StoryLine line, Story story, ChatHistoryManager history)
    {
        if (line.Kind is not (StoryLineKind.Empty or StoryLineKind.Service))
        {
            history.RegisterMessageIfRequired(Message.From(line));
        }
        else if (line.Metadata[MessageMetadata.CutsceneId] is { } cutsceneId)
        {
            InkStoryUtil.SkipCutscene(story);
            history.HandleCutsceneFinish(cutsceneId);
        }
    }

    static void TakeFirstChoice(Story story, ChatHistoryManager history)
    {
        var choice = BaseChoicesParser.Parse(story.CurrentChoices)[0];
        story.Choose(choice.ChoiceIndex);
        history.SaveUserChoiceToHistory(choice.HistoryId);
        history.RegisterMessageIfRequired(Message.Answer(choice));
        if (choice.IsPremium)
            history.AddPaidChoiceId(choice.HistoryId);
    }
}
