using System.Globalization;

namespace Velvetine;

/// <summary>A release number. The member names are keys in settings, manifests and saves.</summary>
public readonly partial record struct Version(int major, int minor, int patch) : IComparable<Version>
{
    public static readonly Version Default = new(1, 0, 0);
    public static readonly Version Zero = new(0, 0, 0);

    /// <summary>Missing parts count as 0 and parts after the third are ignored; null when a part is no number.</summary>
    public static Version? FromString(string? version)
    {
        var parts = (version ?? "").Split('.');
        var numbers = new int[3];
        for (var i = 0; i < Math.Min(parts.Length, numbers.Length); i++)
        {
            if (!int.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i]))
                return null;
        }
        return new Version(numbers[0], numbers[1], numbers[2]);
    }

    public int CompareTo(Version other) => (major, minor, patch).CompareTo((other.major, other.minor, other.patch));

    public override string ToString() => $"{major}.{minor}.{patch}";

    public static bool operator <(Version left, Version right) => left.CompareTo(right) < 0;
    public static bool operator >(Version left, Version right) => left.CompareTo(right) > 0;
    public static bool operator <=(Version left, Version right) => left.CompareTo(right) <= 0;
    public static bool operator >=(Version left, Version right) => left.CompareTo(right) >= 0;
}
