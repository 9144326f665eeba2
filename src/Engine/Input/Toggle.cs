namespace Velvetine.Engine;

/// <summary>A button that stays on or off.</summary>
public class Toggle : Button
{
    bool _isOn;

    /// <summary>Raised for changes by code, too.</summary>
    public event Action<bool>? ValueChanged;

    public bool IsOn { get => _isOn; set => Set(value, notify: true); }

    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Members.Remove(this);
            (field = value)?.Members.Add(this);
        }
    }

    public void SetWithoutNotify(bool isOn) => Set(isOn, notify: false);

    protected override void OnClick()
    {
        if (!IsOn || Group is not { AllowsNone: false })
            IsOn = !IsOn;
        base.OnClick();
    }

    /// <summary>For the look: called for silent changes as well.</summary>
    protected virtual void OnValueChanged() { }

    void Set(bool isOn, bool notify)
    {
        if (_isOn == isOn)
            return;

        _isOn = isOn;
        if (isOn && Group != null)
        {
            foreach (var other in Group.Members.Where(other => other != this && other.Exists()).ToArray())
                other.Set(false, notify);
        }

        OnValueChanged();
        if (notify)
            ValueChanged?.Invoke(isOn);
    }
}

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup
{
    /// <summary>Whether a click may switch off the one that is on.</summary>
    public bool AllowsNone { get; set; }

    public Toggle? Current => Members.Find(toggle => toggle.IsOn && toggle.Exists());

    internal List<Toggle> Members { get; } = [];
}
