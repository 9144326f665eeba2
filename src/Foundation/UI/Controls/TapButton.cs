namespace Velvetine;

/// <summary>A button that gives way under the finger, clicks, and fades while it is off.</summary>
public class TapButton(Action? action = null) : Button(action)
{
    const float PressedScale = 0.96f, StrayScale = 1.03f, OffAlpha = 0.4f;

    Tween? _press;

    public bool IsSilent { get; set; }

    /// <summary>Pressing it starts a purchase in the store.</summary>
    public bool IsForMoney { get; set; }

    /// <summary>For a button that is switched off only to stop a second click.</summary>
    public bool LooksOnWhenOff { get; set; }

    protected override void OnClick()
    {
        if (!IsSilent)
            UiSounds.Click();
        base.OnClick();
    }

    protected override void OnPressedChanged()
    {
        _press?.Kill();
        _press = IsPressed ? this.ScaleTo(PressedScale, 0.08f) : this.ScaleTo(1, 0.14f);
    }

    /// <summary>Swells where it would give way, so that the player looks at it and at its price.</summary>
    public override void OnStrayPress()
    {
        _press?.Kill();
        _press = this.ScaleTo(StrayScale, 0.08f).Then(this.ScaleTo(1, 0.14f)).BoundTo(this);
    }

    protected override void OnInteractableChanged() => Alpha = Interactable || LooksOnWhenOff ? 1 : OffAlpha;
}
