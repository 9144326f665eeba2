/*
 * Ties a behaviour to one node: it can be enabled only while its own switch is on and that node is
 * active in the hierarchy.
 */
namespace Velvetine.Engine;

/// <summary>Behaviour that is attached to a node and shares its life.</summary>
public abstract class Component : Behaviour
{
    Node? _node;

    public Node Node => _node ?? throw new InvalidOperationException($"{GetType().Name} is not attached to a node yet");

    /// <summary>The component's own switch.</summary>
    public bool IsOn
    {
        get;
        set
        {
            field = value;
            FollowActivity();
        }
    } = true;

    private protected override bool ShouldBeEnabled => IsOn && !IsDestroyed && _node is { IsActiveInHierarchy: true };

    public override void Destroy()
    {
        if (IsDestroyed)
            return;
        // Marking comes first because it makes ShouldBeEnabled false, so that FollowActivity then
        // disables it; _node stays set, so later hooks can still reach the node.
        MarkDestroyed();
        FollowActivity();
        _node?.Detach(this);
    }

    internal void AttachTo(Node node)
    {
        if (_node != null)
            throw new InvalidOperationException($"{GetType().Name} already belongs to {_node.Name}");
        _node = node;
    }

    internal void MarkDestroyed()
    {
        IsDestroyed = true;
        Lifecycle.NoteDestroyed(this);
    }
}
