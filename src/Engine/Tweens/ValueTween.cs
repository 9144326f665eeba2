namespace Velvetine.Engine;

/// <summary>Carries one value from where it is found to wherever <c>between</c> leads.</summary>
sealed class ValueTween<T> : Tween where T : struct
{
    readonly Func<T> _get;
    readonly Func<T, float, T> _between;
    readonly Action<T> _set;
    readonly Ease _ease;
    T? _from;
    double? _shown;

    public ValueTween(Func<T> get, Func<T, float, T> between, Action<T> set, float seconds, Ease ease)
    {
        _get = get;
        _between = between;
        _set = set;
        _ease = ease;
        Length = Math.Max(0, seconds);
        if (Length == 0)
            Show(0);
    }

    private protected override double Length { get; }

    private protected override void Show(double time)
    {
        if (time == _shown)
            return;
        _shown = time;
        _set(_between(_from ??= _get(), time >= Length ? 1 : _ease.At((float)(time / Length))));
    }

    private protected override void Rewind()
    {
        _shown = null;
        if (_from is { } from)
            _set(from);
    }

    // A tween without duration has already set its value, and takes it back.
    private protected override void Postpone()
    {
        Rewind();
        _from = null;
    }
}
