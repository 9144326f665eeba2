using Velvetine.Ink;

namespace Velvetine;

/// <summary>The story that an open chat plays, and where it stands.</summary>
public interface IChatStoryController
{
    Story Story { get; }
    StoryChapterManifest StoryChapterManifest { get; }
    int CurrentChapterNumber { get; }
    int CurrentSessionNumber { get; }

    void SetCurrentSessionNumber(int currentSessionNumber);

    Task<NextChapterLoadResult> TryLoadNextStoryChapter();
}

public enum NextChapterLoadResult
{
    /// <summary>The next chapter is in place, though a wait may still stand before it.</summary>
    Success,

    /// <summary>There is no further chapter.</summary>
    Fail,
    Error,
}

/// <summary>The state that an open chat shows, which follows the saved one when the screen notices.</summary>
public interface IChatStateController
{
    ChatState ChatState { get; set; }

    /// <summary>Watches for the character's return, and then lets the runner go on.</summary>
    void StartCharIsOnlineCheck();

    void ProcessStoryCompletion();
}

/// <summary>All that the runner asks of the screen. The messages themselves reach it through the history's events.</summary>
public interface IChatScreen : IChatStoryController, IChatStateController
{
    /// <summary>The answer comes back through <see cref="ChatRunner.AcceptChoice"/>.</summary>
    void SetupOptionButtons(IReadOnlyList<InkChoiceVO> choices, IReadOnlySet<string> paidChoiceIds);

    /// <summary>The answer comes back through <see cref="ChatRunner.AcceptChoice"/>, with the same metadata.</summary>
    void SetUpSingleOptionChoice(InkChoiceVO choice, MessageMetadata metadata);

    void HideBottomMenu();

    void BlockInputFor(float seconds);

    /// <summary>The character has left, for a while or until there is a next chapter.</summary>
    void EndSession();

    /// <summary>Either blocks the runner and offers the cutscene, or calls <see cref="ChatRunner.SkipCutscene"/>.</summary>
    void CheckCutsceneAndSetup(MessageMetadata metadata);

    void AddPlayerEmoji(ChatHistoryManager.Message message, string arguments);

    void RemoveEmoji(string saveId);

    /// <param name="isNew">False for a reaction that is only restored, without animation or sound.</param>
    void AddCharEmoji(ChatHistoryManager.Message answer, CharEmojiData emoji, bool isNew);
}
