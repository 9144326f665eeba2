using System.Diagnostics;

namespace Velvetine.Bench;

/// <summary>Opening a long chat against a short one, and the frames of a fling through it.</summary>
sealed class ChatBenchmark : Benchmark
{
    const string Story = "long";
    const double FrameMilliseconds = 1000.0 / 60;

    public override void Run()
    {
        using var game = TestGame.Start(new TestSetup { ExtraContent = TestChat.Content });
        ((HeadlessHost)game.Host).DrawsFrames = true;

        MeasureOpening(game, 61, 500); // warms up what both use
        var (few, many) = (MeasureOpening(game, 20), MeasureOpening(game, 61, 500));
        Report("opening a chat of 500 messages, up to its first picture", many, "ms");
        Report("  against one of 20", many / few, "times", "2");

        Fling(game);
        var frames = Fling(game);
        Report($"a frame of flinging through it, median of {frames.Count}", frames[frames.Count / 2], "ms");
        Report("  the slowest", frames[^1], "ms");
        Report("  frames dropped", frames.Count(frame => frame > FrameMilliseconds), "", "0");
    }

    static double MeasureOpening(TestGame game, params int[] messagesRead)
    {
        TestChat.SetProgress(Story, messagesRead);
        var times = new List<double>();
        for (var run = 0; run < 25; run++)
        {
            var start = Stopwatch.GetTimestamp();
            var chat = TestChat.Open(game, Story);
            game.Host.Step();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            chat.Screen.CloseScreen();
            TestChat.SetProgress(Story, messagesRead);
            game.Host.Step();
        }
        return times.Order().ElementAt(times.Count / 2);
    }

    /// <summary>From the end up into the chapter before; the times of the frames, sorted.</summary>
    static List<double> Fling(TestGame game)
    {
        var screen = TestChat.Open(game, Story).Listen().Screen;
        var frames = new List<double>();
        while (!game.Sees("Prologue 1."))
        {
            game.DragFrom(new Vector2(900, 1200), new Vector2(0, -600), 0.1, fling: true);
            for (var i = 0; i < 40; i++)
            {
                var start = Stopwatch.GetTimestamp();
                game.Host.Step();
                frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            }
        }
        screen.CloseScreen();
        return [.. frames.Order()];
    }
}
