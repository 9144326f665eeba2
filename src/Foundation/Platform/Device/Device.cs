using System.Globalization;
using System.Net;
using System.Runtime.InteropServices;

namespace Velvetine;

/// <summary>What the game knows about the machine it runs on.</summary>
public sealed record Device(string UniqueId)
{
    public string Model { get; init; } = $"Desktop {RuntimeInformation.OSArchitecture}";
    public string OperatingSystem { get; init; } = RuntimeInformation.OSDescription;
    public CultureInfo SystemLanguage { get; init; } = ReadLanguage();
    public string AppVersion { get; init; } = typeof(Device).Assembly.GetName().Version!.ToString(3);

    /// <summary>Blocks, and fails on many machines.</summary>
    public Func<IPAddress[]> HostAddresses { get; init; } = () => Dns.GetHostAddresses(Dns.GetHostName());

    /// <summary>Each data folder is a device of its own. Its id has its own file, to outlast a deleted account.</summary>
    public static Device FromFile(string path)
    {
        if (!File.Exists(path) || SafeFile.ReadText(path).IsNullOrEmptyOrWhiteSpace())
            SafeFile.Write(path, Guid.NewGuid().ToString("N"));
        return new(SafeFile.ReadText(path).Trim());
    }

    /// <summary>An empty LC_ALL leaves the choice to LANG, but .NET looks no further.</summary>
    static CultureInfo ReadLanguage() =>
        Environment.GetEnvironmentVariable("LC_ALL") is "" && Environment.GetEnvironmentVariable("LANG") is { } locale
            ? LocalizationUtililty.GetCultureInfoOrInvariant(locale.Split('_')[0])
            : CultureInfo.CurrentUICulture;
}
