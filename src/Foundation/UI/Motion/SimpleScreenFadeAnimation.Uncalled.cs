namespace Velvetine;

/// <summary>An entrance: first the background fades in, then the controls, which only then take touches.</summary>
public sealed class SimpleScreenFadeAnimation(Node background, Node ui, float backgroundFadeTime = 1, float uiFadeTime = 1)
    : Component
{
    public event Action? OnCompleted;

    protected override void OnStart()
    {
        background.Alpha = ui.Alpha = 0;
        ui.BlocksTouches = false;
        background.Fade(1, backgroundFadeTime).Then(ui.Fade(1, uiFadeTime)).BoundTo(this).OnComplete(() =>
        {
            ui.BlocksTouches = true;
            OnCompleted?.Invoke();
        });
    }
}
