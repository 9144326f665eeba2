namespace Velvetine;

/// <summary>Keeps its children clear of notches, system bars and a keyboard on the screen.</summary>
public sealed class SafeArea : Node
{
    Insets _applied;

    static Insets Covered => Stage.SafeInsets with
    {
        Bottom = Math.Max(Stage.SafeInsets.Bottom, Keyboard.IsOnScreen ? Keyboard.OnScreenHeight : 0),
    };

    protected override void OnLateUpdate()
    {
        if (Covered == _applied)
            return;

        _applied = Covered;
        this.Fill(_applied);
    }
}
