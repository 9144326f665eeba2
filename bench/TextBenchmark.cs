using SkiaSharp;

namespace Velvetine.Bench;

/// <summary>Laying out a character's messages, against merely measuring them with Skia.</summary>
sealed class TextBenchmark : Benchmark
{
    const int Rounds = 100;
    const float FontSize = 42, BubbleWidth = 720;

    static readonly string[] Messages = [
        "Too soon to name a cactus after you?",
        "The oven has opinions tonight. I've put eleven croissants on the tray, and it wants twelve.",
        "Ich bin um acht an der Brücke. Ich bringe den Schirm mit, und du bringst den Regen mit, so wie immer.",
        "Привет! ❤️ さくら",
    ];

    public override void Run()
    {
        var typeface = SKTypeface.FromFile(Path.Combine(Fonts.Folder, "Nunito-600.ttf"));
        using var font = new SKFont(typeface, FontSize) { LinearMetrics = true, Hinting = SKFontHinting.None };
        var layouts = Milliseconds(() => ForEach(message => new Text(message) { FontSize = FontSize }.Measure(BubbleWidth)));
        var measuring = Milliseconds(() => ForEach(message => font.MeasureText(message)));
        Report("a message, broken into lines", layouts / Rounds / Messages.Length * 1000, "µs");
        Report("  against measuring it with Skia", layouts / measuring, "times", "10");
    }

    static void ForEach(Action<string> act)
    {
        for (var i = 0; i < Rounds; i++)
            Array.ForEach(Messages, message => act(message));
    }
}
