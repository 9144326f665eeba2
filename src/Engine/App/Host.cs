namespace Velvetine.Engine;

/// <summary>What gives the stage its frames, its input and its pixels: a window, or nothing but memory.</summary>
public abstract class Host : IDisposable
{
    // Nobody who is there touches nothing for so long, not even during a date or a video.
    const double LongestRest = 30 * 60;

    readonly SynchronizationContext? _contextBefore = SynchronizationContext.Current;
    readonly Queue<Action> _input = [];
    bool _isClosed;

    static Host() => Allocator.Configure();

    private protected Host(DateTime? manualClock) => Stage.Open(this, manualClock);

    /// <summary>Whether something is moving or waiting for its turn, so that another frame is due.</summary>
    public bool IsBusy => _input.Count > 0 || Stage.NeedsFrame || Time.NextAlarm <= Time.Real;

    /// <summary>Rises with every move, press and key, and when the focus comes back.</summary>
    public long InputCount { get; private set; }

    /// <summary>How long ago the player last touched anything, the computer's sleep included.</summary>
    public abstract double RestSeconds { get; }

    /// <summary>The same once it is an absence, and 0 before.</summary>
    public double AbsenceSeconds => RestSeconds is > LongestRest and var absence ? absence : 0;

    public virtual string Clipboard { get; set; } = "";

    private protected Renderer Renderer { get; } = new();

    /// <summary>Runs one frame.</summary>
    public abstract void Step();

    /// <summary>The points are on the canvas, with y upwards. All input is delivered by the next frame.</summary>
    public void MovePointer(Vector2 position) => Receive(() => Pointer.Move(position));

    public void PressPointer() => Receive(Pointer.Press);

    public void ReleasePointer() => Receive(Pointer.Release);

    /// <summary>Notches are positive away from the player and to the right.</summary>
    public void TurnWheel(Vector2 notches) => Receive(() => Pointer.Wheel(notches));

    public void Type(string text) => Receive(() => Keyboard.Focus?.OnText(text));

    public void Compose(string text) => Receive(() => Keyboard.Focus?.OnComposing(text));

    public void PressKey(Key key, bool shift = false) => Receive(() => Keyboard.Press(key, shift));

    public void SetFocus(bool hasFocus)
    {
        if (hasFocus)
            InputCount++;
        Enqueue(() => Stage.SetFocus(hasFocus));
    }

    /// <summary>The whole window as it looks now.</summary>
    public SKImage TakePicture()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Renderer.Size.Width, Renderer.Size.Height));
        Stage.Root.ForceLayout();
        Renderer.CollectDamage();
        Renderer.DrawAll(surface);
        return surface.Snapshot();
    }

    public void SavePicture(string path)
    {
        using var picture = TakePicture();
        using var png = picture.Encode(SKEncodedImageFormat.Png, 100);
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, png.ToArray());
    }

    /// <summary>Ends as a player would end it: the scene loses the focus, and so gets to save, before it goes.</summary>
    public void Dispose()
    {
        if (!_isClosed)
            Stage.SetFocus(false);
        Abandon();
    }

    /// <summary>Ends without that warning.</summary>
    public void Abandon()
    {
        if (_isClosed)
            return;
        _isClosed = true;
        Stage.Close();
        SynchronizationContext.SetSynchronizationContext(_contextBefore);
        Release();
    }

    /// <summary>Called from any thread: there is work for the next frame.</summary>
    internal abstract void Wake();

    /// <summary>The area of the field that has the focus, or null when none has.</summary>
    internal virtual void FollowKeyboardFocus(Rect? field) { }

    private protected abstract void Release();

    private protected void Enqueue(Action input) => _input.Enqueue(input);

    private protected void RunFrame()
    {
        Allocator.ReturnFreedMemory();
        Stage.RunFrame(_input);
        Renderer.CollectDamage();
    }

    void Receive(Action input)
    {
        InputCount++;
        _input.Enqueue(input);
    }
}
