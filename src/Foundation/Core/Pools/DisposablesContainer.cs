namespace Velvetine;

/// <summary>Collects what an owner must dispose when it goes away.</summary>
public sealed class DisposablesContainer
{
    readonly List<IDisposable> _disposables = [];

    public T Register<T>(T disposable) where T : IDisposable
    {
        _disposables.Add(disposable);
        return disposable;
    }

    /// <summary>One that fails is logged and doesn't keep the others alive.</summary>
    public void Dispose(bool reverseOrder = false)
    {
        var disposables = _disposables.ToList();
        _disposables.Clear();
        if (reverseOrder)
            disposables.Reverse();
        foreach (var disposable in disposables)
            Log.Guard(disposable.Dispose);
    }
}
