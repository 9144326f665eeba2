namespace Velvetine;

/// <summary>The files that ship inside the program, by their path below the Resources folder.</summary>
public static class Resources
{
    static readonly string Root = Path.Combine(AppContext.BaseDirectory, "Resources");

    public static string PathOf(string path) => Path.Combine(Root, path);

    public static bool Exists(string path) => File.Exists(PathOf(path));

    public static string ReadText(string path) => File.ReadAllText(PathOf(path));

    /// <summary>Reads a settings file, named without its ".json".</summary>
    public static T Load<T>(string path) => Json.Read<T>(ReadText(path + ".json"));

    /// <summary>The paths of a folder's files, in the order of their names.</summary>
    public static IEnumerable<string> List(string folder, string pattern = "*") =>
        Directory.EnumerateFiles(PathOf(folder), pattern)
            .Select(file => $"{folder}/{Path.GetFileName(file)}")
            .Order(StringComparer.Ordinal);
}
