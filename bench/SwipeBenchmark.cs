using SkiaSharp;

namespace Velvetine.Bench;

/// <summary>A card dragged in the running game, against its picture turned over the picture of the rest by hand.</summary>
sealed class SwipeBenchmark : Benchmark
{
    const int Frames = 200;
    const float Distance = 150;

    public override void Run()
    {
        using var game = TestGame.Start();
        var host = (HeadlessHost)game.Host;
        host.DrawsFrames = true;
        var card = game.Expect<CharacterChooserTab>().CurrentCard!;
        game.Settle();

        using var rest = host.Surface.Snapshot();
        var byHand = DrawByHand(host.Surface.Canvas, rest, card.Size);

        var grip = card.Center;
        game.Hold(grip, new Vector2(Distance, 0), seconds: 0.5);
        var dragged = Milliseconds(Drag, Frames);
        var work = ProcessorMilliseconds(Drag, Frames) / ProcessorMilliseconds(byHand, Frames);
        Report("a frame of a dragged card", dragged, "ms");
        Report("  its work on all cores, against the picture turned by hand", work, "times", "1.3");

        host.MovePointer(grip);
        game.LetGo();
        game.Settle();
        var flights = Enumerable.Range(0, 3).Select(_ => SlowestFrameOfFlight(game, grip)).ToList();
        Report("the slowest frame of a flight, median of three", Median(flights), "ms", "16");
        Report("  against a dragged one", Median(flights) / dragged, "times", "1.5");

        void Drag()
        {
            host.MovePointer(grip + new Vector2(Distance + Time.FrameCount % 20, 0));
            host.Step();
        }
    }

    static double SlowestFrameOfFlight(TestGame game, Vector2 grip)
    {
        game.Hold(grip, new Vector2(-Distance, 0), seconds: 0.5);
        game.Host.ReleasePointer();
        return Enumerable.Range(0, 36).Max(_ => Once(game.Host.Step));
    }

    static Action DrawByHand(SKCanvas canvas, SKImage rest, Vector2 cardSize)
    {
        // The card's picture holds its shadow too.
        var size = (cardSize + new Vector2(2 * Look.Lift.Blur)) * Stage.PixelsPerUnit;
        using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
        surface.Canvas.DrawImage(rest, 0, 0, default(SKSamplingOptions));
        var picture = surface.Snapshot();
        return () =>
        {
            canvas.DrawImage(rest, 0, 0, default(SKSamplingOptions));
            canvas.Save();
            canvas.Translate(rest.Width / 2f + Distance * Stage.PixelsPerUnit, rest.Height / 2f);
            canvas.RotateDegrees(13);
            canvas.DrawImage(picture, -size.X / 2, -size.Y / 2, new SKSamplingOptions(SKFilterMode.Linear));
            canvas.Restore();
        };
    }
}
