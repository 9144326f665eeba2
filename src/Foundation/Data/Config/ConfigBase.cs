using System.Collections.Concurrent;
using System.Reflection;

namespace Velvetine;

/// <summary>A configuration section: shipped as a settings file, and replaced as a whole by a remote value of its key.</summary>
public abstract class ConfigBase
{
    /// <summary>A remote copy with a lower version than the shipped one is ignored.</summary>
    public Version version = Version.Zero;

    /// <summary>The end of a validation: true without a fault, else false after logging it.</summary>
    protected static bool Passes(string? fault, string logChannel)
    {
        if (fault != null)
            Tessel.LogError(fault, logChannel);
        return fault is null;
    }
}

/// <summary>A section that can tell a remote copy unfit for use, after logging why.</summary>
public interface IValidation
{
    bool IsValid();
}

/// <summary>A section that prepares its lookups once it has been chosen.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Names the keys whose values are read into a section class.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class BalanceConfigAttribute(params string[] keys) : Attribute
{
    /// <summary>Sections are asked for in every frame, and to read an attribute is slow.</summary>
    static readonly ConcurrentDictionary<Type, string> KnownKeys = [];

    public IReadOnlyList<string> Keys => keys;

    public static string KeyOf(Type section) => KnownKeys.GetOrAdd(section, ReadKey);

    static string ReadKey(Type section) => section.GetCustomAttribute<BalanceConfigAttribute>()?.Keys is [var key]
        ? key
        : throw new ArgumentException($"{section} needs a [BalanceConfig] attribute with one key, or the key given in the call");
}
