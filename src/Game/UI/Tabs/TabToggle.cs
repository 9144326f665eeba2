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

/// <summary>A row of tabs of which at most one is on.</summary>
public sealed class TabBarController : Row
{
    readonly ToggleGroup _group = new();

    public TabBarController(IEnumerable<TabToggle> tabs)
    {
        Spacing = 12;
        foreach (var tab in tabs)
            CreateItem(tab);
    }

    public IReadOnlyList<TabToggle> TabInstances => [.. Children.OfType<TabToggle>()];

    public T CreateItem<T>(T tab) where T : TabToggle => Add(tab.Grow().With(self => self.Group = _group));
}
