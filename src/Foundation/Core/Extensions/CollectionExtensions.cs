namespace Velvetine;

/// <summary>Questions and chores about sequences, lists and sets that .NET has no word for.</summary>
public static partial class CollectionExtensions
{
    public static bool AddIfNotPresent<T>(this List<T> list, T element)
    {
        if (list.Contains(element))
            return false;
        list.Add(element);
        return true;
    }
}
