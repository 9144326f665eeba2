namespace Velvetine;

/// <summary>A dialog that a phone would show itself: above everything of the game, its input blocker included.</summary>
public sealed class SystemDialog : Shape
{
    SystemDialog() : base(Look.Scrim) => Attach(new UIKeyboardLocker());

    /// <param name="content">Builds what stands on the paper; its buttons call what it is handed with their answer.</param>
    public static async Task<T> Ask<T>(Func<Action<T>, IReadOnlyList<Node>> content)
    {
        var answer = new TaskCompletionSource<T>();
        var dialog = Game.Instance.Node.Add(new SystemDialog
        {
            Alpha = 0,
            Children = [Ui.Popup(close: null, content(value => answer.TrySetResult(value)))],
        });
        var result = await answer.Task;
        _ = dialog.FadeAway();
        return result;
    }

    protected override void OnCreate()
    {
        SettleIn();
        this.Fade(1, PopupScreen.HidePopupDuration);
    }
}
