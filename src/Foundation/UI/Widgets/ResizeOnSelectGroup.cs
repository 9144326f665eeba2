namespace Velvetine;

/// <summary>A row of plans in which the chosen one grows and is kept in sight. The first is chosen at the start.</summary>
public sealed class ResizeOnSelectGroup : ScrollView
{
    const float MorphSeconds = 0.2f;

    static readonly Vector2 FullSize = new(350, 502), NonSelectedShare = new Vector2(309, 482) / FullSize;

    readonly IReadOnlyList<Choice> _plans;
    readonly Vector2 _selectedSize;

    /// <param name="selectedSize">For a row that must fit into less than a page.</param>
    public ResizeOnSelectGroup(IReadOnlyList<Choice> plans, Vector2? selectedSize = null)
        : base(Ui.CenteredRow(Look.Gap, plans), Axis.Horizontal)
    {
        _plans = plans;
        _selectedSize = selectedSize ?? FullSize;
        PreferredHeight = _selectedSize.Y;
        plans.FirstOrDefault()?.SetWithoutNotify(true);
        var group = new ToggleGroup();
        foreach (var plan in plans)
        {
            plan.Group = group;
            Resize(plan, plan.IsOn ? 1 : 0);
            plan.ValueChanged += isOn => Morph(plan, isOn);
        }
    }

    public event Action<Choice>? OnItemSelected;

    /// <summary>Chooses a plan without any motion. An index that no plan has changes nothing.</summary>
    public void Select(int index, bool moveToSelection)
    {
        if (_plans.ElementAtOrDefault(index) is not { } chosen)
            return;

        chosen.IsOn = true;
        foreach (var plan in _plans)
        {
            plan.KillTweens();
            Resize(plan, plan.IsOn ? 1 : 0);
        }
        if (moveToSelection)
            ScrollToCenter(chosen);
    }

    void Resize(Choice plan, float phase)
    {
        var size = Vector2.Lerp(_selectedSize * NonSelectedShare, _selectedSize, phase);
        plan.Sized(size.X, size.Y);
    }

    void Morph(Choice plan, bool isSelected)
    {
        plan.KillTweens();
        var target = isSelected ? 1 : 0;
        var morph = plan.Animate(() => 1 - target, target, MorphSeconds, phase => Resize(plan, phase), Ease.Linear);
        if (!isSelected)
            return;
        morph.OnComplete(() => ScrollIntoView(plan, MorphSeconds));
        OnItemSelected?.Invoke(plan);
    }
}
