namespace Velvetine.Engine;

// How a node gets on the screen. It remembers where it was last shown, so that only what has changed is drawn again.
public partial class Node
{
    static readonly SKPaint FadePaint = new();

    SKMatrix _matrix = SKMatrix.Identity;
    SKRect _bounds;
    SKRect _shownInParent;
    SKRect _vacated;
    CachedPicture? _cache;
    bool _hasMoved = true;
    bool _hasChanged = true;
    bool _hasChangesBelow = true;

    /// <summary>Fades the node and its children as one picture. An invisible node still catches touches.</summary>
    public float Alpha { get; set => SetAndMove(ref field, Math.Clamp(value, 0, 1)); } = 1;

    /// <summary>Children are neither seen nor touched outside the node.</summary>
    public bool ClipsChildren { get; set => SetAndRedraw(ref field, value); }

    /// <summary>Keeps the node and its children as one picture: for things that move, turn or fade as a whole.</summary>
    public bool IsCached { get; set => SetAndRedraw(ref field, value); }

    /// <summary>The rectangle in the space of <see cref="Draw"/>.</summary>
    protected SKRect Box => SKRect.Create(_size.X, _size.Y);

    /// <summary>All that <see cref="Draw"/> may touch. A node that paints past its rectangle must say so here.</summary>
    protected virtual SKRect DrawBounds => Lifecycle.Overrides(GetType(), nameof(Draw)) ? Box : SKRect.Empty;

    internal bool NeedsDrawing => _hasMoved || _hasChanged || _hasChangesBelow;

    /// <summary>What <see cref="Draw"/> paints has changed.</summary>
    public void Invalidate()
    {
        _hasChanged = true;
        TellAncestors();
    }

    /// <summary>Paints the node behind its children, in canvas units from its top left corner down.</summary>
    protected virtual void Draw(SKCanvas canvas) { }

    /// <summary>Effects override this to wrap the node together with its children.</summary>
    protected virtual void DrawWithChildren(SKCanvas canvas)
    {
        Draw(canvas);
        if (ClipsChildren)
        {
            canvas.Save();
            Clip(canvas);
        }

        var visible = canvas.LocalClipBounds;
        foreach (var child in _children)
        {
            if (!child._shownInParent.IsEmpty && child._shownInParent.IntersectsWith(visible))
                child.Render(canvas);
        }

        if (ClipsChildren)
            canvas.Restore();
    }

    protected virtual void Clip(SKCanvas canvas) => canvas.ClipRect(Box);

    /// <summary>For setters: stores a value that <see cref="Draw"/> depends on.</summary>
    protected void SetAndRedraw<T>(ref T stored, T value)
    {
        if (Store(ref stored, value))
            Invalidate();
    }

    /// <summary>Brings matrices and bounds up to date and reports what must be drawn again, and whether anything must.</summary>
    internal bool CollectDamage(in SKMatrix parentToWindow, SKRect clip, Damage damage)
    {
        if (!NeedsDrawing)
            return false;

        var (before, isWhollyDamaged, isDamagedWithin) = (_shownInParent, _hasMoved || _hasChanged, false);
        _hasMoved = false;
        if (IsActive && Alpha > 0)
        {
            _matrix = MatrixToParent();
            if (_hasChanged || _hasChangesBelow)
                isDamagedWithin = CollectDamageWithin(parentToWindow.PreConcat(_matrix), clip, damage);
            _shownInParent = _bounds.IsEmpty ? SKRect.Empty : _matrix.MapRect(_bounds);
        }
        else
        {
            _shownInParent = SKRect.Empty;
            DropCache();
        }

        if (!isWhollyDamaged || (before.IsEmpty && _shownInParent.IsEmpty))
            return isDamagedWithin;
        damage.Add(before, parentToWindow, clip);
        damage.Add(_shownInParent, parentToWindow, clip);
        return true;
    }

    internal void Render(SKCanvas canvas)
    {
        var saved = canvas.Save();
        canvas.Concat(in _matrix);
        try
        {
            if (IsCached)
            {
                _cache ??= new CachedPicture();
                _cache.Draw(canvas, _bounds, Alpha, DrawWithChildren);
                return;
            }

            if (Alpha < 1)
            {
                FadePaint.ColorF = new SKColorF(0, 0, 0, Alpha);
                canvas.SaveLayer(_bounds, FadePaint);
            }
            DrawWithChildren(canvas);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        finally
        {
            canvas.RestoreToCount(saved);
        }
    }

    bool CollectDamageWithin(in SKMatrix toWindow, SKRect clip, Damage damage)
    {
        var isDamaged = _hasChanged || !_vacated.IsEmpty;
        _hasChanged = _hasChangesBelow = false;
        if (ClipsChildren)
            clip = SKRect.Intersect(clip, toWindow.MapRect(Box));
        damage.Add(_vacated, toWindow, clip);
        _vacated = SKRect.Empty;

        var covered = SKRect.Empty;
        foreach (var child in _children)
        {
            isDamaged |= child.CollectDamage(toWindow, clip, damage);
            covered = Damage.Join(covered, child._shownInParent);
        }

        _bounds = Damage.Join(DrawBounds, ClipsChildren ? SKRect.Intersect(covered, Box) : covered);
        if (isDamaged)
            DropCache();
        return isDamaged;
    }

    void SetAndMove<T>(ref T stored, T value)
    {
        if (Store(ref stored, value))
            InvalidatePlacement();
    }

    void InvalidatePlacement()
    {
        _hasMoved = true;
        TellAncestors();
    }

    /// <summary>A hidden ancestor keeps its mark, so that changes below it stop there and cause no frame.</summary>
    void TellAncestors()
    {
        for (var node = Parent; node is { _hasChangesBelow: false }; node = node.Parent)
            node._hasChangesBelow = true;
    }

    void Vacate(Node parent)
    {
        parent._vacated = Damage.Join(parent._vacated, _shownInParent);
        _shownInParent = SKRect.Empty;
        TellAncestors();
    }

    void DropCache()
    {
        _cache?.Dispose();
        _cache = null;
    }
}
