namespace Velvetine.Engine;

// Where a node stands. Positions count y upwards; only the drawing space counts from the top left corner down.
public partial class Node
{
    /// <summary>How far the eye is from the canvas, for turns about x and y.</summary>
    const float EyeDistance = 2400;

    Vector2 _anchorMin = Vector2.Zero;
    Vector2 _anchorMax = Vector2.One;
    Vector2 _pivot = Align.Center;
    Vector2 _stretchDelta;
    Vector2 _size;

    /// <summary>A node that was never placed fills its parent. Where the anchors meet, it has its preferred size.</summary>
    public Vector2 AnchorMin { get => _anchorMin; set => SetAndLayOut(ref _anchorMin, value); }

    public Vector2 AnchorMax { get => _anchorMax; set => SetAndLayOut(ref _anchorMax, value); }

    /// <summary>The point that positions speak of, as shares of the size. Setting it also sets <see cref="Origin"/>.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set
        {
            SetAndMove(ref _pivot, value);
            Origin = value;
        }
    }

    /// <summary>The point about which the node scales and turns.</summary>
    public Vector2 Origin { get; set => SetAndMove(ref field, value); } = Align.Center;

    /// <summary>From the anchors to the pivot. Inside a group it is an offset from the place that the group gives.</summary>
    public Vector2 AnchoredPosition { get; set => SetAndMove(ref field, value); }

    public float X { get => AnchoredPosition.X; set => AnchoredPosition = AnchoredPosition with { X = value }; }

    public float Y { get => AnchoredPosition.Y; set => AnchoredPosition = AnchoredPosition with { Y = value }; }

    /// <summary>Always up to date: reading it lays out what has changed. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return _size;
        }
        set => (Width, Height) = (value.X, value.Y);
    }

    public float Width
    {
        get => Size.X;
        set
        {
            PreferredWidth = value;
            if (StretchesX && Parent != null && !Parent.Places(this))
                SetAndLayOut(ref _stretchDelta, _stretchDelta with { X = value - AnchorSpan.X });
        }
    }

    public float Height
    {
        get => Size.Y;
        set
        {
            PreferredHeight = value;
            if (StretchesY && Parent != null && !Parent.Places(this))
                SetAndLayOut(ref _stretchDelta, _stretchDelta with { Y = value - AnchorSpan.Y });
        }
    }

    /// <summary>How much larger the node is than the space between its anchors.</summary>
    public Vector2 SizeDelta
    {
        get => new(StretchesX ? _stretchDelta.X : Width, StretchesY ? _stretchDelta.Y : Height);
        set
        {
            SetAndLayOut(ref _stretchDelta, value);
            if (!StretchesX)
                PreferredWidth = value.X;
            if (!StretchesY)
                PreferredHeight = value.Y;
        }
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin { get => AnchoredPosition - SizeDelta * _pivot; set => SetOffsets(value, OffsetMax); }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => AnchoredPosition + SizeDelta * (Vector2.One - _pivot);
        set => SetOffsets(OffsetMin, value);
    }

    public Vector2 Scale { get; set => SetAndMove(ref field, value); } = Vector2.One;

    /// <summary>Degrees, anticlockwise.</summary>
    public float Rotation { get; set => SetAndMove(ref field, value); }

    /// <summary>Degrees about the horizontal axis, with perspective.</summary>
    public float TurnX { get; set => SetAndMove(ref field, value); }

    /// <summary>Degrees about the vertical axis, with perspective; past 90 the node is seen mirrored.</summary>
    public float TurnY { get; set => SetAndMove(ref field, value); }

    /// <summary>The pivot on the canvas, whose origin is its lower left corner.</summary>
    public Vector2 Position { get => PointAt(_pivot); set => MoveOnCanvas(value - Position); }

    /// <summary>The middle of the rectangle on the canvas.</summary>
    public Vector2 Center { get => PointAt(Align.Center); set => MoveOnCanvas(value - Center); }

    /// <summary>The box round the rectangle on the canvas.</summary>
    public Rect CanvasRect =>
        Rect.Around(PointAt(Align.BottomLeft), PointAt(Align.TopLeft), PointAt(Align.TopRight), PointAt(Align.BottomRight));

    /// <summary>The rectangle, counted from the pivot.</summary>
    public Rect LocalRect => new(-Size * _pivot, Size * (Vector2.One - _pivot));

    bool StretchesX => _anchorMin.X != _anchorMax.X;

    bool StretchesY => _anchorMin.Y != _anchorMax.Y;

    Vector2 AnchorSpan => (Parent?.Size ?? Vector2.Zero) * (_anchorMax - _anchorMin);

    /// <summary>The pivot in the drawing space.</summary>
    Vector2 PivotPoint => _size * Flip(_pivot);

    /// <summary>Where on the canvas a point lies that is given as shares of the size, such as <see cref="Align.Top"/>.</summary>
    public Vector2 PointAt(Vector2 share) => DrawingToCanvas(Size * Flip(share));

    /// <summary>A point of the canvas, counted from this node's pivot.</summary>
    public Vector2 ToLocal(Vector2 onCanvas) => (ToDrawing(onCanvas) - PivotPoint) * new Vector2(1, -1);

    /// <summary>A point of the canvas in the space of <see cref="Draw"/>.</summary>
    public Vector2 ToDrawing(Vector2 onCanvas) => MatrixToCanvas().TryInvert(out var inverse)
        ? inverse.MapPoint(onCanvas.X, Stage.Size.Y - onCanvas.Y)
        : Vector2.Zero;

    public Vector2 DrawingToCanvas(Vector2 drawn)
    {
        var point = MatrixToCanvas().MapPoint(drawn);
        return new Vector2(point.X, Stage.Size.Y - point.Y);
    }

    /// <summary>The box round this node in the local space of another.</summary>
    public Rect RectIn(Node other) => Rect.Around(
        other.ToLocal(PointAt(Align.BottomLeft)), other.ToLocal(PointAt(Align.TopLeft)),
        other.ToLocal(PointAt(Align.TopRight)), other.ToLocal(PointAt(Align.BottomRight)));

    public void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + (max - min) * _pivot;
    }

    /// <summary>Places the node without touching its origin or its preferred size.</summary>
    internal void Anchor(Vector2 min, Vector2 max, Vector2 pivot, Vector2 offsetMin, Vector2 offsetMax)
    {
        (AnchorMin, AnchorMax) = (min, max);
        SetAndMove(ref _pivot, pivot);
        SetAndLayOut(ref _stretchDelta, offsetMax - offsetMin);
        AnchoredPosition = offsetMin + (offsetMax - offsetMin) * pivot;
    }

    void MoveOnCanvas(Vector2 distance)
    {
        if (Parent != null)
            AnchoredPosition += Parent.ToLocal(Position + distance) - Parent.ToLocal(Position);
    }

    SKMatrix MatrixToCanvas()
    {
        Settle();
        var matrix = MatrixToParent();
        for (var node = Parent; node != null; node = node.Parent)
            matrix = matrix.PostConcat(node.MatrixToParent());
        return matrix;
    }

    SKMatrix MatrixToParent()
    {
        var corner = TopLeftInParent();
        if (Scale == Vector2.One && Rotation == 0 && TurnX == 0 && TurnY == 0)
            return SKMatrix.CreateTranslation(corner.X, corner.Y);

        var origin = _size * Flip(Origin);
        return SKMatrix.CreateTranslation(-origin.X, -origin.Y)
            .PostConcat(SKMatrix.CreateScale(Scale.X, Scale.Y))
            .PostConcat(Perspective())
            .PostConcat(SKMatrix.CreateRotationDegrees(-Rotation))
            .PostConcat(SKMatrix.CreateTranslation(corner.X + origin.X, corner.Y + origin.Y));
    }

    Vector2 TopLeftInParent()
    {
        var offset = AnchoredPosition * new Vector2(1, -1);
        if (_slot is { } slot)
            return slot + offset;
        if (Parent is null)
            return Vector2.Zero;
        return Parent._size * Flip(_anchorMin + (_anchorMax - _anchorMin) * _pivot) + offset - PivotPoint;
    }

    SKMatrix Perspective()
    {
        if (TurnX == 0 && TurnY == 0)
            return SKMatrix.Identity;

        var (sinX, cosX) = float.SinCosPi(TurnX / 180);
        var (sinY, cosY) = float.SinCosPi(TurnY / 180);
        return new SKMatrix(cosY, sinX * sinY, 0, 0, cosX, 0, sinY / EyeDistance, -sinX * cosY / EyeDistance, 1);
    }

    static Vector2 Flip(Vector2 share) => new(share.X, 1 - share.Y);
}
