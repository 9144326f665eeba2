namespace Velvetine;

/// <summary>What draws over what, from the back to the front. All of it stands in the safe area.</summary>
public sealed class UILayers : Node
{
    public UILayers()
    {
        Children = [
            new Shape(Look.Night),
            new SafeArea().Holding(
                new Shape(Look.Room),
                Screens,
                Navigation,
                CurrencyCountersDefault,
                Popups,
                Animation,
                CurrencyCountersFront,
                SlidingPanels,
                Toasts),
        ];
        Attach(new EscapeKey(Toasts));
    }

    public Node Screens { get; } = new() { Name = nameof(Screens) };

    public Node Navigation { get; } = new() { Name = nameof(Navigation) };

    public Node CurrencyCountersDefault { get; } = new() { Name = nameof(CurrencyCountersDefault) };

    public Node Popups { get; } = new() { Name = nameof(Popups) };

    public Node Animation { get; } = new() { Name = nameof(Animation) };

    public Node CurrencyCountersFront { get; } = new() { Name = nameof(CurrencyCountersFront) };

    public Node SlidingPanels { get; } = new() { Name = nameof(SlidingPanels) };

    public Node Toasts { get; } = new() { Name = nameof(Toasts) };
}
