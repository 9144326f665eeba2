using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velvetine.Engine;

/// <summary>
/// X11 tells of each press and release twice: as the mouse's own, and as the pointer's. SDL takes the two for one as long as the
/// button stays down, but a window manager may hold the pointer's back until a short click is over.
/// </summary>
static unsafe class RepeatedPresses
{
    const int GenericEvent = 35, ButtonPress = 4, ButtonRelease = 5;

    static uint? _latest;

    public static void Drop()
    {
        if (OperatingSystem.IsLinux())
            SDL_SetX11EventHook(&IsNews, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool IsNews(nint data, nint received)
    {
        var sent = (XGenericEvent*)received;
        if (sent->Type != GenericEvent || sent->Kind is not (ButtonPress or ButtonRelease) || sent->Details == null)
            return true;

        var (time, isMouse) = ((uint)sent->Details->Time, sent->Details->Device == sent->Details->Source);
        var isRepeated = !isMouse && (int?)(time - _latest) <= 0; // only the pointer tells of a release outside: that is newer
        if (isMouse)
            _latest = time;
        return !isRepeated;
    }

    readonly record struct XGenericEvent(
        int Type, nuint Serial, int IsSent, nint Display, int Extension, int Kind, uint Cookie, nint Data)
    {
        public XDeviceEvent* Details => (XDeviceEvent*)Data;
    }

    readonly record struct XDeviceEvent(
        int Type, nuint Serial, int IsSent, nint Display, int Extension, int Kind, nuint Time, int Device, int Source);
}
