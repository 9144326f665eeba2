using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velvetine.Studio;

/// <summary>A cutscene as one language writes it, from its "startCutscene" line to its "endCutscene" line.</summary>
sealed record CutsceneSource(string Id, List<InkLine> Lines);

/// <summary>One chapter in one language: its source, from which everything is derived, and its compiled story.</summary>
sealed class ChapterSource
{
    readonly byte[] _source;

    public ChapterSource(SourceFiles files, string folder, string language, int number, FileInfo ink)
    {
        Language = language;
        Number = number;
        Path = $"{folder}/{number}.ink";
        Compiled = files.Find($"{folder}/{number}.json");
        _source = File.ReadAllBytes(ink.FullName);
        Lines = InkLine.Scan(Encoding.UTF8.GetString(_source).TrimStart('\uFEFF'));
        Cutscenes = [.. FindCutscenes()];
    }

    public string Language { get; }
    public int Number { get; }
    public string Path { get; }
    public FileInfo? Compiled { get; }
    public List<InkLine> Lines { get; }
    public List<CutsceneSource> Cutscenes { get; }

    public IEnumerable<int> Sessions => Lines.Where(line => line.Has("statusOnline")).Select(SessionOf).OfType<int>().Distinct();

    public static int? SessionOf(InkLine line) =>
        line.Knot is ['S' or 's', .. var digits] && int.TryParse(digits, out var n) ? n : null;

    public bool Declares(string variable) => _source.AsSpan().IndexOf(Encoding.UTF8.GetBytes($"VAR {variable} ")) >= 0;

    public bool IsCompiledFromThisSource()
    {
        try
        {
            var json = Compiled == null ? "{}" : File.ReadAllText(Compiled.FullName);
            using var story = JsonDocument.Parse(json, new() { MaxDepth = 1000 });
            return story.RootElement.TryGetProperty("sourceHash", out var hash)
                && hash.ValueEquals(Convert.ToHexStringLower(SHA256.HashData(_source)));
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            return false;
        }
    }

    // Branches of a cutscene may each have their own end line, so it reaches to the last one before the next start.
    IEnumerable<CutsceneSource> FindCutscenes()
    {
        foreach (var (start, line) in Lines.Index().Where(entry => entry.Item.Has("startCutscene")))
        {
            var lines = Lines.Skip(start + 1).TakeWhile(next => !next.Has("startCutscene")).Prepend(line).ToList();
            var end = lines.FindLastIndex(next => next.Has("endCutscene"));
            yield return new(line.Argument("cutscene_id") ?? "", end < 0 ? lines : lines[..(end + 1)]);
        }
    }
}
