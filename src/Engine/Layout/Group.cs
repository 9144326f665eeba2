namespace Velvetine.Engine;

/// <summary>A node that places its children itself. Inactive children leave no gap.</summary>
public abstract class Group : Node
{
    readonly List<Node> _members = [];

    public float Spacing { get; set => SetAndLayOut(ref field, value); }

    public Insets Padding { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Where the children gather when they leave room.</summary>
    public Vector2 Alignment { get; set => SetAndLayOut(ref field, value); } = Align.Top;

    /// <summary>How far a thing that leaves that much room stands from the top left corner.</summary>
    protected Vector2 Aligned(Vector2 room) => room * new Vector2(Alignment.X, 1 - Alignment.Y);

    protected override bool Places(Node child) => !child.IgnoresLayout;

    protected List<Node> Members()
    {
        _members.Clear();
        for (var i = 0; i < Children.Count; i++)
        {
            if (Children[i] is { IsActive: true, IgnoresLayout: false })
                _members.Add(Children[i]);
        }
        return _members;
    }

    protected float Gaps(int count) => Spacing * Math.Max(0, count - 1);
}
