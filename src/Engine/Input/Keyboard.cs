namespace Velvetine.Engine;

public enum Key { Backspace, Delete, Left, Right, Home, End, Enter, Escape, SelectAll, Copy, Cut, Paste }

/// <summary>A node that takes what is typed while it has the focus.</summary>
public interface IKeyHandler
{
    void OnText(string text);

    /// <summary>What an input method is still putting together; empty when it has finished or given up.</summary>
    void OnComposing(string text);

    void OnKey(Key key, bool shift);

    void OnKeyboardFocus(bool hasFocus);
}

/// <summary>Sends keys to the one node that has the focus. A press anywhere else takes the focus away.</summary>
public static class Keyboard
{
    public static IKeyHandler? Focus
    {
        get;
        set
        {
            if (field == value)
                return;
            var before = field;
            field = value;
            Stage.Host?.FollowKeyboardFocus((value as Node)?.CanvasRect);
            before?.OnKeyboardFocus(false);
            value?.OnKeyboardFocus(true);
        }
    }

    /// <summary>A key that nobody has the focus for.</summary>
    public static event Action<Key>? Pressed;

    /// <summary>How high a keyboard on the screen is. A desktop has none unless one is simulated.</summary>
    public static float OnScreenHeight { get; set; }

    public static bool IsOnScreen => Focus != null && OnScreenHeight > 0;

    public static string Clipboard
    {
        get => Stage.Host?.Clipboard ?? "";
        set => Stage.Host?.Clipboard = value;
    }

    internal static void Press(Key key, bool shift)
    {
        if (Focus != null)
            Focus.OnKey(key, shift);
        else
            Pressed?.Invoke(key);
    }

    internal static void NotePress(Node? touched)
    {
        if (Focus is Node focused && touched?.IsInside(focused) != true)
            Log.Guard(() => Focus = null);
    }
}
