using Velvetine.Ink;

namespace Velvetine;

/// <summary>Winds a story forward to, or past, a cutscene, taking the first answer at every choice.</summary>
public static class InkStoryUtil
{
    /// <summary>A first answer that leads back would otherwise be taken for ever.</summary>
    public const int MaxSkippedLines = 20_000;

    /// <summary>Without an id any cutscene will do.</summary>
    public static bool IsRequiredCutsceneFound(MessageMetadata tags, string? cutsceneId) =>
        tags.ContainsTag(MessageMetadata.StartCutscene)
        && (cutsceneId.IsNullOrEmpty()
            || cutsceneId.Equals(tags[MessageMetadata.CutsceneId], StringComparison.OrdinalIgnoreCase));

    /// <summary>A cutscene off the first answers' path is looked for in the knot of its name, in capitals.</summary>
    /// <param name="given">The answers to take instead of the first ones.</param>
    public static bool TrySkipTillCutscene(Story story, string? cutsceneId, ChoiceProcessor? given = null)
    {
        return Search() || (!cutsceneId.IsNullOrEmpty() && story.TryJumpTo(cutsceneId.ToUpperInvariant()) && Search());

        bool Search() => SkipUntil(story, tags => IsRequiredCutsceneFound(tags, cutsceneId), given);
    }

    /// <summary>The place where the cutscene will begin. Null when an answer inside it is still to decide that.</summary>
    public static string? FindFirstBackground(Story story) => story.LookAhead(ahead =>
    {
        SkipUntil(ahead, tags => tags.ContainsTag(MessageMetadata.ChangeBackground)
            || tags.ContainsTag(MessageMetadata.EndCutscene) || ahead.CurrentChoices.Count > 0);
        return new MessageMetadata(ahead.CurrentTags)[MessageMetadata.ChangeBackground];
    });

    /// <summary>Leaves the story on the cutscene's last line. False when it has none.</summary>
    public static bool SkipCutscene(Story story) => SkipUntil(story, tags => tags.ContainsTag(MessageMetadata.EndCutscene));

    static bool SkipUntil(Story story, Predicate<MessageMetadata> isWanted, ChoiceProcessor? given = null)
    {
        for (var lines = 0; !isWanted(new MessageMetadata(story.CurrentTags)); lines++)
        {
            if (story.CurrentChoices.Count > 0)
                story.Choose(given?.TrySelectChoice(BaseChoicesParser.Parse(story.CurrentChoices))?.ChoiceIndex ?? 0);
            if (!story.CanContinue || lines == MaxSkippedLines)
                return false;
            story.Continue();
        }
        return true;
    }
}
