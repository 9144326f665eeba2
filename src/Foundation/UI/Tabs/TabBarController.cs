namespace Velvetine;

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
