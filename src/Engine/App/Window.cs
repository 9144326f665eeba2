using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

/// <summary>No window could be opened; the message says why.</summary>
public sealed class WindowException(string message) : Exception(message);

/// <summary>A phone-shaped desktop window that runs the stage, and sleeps while nothing changes.</summary>
public sealed unsafe partial class Window : Host
{
    const double LongestSleep = 1;

    readonly ConcurrentQueue<TaskCompletionSource> _calls = new();
    readonly PosixSignalRegistration[] _signals;
    readonly IWindowSurface _surface;
    readonly SDL_Window* _window;
    readonly uint _wakeEvent, _forwardEvent;
    double _nextFrame;
    double _touchedAt = Uptime.Seconds;
    long _inputsSeen;
    int _isWoken;
    bool _isMinimized;

    /// <summary>Without a size it is as large as fits the display at 9:16.</summary>
    public Window(string title, string? iconPath = null, SKSizeI? size = null) : base(manualClock: null)
    {
        var textWarmUp = Task.Run(TextLayout.WarmUp);
        SignNotifications(title, iconPath);
        StartVideo();
        _wakeEvent = SDL_RegisterEvents(2);
        _forwardEvent = _wakeEvent + 1;

        var area = size ?? SizeThatFits();
        _window = GlSurface.IsWorthTrying ? Create(title, area, SDL_WindowFlags.SDL_WINDOW_OPENGL) : null;
        var surface = _window == null ? null : GlSurface.TryOpen(_window);
        if (surface is null)
        {
            SDL_DestroyWindow(_window);
            _window = Create(title, area, 0);
        }
        if (_window == null)
            throw new WindowException($"The window can't be opened: {SDL_GetError()}");

        _surface = surface ?? (IWindowSurface)new RasterSurface(_window);
        _signals = [QuitOn(PosixSignal.SIGTERM), QuitOn(PosixSignal.SIGINT), QuitOn(PosixSignal.SIGHUP)];
        if (iconPath != null)
            SetIcon(iconPath);
        SDL_SetWindowMinimumSize(_window, 270, 480);
        SDL_ShowWindow(_window);
        FollowSize();
        Speakers.Open();
        Task.WaitAny(textWarmUp); // from here on, the fonts belong to the main thread
        SDL_AddEventWatch(&DrawWhileDragged, 0);
    }

    public override double RestSeconds => Uptime.Seconds - _touchedAt;

    public override string Clipboard { get => SDL_GetClipboardText() ?? ""; set => SDL_SetClipboardText(value); }

    /// <summary>For what goes wrong before there is a window.</summary>
    public static void ShowError(string title, string message) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, message, null);

    /// <summary>Runs a scene until the player closes the window, a signal arrives or the scene quits.</summary>
    public void Run(Func<Node> scene)
    {
        Stage.Load(scene);
        Run();
    }

    /// <summary>The same for the scene that is there.</summary>
    public void Run()
    {
        while (!Stage.IsQuitting)
        {
            Rest();
            Step();
        }
    }

    /// <summary>
    /// Shows the window above all others, also when it was minimised. May be called on any thread. The task ends once the window
    /// has come, which one that is closing never does.
    /// </summary>
    public Task ComeForward()
    {
        var call = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        _calls.Enqueue(call);
        Push(_forwardEvent);
        return call.Task;
    }

    public override void Step()
    {
        WaitForFrame();
        HandleEvents(0);
        _nextFrame = Math.Max(_nextFrame + (_isMinimized ? LongestSleep : Time.FrameSeconds), Time.Real + Time.FrameSeconds / 2);

        FollowPlayer();
        Interlocked.Exchange(ref _isWoken, 0);
        RunFrame();
        FollowCursor();
        ShowFrame();
    }

    internal override void Wake()
    {
        if (Interlocked.Exchange(ref _isWoken, 1) == 0)
            Push(_wakeEvent);
    }

    internal override void FollowKeyboardFocus(Rect? field)
    {
        if (field is not { } area)
        {
            SDL_StopTextInput(_window);
            return;
        }

        var density = SDL_GetWindowPixelDensity(_window);
        var corner = Renderer.ToPixels(new Vector2(area.Min.X, area.Max.Y)) / density;
        var size = area.Size * Stage.PixelsPerUnit / density;
        var rect = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(_window, &rect, 0);
        SDL_StartTextInput(_window);
    }

    private protected override void Release()
    {
        foreach (var signal in _signals)
            signal.Dispose();
        SDL_RemoveEventWatch(&DrawWhileDragged, 0);
        RemoveNotifications();
        Speakers.Close();
        _surface.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    static void StartVideo()
    {
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        if (!OperatingSystem.IsMacOS()) // which can't show a picture without it
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new WindowException($"There is no display to show the game on: {SDL_GetError()}");

        // Left to itself, SDL would run the game where nobody can see it.
        if (SDL_GetCurrentVideoDriver() is "offscreen" or "dummy" && SDL_GetHint(SDL_HINT_VIDEO_DRIVER) is null)
            throw new WindowException("There is no display to show the game on.");
        RepeatedPresses.Drop();
    }

    static SKSizeI SizeThatFits()
    {
        SDL_Rect usable;
        var display = SDL_GetPrimaryDisplay();
        var room = SDL_GetDisplayUsableBounds(display, &usable) ? usable.h * 0.9f : 960;
        var sixteenth = (int)Math.Min(room, 1024 * Math.Max(1, SDL_GetDisplayContentScale(display))) / 16;
        return new SKSizeI(sixteenth * 9, sixteenth * 16);
    }

    static SDL_Window* Create(string title, SKSizeI size, SDL_WindowFlags flags)
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        flags |= SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        return SDL_CreateWindow(title, size.Width, size.Height, flags);
    }

    /// <summary>Otherwise the runtime would end the process on the spot, with nothing saved.</summary>
    static PosixSignalRegistration QuitOn(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        context.Cancel = true;
        Push((uint)SDL_EventType.SDL_EVENT_QUIT);
    });

    static void Push(uint type)
    {
        var pushed = new SDL_Event { type = type };
        SDL_PushEvent(&pushed);
    }

    void FollowPlayer()
    {
        if (InputCount == _inputsSeen)
            return;
        if (AbsenceSeconds > 0)
            Stage.EndAbsence();
        (_inputsSeen, _touchedAt) = (InputCount, Uptime.Seconds);
    }

    /// <summary>Vertical sync can't be relied on, so frames are paced here. A chain of awaits need not keep that pace.</summary>
    void WaitForFrame()
    {
        while (Time.Real < _nextFrame)
        {
            Interlocked.Exchange(ref _isWoken, 0);
            if (Stage.Thread.HasPosts)
                Stage.Thread.Pump();
            else
                HandleEvents(_nextFrame - Time.Real);
        }
    }

    void Rest()
    {
        while (!IsBusy && !Stage.IsQuitting && (_isMinimized || Renderer.DamagedAreas.Count == 0))
        {
            Interlocked.Exchange(ref _isWoken, 0);
            if (!Stage.Thread.HasPosts)
                HandleEvents(Math.Min(LongestSleep, Time.NextAlarm - Time.Real));
        }
    }

    /// <summary>
    /// While the player drags the window or an edge of it, Windows and macOS hold up the main loop and ask here for each frame.
    /// Whatever waits for an event there waits until the player lets go.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool DrawWhileDragged(nint data, SDL_Event* sent)
    {
        const int isHeldUp = 1;
        if (sent->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && sent->window.data1 == isHeldUp
            && Stage.Host is Window window && Time.Real >= window._nextFrame)
        {
            window._nextFrame = Time.Real + Time.FrameSeconds;
            window.FollowSize();
            window.RunFrame();
            window.ShowFrame();
        }
        return true;
    }

    void ShowFrame()
    {
        if (!_isMinimized && Renderer.DamagedAreas.Count > 0)
            _surface.Show(Renderer);
    }

    void SetIcon(string path)
    {
        using var decoded = SKBitmap.Decode(path);
        using var bitmap = decoded?.Copy(SKColorType.Bgra8888);
        if (bitmap is null)
            return;
        var icon = SDL_CreateSurfaceFrom(
            bitmap.Width, bitmap.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(_window, icon);
        SDL_DestroySurface(icon);
    }

    void FollowSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        Renderer.Resize(new SKSizeI(Math.Max(1, width), Math.Max(1, height)));
    }
}
