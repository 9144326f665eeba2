namespace Velvetine;

/// <summary>One kind of thing that each member of a <see cref="GameMechanicsGroup"/> needs, by the member's id.</summary>
public interface IGameMechanicsGroupComponents
{
    string ComponentsGroupName { get; }

    bool HasId(string id);

    IReadOnlyCollection<string> GetIds();
}

/// <summary>Elements that are listed in code.</summary>
public partial class GameMechanicsGroupSimpleCollection<T>(string name, Dictionary<string, T> elements)
    : IGameMechanicsGroupComponents
{
    public string ComponentsGroupName => name;

    public bool HasId(string id) => elements.ContainsKey(id);

    public IReadOnlyCollection<string> GetIds() => elements.Keys;

    public T Get(string id) => elements[id];
}

/// <summary>The class of a screen for each member.</summary>
public sealed class GameMechanicsGroupScreens(Dictionary<string, Type> screens)
    : GameMechanicsGroupSimpleCollection<Type>("screens", screens)
{
    public BaseScreen CreateScreen(string id) => Game.ScreenManager.CreateScreen(Get(id));
}

/// <summary>The settings files of a shipped folder, one for each member. Two files with one id throw.</summary>
public sealed class GameMechanicsGroupResourcesConfigs<T>(string folder, Func<T, string> idOf)
    : GameMechanicsGroupSimpleCollection<T>("resources configs",
        Resources.List(folder, "*.json").Select(path => Json.Read<T>(Resources.ReadText(path))).ToDictionary(idOf));
