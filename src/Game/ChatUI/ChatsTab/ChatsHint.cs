namespace Velvetine;

/// <summary>A lesson that dims the chats tab and the navigation bar. It counts as seen only when it has run to its end.</summary>
public abstract class ChatsHint : Button
{
    protected const float FadeSeconds = 0.4f;

    protected ChatsHint()
    {
        this.Fill(new Insets(Bottom: -Look.NavigationHeight));
        Children = [Overlay];
        Clicked += () => IsTapped = true;
    }

    public event Action? OnFinish;

    protected Shape Overlay { get; } = new(Look.Scrim) { Alpha = 0 };

    protected bool IsTapped { get; set; }

    protected abstract IEnumerator Teach();

    protected IEnumerator SecondsOrTap(float seconds)
    {
        var wait = Tween.Wait(seconds).BoundTo(this);
        yield return Until(() => IsTapped || !wait.IsActive);
        wait.Kill();
    }

    protected override void OnStart() => StartRoutine(Run());

    protected override void OnEnable() => Game.MainNavigationBar.SetLayer(MainNavigationBarLayer.Back);

    protected override void OnDisable() => Game.MainNavigationBar.SetLayer(MainNavigationBarLayer.Front);

    IEnumerator Run()
    {
        yield return Teach();
        Destroy();
        OnFinish?.Invoke();
    }
}
