namespace Velvetine.Engine;

// How sizes come about: a node says what it would like (Measure), its parent decides (Arrange).
public partial class Node
{
    static int _arrangingDepth;

    // A group asks twice, at the width it could give and at the width it gives, so two answers are kept.
    (float AtWidth, Vector2 Size) _measured = (float.NaN, default);
    (float AtWidth, Vector2 Size) _measuredBefore = (float.NaN, default);
    Vector2? _slot;
    bool _needsArranging = true;
    bool _hasLayoutWork = true;
    bool _isResizeNoted;

    /// <summary>Null takes the width from the content.</summary>
    public float? PreferredWidth { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Null takes the height from the content.</summary>
    public float? PreferredHeight { get; set => SetAndLayOut(ref field, value); }

    public float MinWidth { get; set => SetAndLayOut(ref field, value); }

    public float MaxWidth { get; set => SetAndLayOut(ref field, value); } = float.PositiveInfinity;

    public float MinHeight { get; set => SetAndLayOut(ref field, value); }

    /// <summary>This node's share of the room that is left along a row or column; 0 keeps its preferred size.</summary>
    public float Flex { get; set => SetAndLayOut(ref field, value); }

    /// <summary>Keeps its own anchors inside a group, and never counts towards its parent's size.</summary>
    public bool IgnoresLayout { get; set => SetAndLayOut(ref field, value); }

    internal bool HasLayoutWork => _hasLayoutWork;

    /// <summary>The size that the node would like when it may be that wide at most.</summary>
    public Vector2 Measure(float maxWidth = float.PositiveInfinity)
    {
        if (_measured.AtWidth == maxWidth)
            return _measured.Size;
        if (_measuredBefore.AtWidth == maxWidth)
            return _measuredBefore.Size;

        var content = PreferredWidth is null || PreferredHeight is null
            ? MeasureContent(Math.Max(0, PreferredWidth ?? Math.Min(maxWidth, MaxWidth)))
            : Vector2.Zero;
        var size = new Vector2(
            PreferredWidth ?? Math.Max(MinWidth, Math.Min(content.X, MaxWidth)),
            PreferredHeight ?? Math.Max(MinHeight, content.Y));
        (_measuredBefore, _measured) = (_measured, (maxWidth, size));
        return size;
    }

    /// <summary>Lays out everything from here down at once, and tells those whose size has changed.</summary>
    public void ForceLayout()
    {
        Settle();
        LayOutTree();
        Lifecycle.RunResizes();
    }

    /// <summary>What <see cref="MeasureContent"/> or <see cref="Arrange"/> depend on has changed.</summary>
    public void InvalidateLayout()
    {
        for (var node = this; node != null; node = node.Parent)
        {
            node._measured.AtWidth = node._measuredBefore.AtWidth = float.NaN;
            node._needsArranging = node._hasLayoutWork = true;
        }
    }

    /// <summary>A plain node wraps the children that fill it, together with their margins.</summary>
    protected virtual Vector2 MeasureContent(float maxWidth)
    {
        var size = Vector2.Zero;
        foreach (var child in _children)
        {
            if (!child.IsActive || child.IgnoresLayout || !(child.StretchesX || child.StretchesY))
                continue;

            var margins = -child._stretchDelta;
            var wanted = child.Measure(child.StretchesX ? maxWidth - margins.X : maxWidth) + margins;
            size = Vector2.Max(size, new Vector2(child.StretchesX ? wanted.X : 0, child.StretchesY ? wanted.Y : 0));
        }
        return size;
    }

    /// <summary>Whether <see cref="Arrange"/> places that child; the others follow their anchors.</summary>
    protected virtual bool Places(Node child) => false;

    /// <summary>Calls <see cref="Place"/> for the children that this node places itself.</summary>
    protected virtual void Arrange() { }

    /// <summary>Gives a child its rectangle, counted from this node's top left corner down.</summary>
    protected static void Place(Node child, Vector2 topLeft, Vector2 size)
    {
        child.SetAndMove(ref child._slot, topLeft);
        child.Resize(size);
    }

    /// <summary>For setters: stores a value that the layout depends on.</summary>
    protected void SetAndLayOut<T>(ref T stored, T value)
    {
        if (Store(ref stored, value))
        {
            InvalidateLayout();
            InvalidatePlacement();
        }
    }

    internal void LayOutTree()
    {
        if (!_hasLayoutWork)
            return;
        _hasLayoutWork = false;
        ArrangeChildren();
        for (var i = 0; i < _children.Count; i++)
        {
            if (_children[i].IsActive)
                _children[i].LayOutTree();
        }
    }

    internal void AnnounceResize()
    {
        _isResizeNoted = false;
        if (!IsActiveInHierarchy)
            return;
        Call(Hook.RectChanged);
        foreach (var component in _components)
        {
            if (component.IsEnabled)
                component.Call(Hook.RectChanged);
        }
    }

    /// <summary>Makes this node's own rectangle valid, by arranging just the nodes above it.</summary>
    void Settle()
    {
        if (_arrangingDepth > 0)
            return;

        Parent?.Settle();
        Parent?.ArrangeChildren();
        if (Parent is null || (!IsActive && _slot is null))
            FollowAnchors();
    }

    void ArrangeChildren()
    {
        if (!_needsArranging)
            return;

        _needsArranging = false;
        _arrangingDepth++;
        try
        {
            Arrange();
            for (var i = 0; i < _children.Count; i++)
            {
                if (_children[i].IsActive && !Places(_children[i]))
                    _children[i].FollowAnchors();
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        finally
        {
            _arrangingDepth--;
        }
    }

    void FollowAnchors()
    {
        SetAndMove(ref _slot, null);
        if (Parent is null)
        {
            Resize(Measure());
            return;
        }

        var stretched = Parent._size * (_anchorMax - _anchorMin) + _stretchDelta;
        var width = StretchesX ? stretched.X : Measure().X;
        Resize(new Vector2(width, StretchesY ? stretched.Y : Measure(width).Y));
    }

    void Resize(Vector2 size)
    {
        if (!Store(ref _size, size))
            return;

        _needsArranging = true;
        if (!_hasLayoutWork)
        {
            _hasLayoutWork = true;
            if (_arrangingDepth == 0)
                Parent?.InvalidateLayout();
        }

        Invalidate();
        foreach (var child in _children)
            child.InvalidatePlacement();
        if (IsActiveInHierarchy && Store(ref _isResizeNoted, true))
            Lifecycle.NoteResized(this);
    }

    static bool Store<T>(ref T stored, T value)
    {
        if (EqualityComparer<T>.Default.Equals(stored, value))
            return false;
        stored = value;
        return true;
    }
}
