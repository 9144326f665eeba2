namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public sealed partial class SwipeableMechanicsManager
{
    public bool HasId(string id) => _managers.ContainsKey(id) && _cards.ContainsKey(id);
}
