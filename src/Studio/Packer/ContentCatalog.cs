using System.Collections.Concurrent;

namespace Velvetine.Studio;

/// <summary>The bundles that content folders make, and the mistakes found in them. Sound parts are offered regardless.</summary>
public sealed class ContentCatalog
{
    static readonly ConcurrentDictionary<string, ContentCatalog> Known = [];

    readonly int _stamp;
    readonly Lazy<IReadOnlyList<ContentProblem>> _problems;

    ContentCatalog(SourceFiles files)
    {
        var content = new ContentSource(files);
        _stamp = files.Stamp;
        Bundles = new BundlePlan(content).Build();
        _problems = new(() =>
        {
            content.Check();
            return [.. files.Problems.Distinct()];
        });
    }

    /// <summary>The content folder beside the program or, in a checkout, above it.</summary>
    public static string ShippedFolder { get; } = FindShippedFolder();

    public IReadOnlyDictionary<string, PackedBundle> Bundles { get; }
    public IReadOnlyList<ContentProblem> Problems => _problems.Value;

    /// <summary>Later folders lie over earlier ones, file by file. While no file changes, a process reads them once.</summary>
    public static ContentCatalog Read(params IReadOnlyList<string> folders)
    {
        var files = new SourceFiles(folders);
        return Known.AddOrUpdate(string.Join('\n', folders),
            _ => new(files),
            (_, known) => known._stamp == files.Stamp ? known : new(files));
    }

    static string FindShippedFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "content", "README.md")))
                return Path.Combine(folder.FullName, "content");
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
