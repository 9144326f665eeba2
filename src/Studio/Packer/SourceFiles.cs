using System.Text.Json;

namespace Velvetine.Studio;

/// <summary>A mistake in the content. The line is 0 when the file as a whole is meant.</summary>
public sealed record ContentProblem(string File, int Line, string Message)
{
    public override string ToString() => Line > 0 ? $"{File}:{Line}: {Message}" : $"{File}: {Message}";
}

/// <summary>The files of several content folders as one tree, later folders lying over earlier ones.</summary>
sealed class SourceFiles
{
    static readonly string[] PictureExtensions = [".webp", ".png", ".jpg"];

    readonly SortedDictionary<string, FileInfo> _files = new(StringComparer.Ordinal);

    public SourceFiles(IEnumerable<string> folders)
    {
        foreach (var folder in folders)
        {
            if (!Directory.Exists(folder))
            {
                Report(folder, 0, "this content folder doesn't exist");
                continue;
            }
            foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories))
                _files[Path.GetRelativePath(folder, file.FullName).Replace('\\', '/')] = file;
        }
        foreach (var file in _files.Values)
            Stamp = HashCode.Combine(Stamp, file.FullName, file.Length, file.LastWriteTimeUtc);
    }

    /// <summary>Changes when any file is added, removed or written.</summary>
    public int Stamp { get; }

    public List<ContentProblem> Problems { get; } = [];

    public void Report(string path, int line, string message) => Problems.Add(new(path, line, message));

    public FileInfo? Find(string path) => _files.GetValueOrDefault(path);

    public FileInfo? FindPicture(string pathWithoutExtension) =>
        PictureExtensions.Select(extension => Find(pathWithoutExtension + extension)).FirstOrDefault(file => file != null);

    public List<string> Subfolders(string folder) =>
        Ids(folder, Below(folder).Where(rest => rest.Contains('/')).Select(rest => rest[..rest.IndexOf('/')]));

    /// <summary>The files of one kind directly in a folder, by id.</summary>
    public OrderedDictionary<string, FileInfo> Files(string folder, params string[] extensions)
    {
        var names = Below(folder).Where(rest => !rest.Contains('/') && extensions.Contains(Path.GetExtension(rest)));
        return new(Ids(folder, names.Select(name => Path.GetFileNameWithoutExtension(name))).Select(id => KeyValuePair.Create(
            id, extensions.Select(extension => Find($"{folder}/{id}{extension}")).OfType<FileInfo>().First())));
    }

    public OrderedDictionary<string, FileInfo> Pictures(string folder) => Files(folder, PictureExtensions);

    /// <summary>Null when the file is absent, or unreadable, which is reported.</summary>
    public T? ReadJson<T>(string path) where T : class
    {
        try
        {
            return Find(path) is { } file ? StudioJson.Read<T>(File.ReadAllText(file.FullName), StudioJson.HandWritten) : null;
        }
        catch (JsonException e)
        {
            Report(path, (int)(e.LineNumber + 1 ?? 0), e.Message);
            return null;
        }
    }

    IEnumerable<string> Below(string folder)
    {
        var prefix = folder + "/";
        return _files.Keys.Where(path => path.StartsWith(prefix, StringComparison.Ordinal)).Select(path => path[prefix.Length..]);
    }

    // Shorter first within one stem, so that photo_2 comes before photo_10.
    List<string> Ids(string folder, IEnumerable<string> names)
    {
        var ids = names.Distinct().OrderBy(id => id.TrimEnd("0123456789".ToCharArray()), StringComparer.Ordinal)
            .ThenBy(id => id.Length).ToList();
        foreach (var id in ids.Where(id => !IsId(id)))
            Report($"{folder}/{id}", 0, "an id is made of letters, digits and _");
        return ids.FindAll(IsId);
    }

    static bool IsId(string name) => name != "" && name.All(c => char.IsAsciiLetterOrDigit(c) || c == '_');
}
