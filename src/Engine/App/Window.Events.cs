using SDL;
using static SDL.SDL3;
using static SDL.SDL_EventType;

namespace Velvetine.Engine;

// Turns the system's events into the host's input.
public sealed unsafe partial class Window
{
    SDL_Cursor* _hand;
    bool _showsHand;

    void HandleEvents(double waitSeconds)
    {
        SDL_Event received;
        var hasEvent = SDL_WaitEventTimeout(&received, (int)Math.Ceiling(Math.Max(0, waitSeconds) * 1000));
        for (; hasEvent; hasEvent = SDL_PollEvent(&received))
            Handle(received);
    }

    void Handle(in SDL_Event received)
    {
        switch (received.Type)
        {
            case SDL_EVENT_MOUSE_MOTION:
                MoveTo(received.motion.x, received.motion.y);
                break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE:
                MoveTo(-1, -1); // not every system tells where it went
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when received.button.button == SDL_BUTTON_LEFT:
                MoveTo(received.button.x, received.button.y);
                PressPointer();
                break;
            case SDL_EVENT_MOUSE_BUTTON_UP when received.button.button == SDL_BUTTON_LEFT:
                ReleasePointer();
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                TurnWheel(new Vector2(received.wheel.x, received.wheel.y));
                break;
            case SDL_EVENT_TEXT_INPUT:
                Type(received.text.GetText() ?? "");
                break;
            case SDL_EVENT_TEXT_EDITING:
                Compose(received.edit.GetText() ?? "");
                break;
            case SDL_EVENT_KEY_DOWN when KeyOf(received.key) is { } key:
                PressKey(key, shift: (received.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
                break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED or SDL_EVENT_WINDOW_FOCUS_LOST:
                SetFocus(received.Type == SDL_EVENT_WINDOW_FOCUS_GAINED);
                break;
            case SDL_EVENT_WINDOW_MINIMIZED:
                _isMinimized = true;
                SetFocus(false);
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED or SDL_EVENT_WINDOW_EXPOSED:
                (_isMinimized, _nextFrame) = (false, 0);
                Renderer.DamageAll();
                break;
            case SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                FollowSize();
                break;
            case SDL_EVENT_NOTIFICATION_ACTION_INVOKED:
                FollowNotification((uint)received.notification.which);
                break;
            case var type when type == (SDL_EventType)_forwardEvent:
                Raise();
                Enqueue(AnswerCalls); // a click on the window's cross, made before the call, may come after it
                break;
            case SDL_EVENT_QUIT or SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                _nextFrame = 0;
                Stage.Quit();
                break;
        }
    }

    void Raise()
    {
        if (_isMinimized)
            SDL_RestoreWindow(_window);
        SDL_RaiseWindow(_window);
    }

    void AnswerCalls()
    {
        while (!Stage.IsQuitting && _calls.TryDequeue(out var call))
            call.SetResult();
    }

    void MoveTo(float x, float y) => MovePointer(Renderer.ToCanvas(new Vector2(x, y) * SDL_GetWindowPixelDensity(_window)));

    void FollowCursor()
    {
        if (_showsHand == Pointer.IsOverClickable)
            return;
        _showsHand = !_showsHand;
        if (_hand == null)
            _hand = SDL_CreateSystemCursor(SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER);
        SDL_SetCursor(_showsHand ? _hand : SDL_GetDefaultCursor());
    }

    static Key? KeyOf(in SDL_KeyboardEvent pressed)
    {
        var isShortcut = (pressed.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        return pressed.key switch
        {
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_HOME => Key.Home,
            SDL_Keycode.SDLK_END => Key.End,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
            SDL_Keycode.SDLK_ESCAPE when !pressed.repeat => Key.Escape, // held down, it would leave screen after screen
            SDL_Keycode.SDLK_A when isShortcut => Key.SelectAll,
            SDL_Keycode.SDLK_C when isShortcut => Key.Copy,
            SDL_Keycode.SDLK_X when isShortcut => Key.Cut,
            SDL_Keycode.SDLK_V when isShortcut => Key.Paste,
            _ => null,
        };
    }
}
