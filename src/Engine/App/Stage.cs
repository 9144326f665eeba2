namespace Velvetine.Engine;

/// <summary>The canvas with the scene on it, and the order of things within a frame.</summary>
public static class Stage
{
    public const float DesignWidth = 1152;
    public const float DesignHeight = 2048;

    const int MaxLayoutRounds = 8;

    static Func<Node>? _scene;
    static bool _isLoadDue;
    static bool _isFrameRequested;
    static bool _isResting;

    /// <summary>Once a frame, between update and late update: for the runtime's services, such as tweens and sound.</summary>
    public static event Action? Animating;

    /// <summary>The scene is about to be destroyed, for a reload or for good.</summary>
    public static event Action? Unloading;

    /// <summary>The scene has been destroyed: services drop whatever is left of it.</summary>
    public static event Action? Unloaded;

    public static Host? Host { get; private set; }

    public static Node Root { get; } = Node.CreateRoot().Sized(DesignWidth, DesignHeight);

    /// <summary>Always <see cref="DesignWidth"/> wide; a narrower window makes it taller.</summary>
    public static Vector2 Size { get; private set; } = new(DesignWidth, DesignHeight);

    public static float PixelsPerUnit { get; private set; } = 1;

    /// <summary>What notches and system bars cover. A desktop has none unless they are simulated.</summary>
    public static Insets SafeInsets
    {
        get;
        set
        {
            field = value;
            RequestFrame();
        }
    }

    /// <summary>Shown blurred on both sides when the window is wider than the canvas.</summary>
    public static Sprite? Backdrop { get; set; }

    public static bool HasFocus { get; private set; } = true;

    /// <summary>Somebody is there: the game is in front, and was touched in the last five minutes.</summary>
    public static bool IsAttended => HasFocus && Host is not { RestSeconds: > 300 };

    public static bool IsQuitting { get; private set; }

    internal static MainThread Thread { get; private set; } = new(() => { });

    internal static bool NeedsFrame =>
        _isFrameRequested || _isLoadDue || Thread.HasPosts || Lifecycle.IsPending || Root.HasLayoutWork || Root.NeedsDrawing;

    /// <summary>Asks for one more frame, although nothing on the screen has changed.</summary>
    public static void RequestFrame() => _isFrameRequested = true;

    /// <summary>Builds the first scene at once; <see cref="Reload"/> builds it anew.</summary>
    public static void Load(Func<Node> scene)
    {
        _scene = scene;
        Root.Add(scene());
    }

    /// <summary>At the end of the frame the scene goes, with its timed calls, tweens and unfinished awaits.</summary>
    public static void Reload() => _isLoadDue = true;

    /// <summary>Ends the program after this frame, the same way as closing the window.</summary>
    public static void Quit() => IsQuitting = true;

    internal static void Open(Host host, DateTime? manualClock)
    {
        if (Host != null)
            throw new InvalidOperationException("Only one host can run at a time");

        Host = host;
        HasFocus = true;
        IsQuitting = false;
        SafeInsets = default;
        Keyboard.OnScreenHeight = 0;
        Time.Reset(manualClock);
        BeginScene();
    }

    internal static void Close()
    {
        Unload();
        Host = null;
        _scene = null;
        Backdrop = null;
        _isLoadDue = false;
    }

    internal static void Resize(float height, float pixelsPerUnit)
    {
        (Size, PixelsPerUnit) = (new Vector2(DesignWidth, height), pixelsPerUnit);
        Root.Sized(Size.X, Size.Y).Invalidate();
        Root.ForceLayout();
    }

    internal static void SetFocus(bool hasFocus)
    {
        HasFocus = hasFocus;
        if (!hasFocus)
            Pointer.EndTouch();
        Lifecycle.FocusChanges.Call();
    }

    /// <summary>
    /// The first input after a long rest. The game may have kept the focus, but the player was as far away as without it.
    /// </summary>
    internal static void EndAbsence()
    {
        if (!HasFocus)
            return;
        SetFocus(false);
        SetFocus(true);
    }

    internal static void RunFrame(Queue<Action> input)
    {
        Time.BeginFrame(_isResting);
        _isFrameRequested = false;

        Time.RingAlarms();
        Log.Guard(Pointer.Look);
        while (input.TryDequeue(out var deliver))
            Log.Guard(deliver);
        Pointer.Update();
        Thread.Pump();

        Lifecycle.RunStarts();
        Lifecycle.Updates.Call();
        Log.Guard(Animating);
        Lifecycle.RunStarts();
        Lifecycle.LateUpdates.Call();

        if (_isLoadDue && _scene != null)
        {
            Unload();
            BeginScene();
            Load(_scene);
        }
        _isLoadDue = false;

        FinishFrame();
        _isResting = !_isFrameRequested && Time.NextAlarm > Time.Now + Time.FrameSeconds;
    }

    /// <summary>Hooks may change the layout, and the layout calls hooks; what is drawn must have seen both through.</summary>
    static void FinishFrame()
    {
        for (var round = 0; round < MaxLayoutRounds && (Lifecycle.IsPending || Root.HasLayoutWork); round++)
        {
            Lifecycle.RunStarts();
            Lifecycle.RunDestructions();
            Root.ForceLayout();
        }

        Lifecycle.Updates.DropDisabled();
        Lifecycle.LateUpdates.DropDisabled();
        Lifecycle.FocusChanges.DropDisabled();
    }

    static void BeginScene()
    {
        var host = Host;
        SynchronizationContext.SetSynchronizationContext(Thread = new MainThread(() => host?.Wake()));
    }

    static void Unload()
    {
        Log.Guard(Unloading);
        Pointer.Reset();
        Log.Guard(() => Keyboard.Focus = null);
        Root.Children = [];
        FinishFrame();
        Time.CancelAlarms();
        Log.Guard(Unloaded);
    }
}
