namespace Velvetine.Tests;

/// <summary>An empty data folder and the errors logged while it exists, for tests that need no running game.</summary>
sealed class ScratchFolder : IDisposable
{
    public ScratchFolder() => Tessel.logMessageReceived += Record;

    public string Path { get; } = Directory.CreateTempSubdirectory("velvetine-").FullName;
    public List<string> Errors { get; } = [];

    public IEnumerable<string> FileNames => new DirectoryInfo(Path).EnumerateFiles().Select(file => file.Name);

    public void Write(string name, string text)
    {
        var file = new FileInfo(System.IO.Path.Combine(Path, name));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }

    public void Dispose()
    {
        Tessel.logMessageReceived -= Record;
        Directory.Delete(Path, recursive: true);
    }

    void Record(LogLevel level, object message, string channel) => Errors.Add($"{message}");
}
