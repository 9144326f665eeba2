using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

/// <summary>The pixels of a window.</summary>
interface IWindowSurface : IDisposable
{
    void Show(Renderer renderer);
}

/// <summary>Draws on the processor, straight into the window, and only what has changed.</summary>
sealed unsafe class RasterSurface(SDL_Window* window) : IWindowSurface
{
    SKSurface? _surface;
    (nint Pixels, int Width, int Height) _wrapped;
    Action<List<SKRectI>>? _present;

    public void Show(Renderer renderer)
    {
        var current = SDL_GetWindowSurface(window); // a new one after each resize
        if (current == null)
            return;

        if (_surface is null || _wrapped != (current->pixels, current->w, current->h))
        {
            Dispose();
            _wrapped = (current->pixels, current->w, current->h);
            var format = new SKImageInfo(current->w, current->h, SKColorType.Bgra8888);
            _surface = SKSurface.Create(format, current->pixels, current->pitch);
            renderer.DamageAll();
        }
        renderer.DrawDamage(_surface, _present ??= Present);
    }

    public void Dispose() => _surface?.Dispose();

    void Present(List<SKRectI> areas)
    {
        var rects = stackalloc SDL_Rect[areas.Count];
        for (var i = 0; i < areas.Count; i++)
        {
            var area = SKRectI.Intersect(areas[i], SKRectI.Create(_wrapped.Width, _wrapped.Height));
            rects[i] = new SDL_Rect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
        }
        SDL_UpdateWindowSurfaceRects(window, rects, areas.Count);
    }
}

/// <summary>Draws on the graphics card, always the whole window.</summary>
sealed unsafe class GlSurface(SDL_Window* window, SDL_GLContextState* context, GRContext gpu) : IWindowSurface
{
    const int RendererName = 0x1F01;
    const uint Rgba8 = 0x8058;

    /// <summary>How Linux shows a graphics card: through the open drivers, NVIDIA's own, or a Windows host.</summary>
    static readonly string[] LinuxDevices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    GRBackendRenderTarget? _target;
    SKSurface? _surface;

    /// <summary>Just to ask GL what it runs on loads its emulator, 50 MB that never go again.</summary>
    public static bool IsWorthTrying => IsForced || !OperatingSystem.IsLinux() || LinuxDevices.Any(Path.Exists);

    static bool IsForced => Environment.GetEnvironmentVariable("FORCE_GL") is not null;

    /// <summary>Null without a real graphics card: emulated GL is slower than our own raster.</summary>
    public static GlSurface? TryOpen(SDL_Window* window)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null)
            return null;

        var getString = (delegate* unmanaged<int, nint>)SDL_GL_GetProcAddress("glGetString");
        var isEmulated = Marshal.PtrToStringUTF8(getString(RendererName))?.Contains("llvmpipe") != false;
        var api = isEmulated && !IsForced
            ? null
            : GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (api != null && GRContext.CreateGl(api) is { } gpu)
        {
            SDL_GL_SetSwapInterval(1);
            return new GlSurface(window, context, gpu);
        }

        SDL_GL_DestroyContext(context);
        return null;
    }

    public void Show(Renderer renderer)
    {
        if (_surface is null || _target?.Size != renderer.Size)
        {
            _surface?.Dispose();
            _target?.Dispose();
            _target = new GRBackendRenderTarget(renderer.Size.Width, renderer.Size.Height, sampleCount: 0, stencilBits: 8,
                new GRGlFramebufferInfo(0, Rgba8));
            _surface = SKSurface.Create(gpu, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        }

        renderer.DamageAll();
        renderer.DrawDamage(_surface);
        gpu.Flush();
        SDL_GL_SwapWindow(window);
    }

    public void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        gpu.Dispose();
        SDL_GL_DestroyContext(context);
    }
}
