using SkiaSharp;

namespace Velvetine;

/// <summary>A tag on a string from the top of the screen. It swings once from its hole and rests.</summary>
public sealed class HangTag : Form
{
    const float Cut = 206, HoleY = 86, HoleRadius = 30, PictureTop = 220, PictureHeight = 480;

    readonly Sheet _sheet;

    /// <param name="prop">Stands in the scene, beside the host.</param>
    public HangTag(Casting casting, Action? close, IReadOnlyList<Node> content, Sprite? prop = null) : base(casting, 896)
    {
        Title = Ui.PopupTitle(casting.Title).OneLine();
        Joke = Ui.PopupBody(casting.Joke);
        Clock = new TimerTag(Tone.Night).Large().Pin(Align.TopRight, 76, PictureTop + 20).Hidden();
        Prop = new Image(prop).Sized(420, 350).Pin(Align.TopRight, 72, 356);
        var words = Ui.Column(4, [Title, Joke]);
        _sheet = new Sheet(casting.Stock).Holding(
            Ui.Column(24, [Picture().Sized(height: PictureHeight), words, Ui.Column(Look.Gap, content)])
                .Fill((Ui.PopupPadding, PictureTop, Ui.PopupPadding, 48)),
            Prop,
            Clock,
            SealPlace.Square(200).Pin(Align.TopRight, 8, PictureTop + PictureHeight - 170));
        Children = [_sheet, new Cord().Pin(Align.Top, y: HoleY), CloseButton(close, Tone.Seat).Pin(Align.TopRight, -12, -12)];
    }

    public override TextLocalizer Title { get; }

    public override TextLocalizer Joke { get; }

    public Image Prop { get; }

    protected override Node Clock { get; }

    protected override void OnStart()
    {
        _sheet.Origin = new Vector2(0.5f, 1 - HoleY / Height);
        _sheet.IsCached = true;
        _sheet.ShakeRotation(3, 1.2f, swings: 3).Delay(PopupScreen.HidePopupDuration).OnComplete(() => _sheet.IsCached = false);
    }

    Node Picture()
    {
        if (Casting.Pose != Pose.Portrait)
            return new Scenery(Casting, 28);

        var scene = Ui.Photo(Casting.Scene.Picture, corner: 28);
        scene.Focus = new Vector2(0.5f, 1 - Casting.Scene.Depth);
        var print = Ui.Plate(Tone.Paper2, Ui.Photo(Casting.Likeness, corner: 12), padding: 14, Look.TagCorner).Sized(360, 470);
        print.Rotation = 4;
        return Ui.Stack([scene, print.Pin(Align.TopLeft, 16, -24)]);
    }

    sealed class Sheet(Tone stock) : Plate(stock, Look.CardCorner)
    {
        protected override void DrawBody(SKCanvas canvas, SKPaint paint)
        {
            using var hole = Hole();
            using var outline = Outline();
            canvas.Save();
            canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
            canvas.DrawPath(outline, paint);
            paint.Color = Tone == Stock.Paper ? Look.Line : Tone.Well;
            canvas.DrawCircle(Box.MidX, HoleY, HoleRadius + 26, paint);
            canvas.Restore();
        }

        SKPath Hole()
        {
            using var builder = new SKPathBuilder();
            builder.AddCircle(Box.MidX, HoleY, HoleRadius);
            return builder.Detach();
        }

        SKPath Outline()
        {
            var (right, bottom) = (Box.Right, Box.Bottom);
            SKPoint[] corners =
                [new(right - Cut, 0), new(right, Cut), new(right, bottom), new(0, bottom), new(0, Cut), new(Cut, 0)];
            using var builder = new SKPathBuilder();
            builder.MoveTo(Box.MidX, 0);
            foreach (var (index, corner) in corners.Index())
                builder.ArcTo(corner, corners[(index + 1) % corners.Length], Look.CardCorner);
            builder.Close();
            return builder.Detach();
        }
    }

    /// <summary>Two strands from the hole upwards, longer than any screen is high above a tag.</summary>
    sealed class Cord : Node
    {
        const float Length = 1400;

        static readonly SKPath Strands =
            SKPath.ParseSvgPathData($"M0 -12C-6 -66 -30 -166 -24 -336V-{Length}M0 -60C8 -126 30 -206 26 -336V-{Length}");

        static readonly SKPaint Paint =
            new() { Color = Look.Faint, IsStroke = true, StrokeWidth = 12, StrokeCap = SKStrokeCap.Round, IsAntialias = true };

        protected override SKRect DrawBounds => new(-40, -Length, 40, 0);

        protected override void Draw(SKCanvas canvas) => canvas.DrawPath(Strands, Paint);
    }
}
