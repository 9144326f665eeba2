using SkiaSharp;

namespace Velvetine.Bench;

/// <summary>A list of chats through the runtime against the same picture drawn by hand, and what lists and idling cost.</summary>
sealed class DrawingBenchmark : Benchmark
{
    const int Rows = 10;
    const float RowHeight = 176, RowStep = 192;
    const string Sender = "Mei Tanaka", Preview = "Too soon to name a cactus after you?";

    public override void Run()
    {
        using var host = new HeadlessHost { DrawsFrames = true };
        MeasureScreen(host);
        MeasureLists(host);
    }

    static void MeasureScreen(HeadlessHost host)
    {
        var rows = Ui.Column(RowStep - RowHeight, [.. Enumerable.Range(0, Rows).Select(_ => new ChatRow())]).Padded(Look.Margin);
        var screen = Stage.Root.Add(new Shape(Look.Room).Holding(rows));
        host.Step();

        var byHand = Milliseconds(DrawByHand(host.Surface.Canvas), 200);
        var whole = Milliseconds(() => Frame(host, screen.Invalidate), 200);
        var label = Milliseconds(() =>
            Frame(host, () => ((ChatRow)rows.Children[3]).Stamp.Value = $"{Time.FrameCount % 60:00}:15"), 200);
        Report("a stand-in list that fills the screen", whole, "ms");
        Report("  against the same picture drawn by hand", whole / byHand, "times", "1.3");
        Report("a frame in which one label changed, against a whole one", label / whole, "times", "0.1");
        Report("garbage of an idle frame", BytesEach(host.Step), "bytes", "0");
        screen.Destroy();
    }

    static void MeasureLists(HeadlessHost host)
    {
        MeasureList(host, 50); // warms up what both use
        var (few, many) = (MeasureList(host, 50), MeasureList(host, 5000));
        Report("opening a list of 5,000 rows, against 50", many.Opening / few.Opening, "times", "1.2");
        Report("scrolling it by one screen, against 50", many.Scrolling / few.Scrolling, "times", "1.2");
        Report("a frame of scrolling", many.Scrolling / Rows, "ms");
        Report("garbage of a frame that scrolls no new row into sight", many.Garbage, "bytes", "next to none");
    }

    static (double Opening, double Scrolling, double Garbage) MeasureList(HeadlessHost host, int count)
    {
        var opening = Milliseconds(() => Open(host, count).Destroy(), 20);
        var list = Open(host, count);
        var scrolling = Milliseconds(() =>
        {
            for (var i = 0; i < Rows; i++)
                Frame(host, () => list.Offset = (list.Offset + RowStep) % 6000);
        }, 10);

        list.Offset = 50;
        var garbage = BytesEach(() =>
        {
            list.Offset = 50 + Time.FrameCount % 2;
            host.Step();
        });
        list.Destroy();
        return (opening, scrolling, garbage);
    }

    static RecyclingList Open(HeadlessHost host, int count)
    {
        RecyclingList? list = null;
        list = Stage.Root.Add(new RecyclingList(() => count, i => i % 5 == 0 ? 96 : RowHeight, RowAt));
        (list.Spacing, list.Padding) = (16, Look.Margin);
        host.Step();
        return list;

        Node RowAt(int index) => index % 5 == 0
            ? list!.Reuse(() => Words("", 54)).Showing($"Day {index % 50}")
            : list!.Reuse(() => new ChatRow()).With(row => row.Stamp.Value = $"{index % 24:00}:15");
    }

    static void Frame(HeadlessHost host, Action change)
    {
        change();
        host.Step();
    }

    static double BytesEach(Action frame)
    {
        const int Frames = 100;
        frame();
        frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Frames; i++)
            frame();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    static Action DrawByHand(SKCanvas canvas)
    {
        var paint = new SKPaint { IsAntialias = true };
        var (name, preview, stamp) = (Blob(Sender, 800, 54), Blob(Preview, 600, 38), Blob("12:15", 800, 30));
        var (photo, frame) = (ChatRow.Face.Picture, new SKRoundRect(SKRect.Create(20, 20, 136, 136), Look.TabCorner));
        return () =>
        {
            canvas.Clear(Look.Room);
            for (var i = 0; i < Rows; i++)
            {
                canvas.Save();
                canvas.Scale(Stage.PixelsPerUnit);
                canvas.Translate(Look.Margin, Look.Margin + i * RowStep);
                paint.Color = Look.Seat;
                canvas.DrawRoundRect(0, 0, 1072, RowHeight, Look.Corner, Look.Corner, paint);
                paint.Color = Look.Text;
                canvas.DrawText(name, 180, 80, paint);
                canvas.DrawText(preview, 180, 136, paint);
                canvas.DrawText(stamp, 960, 60, paint);
                canvas.ClipRoundRect(frame, antialias: true);
                canvas.DrawImage(photo, frame.Rect, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest), paint);
                canvas.Restore();
            }
        };
    }

    static SKTextBlob? Blob(string text, int weight, float size)
    {
        var typeface = SKTypeface.FromFile(Path.Combine(Fonts.Folder, $"Nunito-{weight}.ttf"));
        return SKTextBlob.Create(text, new SKFont(typeface, size) { Subpixel = true, Hinting = SKFontHinting.None });
    }

    static Text Words(string text, float size, int weight = Fonts.Bold) => new(text) { FontSize = size, Weight = weight };

    sealed class ChatRow : Plate
    {
        public ChatRow() : base(Tone.Seat, Look.Corner) => this.Sized(height: RowHeight).Children = [
            Ui.Row(24, [
                Ui.Photo(Face, Look.TabCorner).Square(136),
                Ui.Column(0, [Words(Sender, 54), Words(Preview, 38, Fonts.SemiBold).Clipped()]).Grow(),
            ]).Fill(Look.Gap),
            Stamp = Words("12:15", 30).Pin(Align.TopRight, 28, 28),
        ];

        public static Sprite Face => Art.GemPack(3);

        public Text Stamp { get; }
    }
}
