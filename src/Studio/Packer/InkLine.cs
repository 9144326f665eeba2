using System.Text.RegularExpressions;

namespace Velvetine.Studio;

/// <summary>One line of a chapter's source, without its comments, bullets and diverts.</summary>
sealed partial record InkLine(int Number, string Knot, bool IsChoice, string Text, List<(string Key, string Value)> Tags)
{
    public bool Has(string key) => Tags.Exists(tag => tag.Key == key);

    /// <summary>The tag's argument up to the first comma.</summary>
    public string? Argument(string key) => Tags.Find(tag => tag.Key == key).Value?.Split(',')[0];

    /// <summary>The lines that say or do something; declarations and knot headers are left out.</summary>
    public static List<InkLine> Scan(string source)
    {
        var lines = new List<InkLine>();
        var number = 0;
        var knot = "";
        var openBraces = 0;
        var code = Comment().Replace(source, comment => new string('\n', comment.ValueSpan.Count('\n')));
        foreach (var line in code.Split('\n', StringSplitOptions.TrimEntries))
        {
            number++;
            var content = openBraces > 0 ? Branch().Replace(line, "") : line;
            if (KnotHeader().Match(line) is { Success: true } header)
                knot = header.Groups[1].Value;
            else if (!Declaration().IsMatch(line) && Parse(number, knot, content) is { } parsed)
                lines.Add(parsed);
            openBraces += line.Count('{') - line.Count('}');
        }
        return lines;
    }

    static InkLine? Parse(int number, string knot, string line)
    {
        var tags = Tag().Matches(line).Select(tag => (tag.Groups[1].Value.Trim(), tag.Groups[2].Value.Trim())).ToList();
        var text = Divert().Replace(Tag().Replace(Bullets().Replace(line, ""), ""), "").Trim();
        return text == "" && tags.Count == 0 ? null : new(number, knot, line.StartsWith('*') || line.StartsWith('+'), text, tags);
    }

    [GeneratedRegex(@"(?<!\\)//[^\n]*|/\*.*?\*/", RegexOptions.Singleline)]
    private static partial Regex Comment();

    [GeneratedRegex(@"^={2,}\s*(?:function\s+)?(\w+)")]
    private static partial Regex KnotHeader();

    [GeneratedRegex(@"^(VAR\s|CONST\s|TODO\b|~|=)")]
    private static partial Regex Declaration();

    [GeneratedRegex(@"^-(?!>)\s*(?!(NPC|Player|Narrator):)[^:#]+:\s*")]
    private static partial Regex Branch();

    [GeneratedRegex(@"^(?:(?:[*+]\s*)+(?:\(\w+\)\s*)?(?:\{[^}]*\}\s*)*|(?:-(?!>)\s*)+(?:\(\w+\)\s*)?)")]
    private static partial Regex Bullets();

    [GeneratedRegex(@"(?<!\\)#((?:(?!->)[^#=|}\]])*)(?:=((?:(?!->)[^#|}\]])*))?")]
    private static partial Regex Tag();

    [GeneratedRegex(@"->[\w.\s>-]*(\(.*\))?")]
    private static partial Regex Divert();
}
