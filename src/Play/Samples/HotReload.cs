using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Velvetine.Play.HotReload))]

namespace Velvetine.Play;

/// <summary>Tells, on any thread, when "dotnet watch" has put changed code into the running program.</summary>
static class HotReload
{
    public static event Action? Updated;

    public static void UpdateApplication(Type[]? _) => Updated?.Invoke();
}
