namespace Velvetine.Engine;

/// <summary>
/// An object of the scene: a rectangle with ordered children, drawn in that order, and components.
/// This file holds the tree; rectangle, layout, drawing and touches have their own.
/// </summary>
public partial class Node : Behaviour
{
    readonly List<Node> _children = [];
    Component[] _components = [];
    string? _name;
    bool _isRoot;

    /// <summary>The name of its class, unless it was given another.</summary>
    public string Name { get => _name ?? GetType().Name; set => _name = value; }

    public Node? Parent { get; private set; }

    /// <summary>Setting them destroys the earlier children that are not among the new ones.</summary>
    public IReadOnlyList<Node> Children
    {
        get => _children;
        set
        {
            var children = value.ToArray();
            foreach (var dropped in _children.Except(children).ToArray())
                dropped.Destroy();
            foreach (var child in children)
                Add(child);
        }
    }

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The node's own switch. Off, it is neither drawn nor touched nor updated, and groups close up.</summary>
    public bool IsActive
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            InvalidateLayout();
            InvalidatePlacement();
            UpdateActivity();
        }
    } = true;

    /// <summary>In the scene, and switched on together with all its ancestors.</summary>
    public bool IsActiveInHierarchy { get; private set; }

    public int SiblingIndex
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set => Parent?.Insert(value, this);
    }

    private protected override bool ShouldBeEnabled => IsActiveInHierarchy;

    /// <summary>Makes it the last child, in front of the others. A node that has a parent moves here.</summary>
    public T Add<T>(T child) where T : Node => Insert(int.MaxValue, child);

    public T Insert<T>(int index, T child) where T : Node
    {
        if (child.IsDestroyed)
            return child;
        if (IsInside(child))
            throw new InvalidOperationException($"{child.Name} can't become its own descendant");

        child.LeaveParent();
        _children.Insert(Math.Clamp(index, 0, _children.Count), child);
        child.Parent = this;
        child.InvalidateLayout();
        child.InvalidatePlacement();
        if (IsDestroyed)
            child.Destroy();
        else
            child.UpdateActivity();
        return child;
    }

    /// <summary>Moves to another parent while staying where it is on the screen.</summary>
    public void MoveInto(Node parent)
    {
        var (position, size) = (Position, Size);
        parent.Add(this);
        Size = size;
        Position = position;
    }

    /// <summary>Leaves the scene without being destroyed, to be added somewhere later.</summary>
    public void RemoveFromParent()
    {
        LeaveParent();
        UpdateActivity();
    }

    public void BringToFront() => SiblingIndex = int.MaxValue;

    public T Attach<T>(T component) where T : Component
    {
        component.AttachTo(this);
        _components = [.. _components, component];
        if (IsDestroyed)
            component.Destroy();
        component.FollowActivity();
        return component;
    }

    /// <summary>This node or its first component of that type.</summary>
    public T? Get<T>() where T : class => this as T ?? _components.OfType<T>().FirstOrDefault();

    /// <summary>The nearest one, starting with this node.</summary>
    public T? GetInParents<T>() where T : class => Get<T>() ?? Parent?.GetInParents<T>();

    /// <summary>All nodes and components of that type from this node down, in drawing order, inactive ones too.</summary>
    public IEnumerable<T> GetAll<T>() where T : class => Behaviours(_ => true).OfType<T>();

    /// <summary>Whether this is that node or one of its descendants.</summary>
    public bool IsInside(Node ancestor) => this == ancestor || Parent?.IsInside(ancestor) == true;

    public override void Destroy()
    {
        if (IsDestroyed)
            return;
        MarkDestroyed();
        UpdateActivity();
        LeaveParent();
    }

    public override string ToString() => Name;

    internal static Node CreateRoot() => new() { Name = "Root", _isRoot = true, IsActiveInHierarchy = true };

    internal void Detach(Component component) => _components = [.. _components.Where(other => other != component)];

    void MarkDestroyed()
    {
        IsDestroyed = true;
        Lifecycle.NoteDestroyed(this);
        DropCache();
        foreach (var component in _components)
            component.MarkDestroyed();
        foreach (var child in _children)
            child.MarkDestroyed();
    }

    void LeaveParent()
    {
        if (Parent is not { } parent)
            return;
        Vacate(parent);
        parent._children.Remove(this);
        parent.InvalidateLayout();
        (Parent, _slot) = (null, null);
    }

    /// <summary>All flags are right before the first hook runs, and all are created before the first is enabled.</summary>
    void UpdateActivity()
    {
        if (IsActiveInHierarchy == IsMeantToBeActive)
            return;

        var changed = Behaviours(node => node.TakeOnActivity());
        foreach (var behaviour in changed)
            behaviour.CreateIfDue();
        foreach (var behaviour in changed)
            behaviour.FollowActivity();
    }

    bool IsMeantToBeActive => IsActive && !IsDestroyed && (Parent?.IsActiveInHierarchy ?? _isRoot);

    bool TakeOnActivity()
    {
        var before = IsActiveInHierarchy;
        IsActiveInHierarchy = IsMeantToBeActive;
        return IsActiveInHierarchy != before;
    }

    List<Behaviour> Behaviours(Func<Node, bool> enter, List<Behaviour>? found = null)
    {
        found ??= [];
        if (!enter(this))
            return found;

        found.Add(this);
        found.AddRange(_components);
        foreach (var child in _children)
            child.Behaviours(enter, found);
        return found;
    }
}
