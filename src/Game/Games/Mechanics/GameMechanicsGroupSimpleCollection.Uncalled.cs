namespace Velvetine;

public interface IGameMechanicsGroupComponents<T> : IGameMechanicsGroupComponents
{
    /// <summary>Throws for an unknown id.</summary>
    T Get(string id);

    /// <summary>Throws unless exactly one member has this element.</summary>
    string GetElementId(T element);

    IReadOnlyCollection<T> GetAllElements();
}

// Not called by the game itself, but part of what this class promises.
public partial class GameMechanicsGroupSimpleCollection<T> : IGameMechanicsGroupComponents<T>
{
    public string GetElementId(T element) => elements.Single(pair => Equals(pair.Value, element)).Key;

    public IReadOnlyCollection<T> GetAllElements() => elements.Values;

    public IReadOnlyDictionary<string, T> GetDictionary() => elements;
}
