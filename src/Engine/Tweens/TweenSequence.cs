namespace Velvetine.Engine;

/// <summary>Tweens on one time line. Unless it has an owner of its own, it lives while the owner of any step does.</summary>
sealed class TweenSequence : Tween
{
    readonly List<(double Start, Tween Tween)> _steps = [];
    double _lastStart, _length, _shown;

    private protected override double Length => _length;

    internal override bool HasLostOwner => IsOwnedDirectly
        ? base.HasLostOwner
        : IsOwned && _steps.TrueForAll(step => !step.Tween.IsOwned || step.Tween.HasLostOwner);

    internal override bool IsHidden => IsOwnedDirectly
        ? base.IsHidden
        : IsOwned && _steps.TrueForAll(step => !step.Tween.IsOwned || step.Tween.IsHidden);

    internal override bool IsOwned => IsOwnedDirectly || _steps.Exists(step => step.Tween.IsOwned);

    public TweenSequence Append(Tween step) => Place(_lastStart = _length, step);

    public TweenSequence Join(Tween step) => Place(_lastStart, step);

    public TweenSequence Place(double start, Tween step)
    {
        Adopt(step);
        _steps.Insert(_steps.FindLastIndex(other => other.Start <= start) + 1, (start, step));
        _length = Math.Max(_length, start + step.TotalLength);
        return this;
    }

    internal override bool Concerns(object target) => base.Concerns(target) || _steps.Exists(step => step.Tween.Concerns(target));

    // Steps added to a delayed or looping sequence come after all of it.
    private protected override TweenSequence AsSequence() => IsPlain ? this : base.AsSequence();

    private protected override void Show(double time)
    {
        var backwards = time < _shown;
        _shown = time;
        for (var i = 0; i < _steps.Count && (IsActive || time < 0); i++)
        {
            var (start, step) = _steps[backwards ? _steps.Count - 1 - i : i];
            if (!step.HasLostOwner)
                step.Seek(time >= start + step.TotalLength ? step.TotalLength : time - start);
        }
    }

    private protected override double StillFor(double time)
    {
        var rest = _length - time;
        foreach (var (start, step) in _steps)
            rest = Math.Min(rest, step.RestAt(time - start));
        return rest;
    }

    private protected override void Rewind() => Show(-1);
}
