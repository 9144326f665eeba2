using System.Globalization;
using System.Text.RegularExpressions;

namespace Velvetine.Play;

/// <summary>A step of a script can't be carried out; the message says why.</summary>
sealed class StepException(string message) : Exception(message);

/// <summary>One line of a script: words, with quotes around those that hold blanks, up to a # that starts a comment.</summary>
static partial class Step
{
    public static string[] Words(string line) =>
    [
        .. Word().Matches(line).TakeWhile(word => !word.Value.StartsWith('#'))
            .Select(word => Quoted().Replace(word.Value, quoted => quoted.Value[1..^1])),
    ];

    /// <summary>"2" and "2s" are seconds; "+90m", "3h" and "1d" are what they seem.</summary>
    public static double? Seconds(string word)
    {
        if (Span().Match(word) is not { Success: true } span)
            return null;

        var unit = span.Groups[2].Value switch { "m" => 60, "h" => 3600, "d" => 86400, _ => 1 };
        return double.Parse(span.Groups[1].Value, CultureInfo.InvariantCulture) * unit;
    }

    [GeneratedRegex("""(?:"[^"]*"|'[^']*'|\S)+""")]
    private static partial Regex Word();

    [GeneratedRegex("""(?:"[^"]*"|'[^']*')""")]
    private static partial Regex Quoted();

    [GeneratedRegex(@"^\+?([0-9]+(?:\.[0-9]+)?)([smhd]?)$")]
    private static partial Regex Span();
}
