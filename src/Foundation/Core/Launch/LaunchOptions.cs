using System.Globalization;

namespace Velvetine;

/// <summary>A reason why the program can't start, in one line for the person who started it.</summary>
public class LaunchException(string message) : Exception(message);

/// <summary>What the command line asks for.</summary>
public sealed record LaunchOptions
{
    public const string Usage = "Velvetine [--data DIR] [--server URL] [--seed N] [--adverts MODE]";

    public static string DefaultDataFolder { get; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Velvetine");

    public string DataFolder { get; init; } = DefaultDataFolder;

    public string? ServerUrl { get; init; }
    public int? Seed { get; init; }
    public AdvertMode Adverts { get; init; }

    /// <summary>The game's own command line has no words for these.</summary>
    public DebugSwitches Debug { get; init; }

    public static LaunchOptions Parse(IEnumerable<string> arguments)
    {
        var options = new LaunchOptions();
        foreach (var pair in arguments.Chunk(2))
        {
            options = pair[0] switch
            {
                "--data" => options with { DataFolder = ValueOf(pair) },
                "--server" => options with { ServerUrl = WebAddress(ValueOf(pair)) },
                "--seed" => options with { Seed = WholeNumber(ValueOf(pair)) },
                "--adverts" => options with { Adverts = Mode(ValueOf(pair)) },
                var unknown => throw new LaunchException($"Unknown option '{unknown}'. Usage: {Usage}"),
            };
        }
        return options;
    }

    static string ValueOf(string[] pair) => pair is [_, { Length: > 0 } value] && !value.StartsWith("--")
        ? value
        : throw new LaunchException($"{pair[0]} needs a value. Usage: {Usage}");

    static string WebAddress(string text) => Uri.TryCreate(text, UriKind.Absolute, out var url) && url.Scheme is "http" or "https"
        ? text
        : throw new LaunchException($"--server needs an address that starts with http:// or https://, not '{text}'");

    static AdvertMode Mode(string text) => Enum.TryParse(text, ignoreCase: true, out AdvertMode mode) && Enum.IsDefined(mode)
        ? mode
        : throw new LaunchException($"--adverts needs one of {string.Join(", ", Enum.GetNames<AdvertMode>())}, not '{text}'");

    static int WholeNumber(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number)
        ? number
        : throw new LaunchException($"--seed needs a whole number, not '{text}'");
}
