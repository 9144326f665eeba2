namespace Velvetine;

/// <summary>Keeps one view among its node's children while the personal discount is active, and none otherwise.</summary>
public sealed class WhileDiscounted(Func<DynamicDiscountPaidInteractivesManager, Node> create) : Component
{
    Node? _view;

    // Asked rather than heard: the discount also ends by the clock, and rests while the answers' sale runs.
    protected override void OnUpdate()
    {
        var discount = Game.DynamicDiscountPaidInteractivesManager;
        if (discount.IsActive == _view.Exists())
            return;

        _view?.Destroy();
        _view = discount.IsActive ? Node.Add(create(discount)) : null;
    }
}
