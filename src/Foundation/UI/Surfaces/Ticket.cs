using SkiaSharp;

namespace Velvetine;

public enum StubSide { Right, Bottom }

/// <summary>A plate with a tear-off stub that names what it takes. Without a stub it is a plain plate.</summary>
public class Ticket : Plate
{
    const float DotSize = 7, DotStep = 21, DotMargin = 24;

    readonly StubSide _side;
    readonly float _notch;
    (SKRect Box, float Tear, SKPath? Path) _outline;

    public Ticket(Tone tone, Corners corners, float stubSize = 0, StubSide side = StubSide.Right, float notch = 18)
        : base(tone, corners)
    {
        _side = side;
        _notch = notch;
        Children = [Body, Stub];
        StubSize = stubSize;
    }

    /// <summary>Holds what stands beside the stub.</summary>
    public Node Body { get; } = new();

    /// <summary>Holds what stands on the stub.</summary>
    public Plate Stub { get; } = new(Tone.Cherry.Ghost, 0) { CatchesTouches = false };

    /// <summary>Null makes the stub a darker part of the ticket.</summary>
    public Tone? StubTone
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            ToneStub();
        }
    }

    /// <summary>How wide or high the stub is; 0 for none.</summary>
    public float StubSize
    {
        get;
        set
        {
            SetAndRedraw(ref field, value);
            Stub.IsActive = value > 0;
            Body.Fill(_side == StubSide.Right ? new Insets(Right: value) : new Insets(Bottom: value));
            if (_side == StubSide.Right)
                Stub.DockRight().Sized(width: value);
            else
                Stub.DockBottom().Sized(height: value);
            Stub.Floating().Dressed(_ => ToneStub());
        }
    }

    /// <summary>Off, the notches only part two touch areas: nothing is torn off.</summary>
    public bool IsPerforated { get; init; } = true;

    /// <summary>Where the stub begins.</summary>
    float Tear => (_side == StubSide.Right ? Box.Width : Box.Height) - StubSize;

    SKRect StubBox => _side == StubSide.Right ? Box with { Left = Tear } : Box with { Top = Tear };

    /// <summary>Lets a likeness of the stub fall, in front of all screens.</summary>
    public void TearOff()
    {
        if (StubSize <= 0 || GetInParents<UILayers>() is not { } layers)
            return;

        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(StubBox.Size));
        canvas.Translate(-StubBox.Left, -StubBox.Top);
        canvas.ClipRect(StubBox);
        DrawWithChildren(canvas);
        var torn = new TornStub(recorder.EndRecording()) { IsCached = true }.Sized(StubBox.Width, StubBox.Height);
        layers.Animation.Add(torn.Pin(Align.Center)).Center = Stub.Center;
    }

    protected override void DrawBody(SKCanvas canvas, SKPaint paint)
    {
        if (StubSize <= 0)
        {
            base.DrawBody(canvas, paint);
            return;
        }

        DrawPart(canvas, paint, SKClipOperation.Difference);
        paint.Color = StubTone?.Fill ?? Tone.Well;
        DrawPart(canvas, paint, SKClipOperation.Intersect);
        if (IsPerforated)
            DrawPerforation(canvas, paint);
    }

    void ToneStub() => Stub.Tone = (StubTone ?? Tone) with { Fill = Color.Clear };

    void DrawPart(SKCanvas canvas, SKPaint paint, SKClipOperation part)
    {
        canvas.Save();
        canvas.ClipRect(StubBox, part);
        canvas.DrawPath(Outline(), paint);
        canvas.Restore();
    }

    void DrawPerforation(SKCanvas canvas, SKPaint paint)
    {
        paint.Color = Tone.IsLight ? Look.Faint : Color.White.WithAlpha(0.55f);
        var length = _side == StubSide.Right ? Box.Height : Box.Width;
        var steps = (int)((length - 2 * (DotMargin + DotSize)) / DotStep);
        for (var i = 0; i <= steps; i++)
            canvas.DrawCircle(OnTear(length / 2 + (i - steps / 2f) * DotStep), DotSize / 2, paint);
    }

    SKPoint OnTear(float along) => _side == StubSide.Right ? new SKPoint(Tear, along) : new SKPoint(along, Tear);

    SKPath Outline()
    {
        if (_outline.Path is { } known && (_outline.Box, _outline.Tear) == (Box, Tear))
            return known;

        using var builder = new SKPathBuilder();
        using var rounded = Corners.Round(Box, new SKRoundRect());
        builder.AddRoundRect(rounded);
        using var whole = builder.Detach();
        foreach (var end in new[] { OnTear(0), OnTear(_side == StubSide.Right ? Box.Height : Box.Width) })
            builder.AddCircle(end.X, end.Y, _notch);
        using var notches = builder.Detach();

        _outline.Path?.Dispose();
        _outline = (Box, Tear, whole.Op(notches, SKPathOp.Difference));
        return _outline.Path;
    }
}
