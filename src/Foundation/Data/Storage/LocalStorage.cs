namespace Velvetine;

/// <summary>The records that stay on this device.</summary>
public sealed class LocalStorage : MultipleItemsStorageBase
{
    public LocalStorage(string folder) : base(folder, "local") => Load();
}
