/*
 * Checks one chapter in one language and passes each breach to SourceFiles.Report with the
 * chapter's path and a line number, or 0 where the whole chapter is concerned. Check runs the
 * rules that the chapter itself can settle, while CheckExists compares a tag's arguments with ids
 * that the caller supplies. The checks carry on after a report, so one run can find several
 * breaches. The regular expressions at the end define the accepted forms of choices, emoji pairs
 * and spoken lines.
 */
using System.Text.RegularExpressions;

namespace Velvetine.Studio;

/// <summary>The rules of content/README.md that a chapter must keep to be playable.</summary>
sealed partial class ChapterRules(SourceFiles files, ChapterSource chapter)
{
    static readonly string[] Variables = ["player_name", "character_name", "character_name_short"];
    static readonly string[] StatusTags = ["statusOnline", "statusInactive", "statusOffline"];
    static readonly string[] ActingTags = ["changeBG", "changeBGColor", "showNPC", "hideNPC"];

    public void Check(int firstSession)
    {
        if (!chapter.IsCompiledFromThisSource())
            files.Report(chapter.Path, 0, $"{chapter.Number}.json is missing or out of date: run tools/ink/compile");
        // Declares looks for the name followed by a space, so character_name_short doesn't pass
        // for character_name.
        foreach (var variable in Variables.Where(variable => !chapter.Declares(variable)))
            files.Report(chapter.Path, 0, $"VAR {variable} = \"\" is missing");

        CheckSessions(firstSession);
        CheckChoices();
        CheckReactions();
        chapter.Cutscenes.ForEach(CheckCutscene);
        chapter.Lines.ForEach(CheckTags);
        // Choices are left out because their form is checked in CheckChoices, and they have no
        // speaker prefix.
        foreach (var line in chapter.Lines.Where(line => !line.IsChoice))
            CheckSpeaker(line);
    }

    /// <summary>Reports each tag whose argument names nothing that exists.</summary>
    public void CheckExists(string tag, IEnumerable<string> ids, string folder)
    {
        foreach (var line in chapter.Lines)
        {
            // Emotions are compared in lower case, so the ids passed for that tag must be in lower
            // case too.
            if (line.Argument(tag) is { Length: > 0 } id && !ids.Contains(tag == "emotion" ? id.ToLowerInvariant() : id))
                Report(line, $"\"{id}\" is missing in {folder}");
        }
    }

    void CheckSessions(int expected)
    {
        var statuses = chapter.Lines.FindAll(line => StatusTags.Any(line.Has));
        // Only the first statusOnline of a knot opens a session. The expected number rises even
        // after a wrong name, so with 4 as the first number the knots S04, S99, S06 give one
        // report, not two.
        foreach (var line in statuses.Where(line => line.Has("statusOnline")).DistinctBy(line => line.Knot))
        {
            if (line.Knot != $"S{expected:00}")
                Report(line, $"this session's knot must be called S{expected:00}, not {line.Knot}");
            if (!chapter.Lines.Exists(next => next.Number > line.Number && next.Knot == line.Knot))
                Report(line, "statusOnline must be followed by another line in its knot");
            expected++;
        }

        foreach (var line in statuses)
        {
            var hasNextSession = statuses.Exists(next => next.Number > line.Number && next.Has("statusOnline"));
            if (line.Has("statusInactive") && !hasNextSession)
                Report(line, "no session follows statusInactive; a chapter ends with statusOffline");
            if (line.Has("statusOffline") && hasNextSession)
                Report(line, "a session follows statusOffline; between sessions use statusInactive");
        }
        foreach (var tag in new[] { "statusOnline", "statusOffline" }.Where(tag => !statuses.Exists(line => line.Has(tag))))
            files.Report(chapter.Path, 0, $"the chapter has no {tag}");
    }

    void CheckChoices()
    {
        var ids = new HashSet<string>();
        foreach (var line in chapter.Lines.Where(line => line.IsChoice))
        {
            // A failed match has an empty group, so "" means that the choice is malformed.
            var id = Choice().Match(line.Text).Groups[1].Value;
            if (id == "")
                Report(line, "a choice is written [ID its_id The answer], with nothing outside the brackets but tags");
            else if (!id.Trim('_').Contains('_'))
                Report(line, $"the choice id \"{id}\" needs a suffix after _");
            else if (!ids.Add(id))
                Report(line, $"the choice id \"{id}\" is used twice");
        }
    }

    void CheckReactions()
    {
        foreach (var line in chapter.Lines.Where(line => line.Has("playerEmoji")))
        {
            if (!EmojiPair().IsMatch(line.Tags.Find(tag => tag.Key == "playerEmoji").Value))
                Report(line, "playerEmoji is written (emoji,key)(emoji,key)");
            // The count includes the line itself, hence more than 1.
            if (!line.Has("id") && chapter.Lines.Count(other => other.Text == line.Text) > 1)
                Report(line, "this text occurs twice, so its emoji picker needs an id tag");
        }
    }

    void CheckCutscene(CutsceneSource cutscene)
    {
        var start = cutscene.Lines[0];
        if (cutscene.Id == "")
            Report(start, "startCutscene needs a cutscene_id");
        else if (start.Knot != cutscene.Id.ToUpperInvariant() || chapter.Lines.Find(line => line.Knot == start.Knot) != start)
            Report(start, $"this must be the first line of a knot called {cutscene.Id.ToUpperInvariant()}");
        // The scene's lines are cut after its last endCutscene, so if the last line lacks the tag,
        // no line has it.
        if (!cutscene.Lines[^1].Has("endCutscene"))
            Report(start, "this cutscene has no endCutscene");
    }

    void CheckTags(InkLine line)
    {
        // Text with | holds alternatives, which may each carry the same tag, so repeats are
        // reported only without it.
        var hasAlternatives = line.Text.Contains('|');
        if (!hasAlternatives && line.Tags.CountBy(tag => tag.Key).FirstOrDefault(tag => tag.Value > 1).Key is { } repeated)
            Report(line, $"the tag {repeated} stands twice on this line");
        // Any acting tag may come first: showNPC followed by changeBG passes, but another tag
        // before both is reported.
        if (line.Text == "CMD" && Array.Find(ActingTags, line.Has) is { } acting && !ActingTags.Contains(line.Tags[0].Key))
            Report(line, $"{acting} must be the first tag of its line");
    }

    void CheckSpeaker(InkLine line)
    {
        if (!SpokenOrLogic().IsMatch(line.Text))
            Report(line, "a line starts with \"NPC: \", \"Player: \" or \"Narrator: \", or is CMD");
        else if (line.Text == "CMD" && line.Tags.Count == 0)
            Report(line, "CMD needs a tag");
        else if (line.Text.StartsWith("Narrator:") && !chapter.Cutscenes.Exists(cutscene => cutscene.Lines.Contains(line)))
            Report(line, "the narrator speaks only in cutscenes");
    }

    void Report(InkLine line, string message) => files.Report(chapter.Path, line.Number, message);

    [GeneratedRegex(@"^\[ID (\S+) \S.*\]$")]
    private static partial Regex Choice();

    /// <summary>
    /// Exactly two pairs are required, and whitespace may follow each.
    /// </summary>
    [GeneratedRegex(@"^(\([^(),]+,[^(),]+\)\s*){2}$")]
    private static partial Regex EmojiPair();

    /// <summary>
    /// Accepts an empty text, CMD alone, a speaker with a colon, a space and some text, or a start
    /// with a brace or &lt;&gt;. "NPC: Hi" passes and "NPC:Hi" doesn't.
    /// </summary>
    [GeneratedRegex(@"^($|CMD$|(NPC|Player|Narrator): \S|[{}]|<>)")]
    private static partial Regex SpokenOrLogic();
}
