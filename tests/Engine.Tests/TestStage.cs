namespace Velvetine.Engine.Tests;

/// <summary>An empty stage without a window, played through real input. An error that the test doesn't take fails it.</summary>
sealed class TestStage : IDisposable
{
    public TestStage() => Log.Written += Note;

    public HeadlessHost Host { get; } = new();

    public List<string> Errors { get; } = [];

    public T Show<T>(T node) where T : Node
    {
        Stage.Root.Add(node);
        Host.Step();
        return node;
    }

    public void Run(double seconds) => Host.Run(seconds);

    public void Press(Vector2 at)
    {
        Host.MovePointer(at);
        Host.PressPointer();
        Host.Step();
    }

    public void MoveBy(float x, float y, int frames = 5)
    {
        for (var i = 0; i < frames; i++)
        {
            Host.MovePointer(Pointer.Position + new Vector2(x, y) / frames);
            Host.Step();
        }
    }

    public void Release()
    {
        Host.ReleasePointer();
        Host.Step();
    }

    public void Click(Vector2 at)
    {
        Press(at);
        Release();
    }

    /// <summary>Lets go at full speed, or after holding still.</summary>
    public void Drag(Vector2 from, float x, float y, bool flings = false)
    {
        Press(from);
        MoveBy(x, y);
        Run(flings ? 0 : 0.5);
        Release();
    }

    public SKColor PixelAt(Vector2 onCanvas)
    {
        using var picture = Host.TakePicture();
        using var bitmap = SKBitmap.FromImage(picture);
        return bitmap.GetPixel((int)(onCanvas.X * Stage.PixelsPerUnit), (int)((Stage.Size.Y - onCanvas.Y) * Stage.PixelsPerUnit));
    }

    public void Dispose()
    {
        Host.Dispose();
        Log.Written -= Note;
        Assert.That(Errors, Is.Empty);
    }

    void Note(LogLevel level, string text, string trace)
    {
        if (level == LogLevel.Error)
            Errors.Add(text + trace);
    }
}
