namespace Velvetine;

/// <summary>A button that tells when a press begins and ends.</summary>
public sealed class HoldableButton : TapButton
{
    public HoldableButton() => HearsEveryClick = true;

    public event Action? OnStartedHolding, OnFinishedHolding;

    public bool IsHeld { get; private set; }

    public void ForceRelease() => ((IPressHandler)this).OnRelease(default);

    protected override void OnPressedChanged()
    {
        base.OnPressedChanged();
        if (IsHeld == IsPressed)
            return;
        IsHeld = IsPressed;
        (IsHeld ? OnStartedHolding : OnFinishedHolding)?.Invoke();
    }
}
