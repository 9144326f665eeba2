namespace Velvetine;

/// <summary>One tab of a <see cref="TabBarController"/>. Only a click makes a sound.</summary>
public class TabToggle : Choice
{
    public TabToggle(Node content, float corner, Action? becameActive) : base(content, corner)
    {
        OnToggleBecameActive += becameActive;
        WhenChosen(() => OnToggleBecameActive?.Invoke());
        Add(Badge);
    }

    public event Action? OnToggleBecameActive;

    /// <summary>Hidden while its count is 0.</summary>
    public Badge Badge { get; } = new();

    /// <summary>Shown exactly while this tab is on.</summary>
    public Node? Target
    {
        get;
        set => (field = value)?.IsActive = IsOn;
    }

    protected override void OnValueChanged()
    {
        base.OnValueChanged();
        Target?.IsActive = IsOn;
    }
}
