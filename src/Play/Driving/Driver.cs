namespace Velvetine.Play;

/// <summary>A step could not be played. The message ends with what was on the screen.</summary>
public sealed class PlayException(string message) : Exception(message);

/// <summary>Plays as a player would: every verb goes through the host's real input, and waits until it can.</summary>
public class Driver(Host host)
{
    /// <summary>Something that never comes to rest is clicked all the same after this long.</summary>
    const double PatienceSeconds = 1.5;

    public Host Host { get; protected set; } = host;

    /// <summary>Seconds of the game's clock that one step may take.</summary>
    public double Timeout { get; set; } = 20;

    public void Wait(double seconds)
    {
        if (Host is HeadlessHost headless)
        {
            headless.Run(seconds);
            return;
        }

        for (var end = Time.Real + seconds; Time.Real < end;)
            Host.Step();
    }

    /// <summary>Like <see cref="Wait"/>, but done in one frame of a window, unless a transfer might time out.</summary>
    public void Hurry(double seconds)
    {
        if (Host is HeadlessHost || Work.Pending > 0)
        {
            Wait(Host is HeadlessHost ? seconds : Time.FrameSeconds);
            return;
        }

        Time.Skip(seconds);
        Host.Step();
    }

    public void WaitUntil(Func<bool> condition, string what = "the condition", double? timeout = null)
    {
        for (var end = Time.Real + (timeout ?? Timeout); !condition(); Wait(Host.IsBusy ? Time.FrameSeconds : 0.1))
        {
            if (Time.Real > end)
                throw Failure($"Waited in vain for {what}");
        }
    }

    /// <summary>Lets the animations that have an end come to it.</summary>
    public void Settle(double atMost = 5)
    {
        var end = Time.Real + atMost;
        do
            Host.Step();
        while ((Tween.AnyFinitePlaying || Work.Pending > 0) && Time.Real < end);
    }

    public T Await<T>(Task<T> task, double? timeout = null)
    {
        Await((Task)task, timeout);
        return task.GetAwaiter().GetResult();
    }

    public void Await(Task task, double? timeout = null)
    {
        WaitUntil(() => task.IsCompleted, "a task to end", timeout);
        task.GetAwaiter().GetResult();
    }

    public bool Sees(string name) => Elements.Named(name).Count > 0;

    /// <summary>The frontmost element of that name, as soon as there is one. See <see cref="Elements"/> for names.</summary>
    public Node Expect(string name, double? timeout = null)
    {
        WaitUntil(() => Sees(name), $"\"{name}\"", timeout);
        return Elements.Named(name)[^1];
    }

    public T Expect<T>(double? timeout = null) where T : class
    {
        WaitUntil(() => All<T>().Count > 0, typeof(T).Name, timeout);
        return All<T>()[^1];
    }

    public void ExpectGone(string name, double? timeout = null) => WaitUntil(() => !Sees(name), $"\"{name}\" to go", timeout);

    /// <summary>The shown nodes and components of a class, in drawing order.</summary>
    public List<T> All<T>() where T : class => [.. Elements.Shown().Select(node => node.Get<T>()).OfType<T>()];

    /// <summary>Clicks the first element of that name that a touch can reach; one that stays covered or off fails.</summary>
    public void Click(string name) => ClickAt(Reach<IClickHandler>(() => Elements.Named(name), $"\"{name}\""));

    public void Click(Node node) => ClickAt(Reach<IClickHandler>(() => [node], node.Name));

    public void Click<T>() where T : Node => ClickAt(Reach<IClickHandler>(All<T>, typeof(T).Name));

    public void ClickAt(Vector2 point)
    {
        Host.MovePointer(point);
        Host.PressPointer();
        Host.Step();
        Host.ReleasePointer();
        Host.Step();
    }

    /// <summary>Takes the hand away, so that it comes back to whatever it means to press next.</summary>
    public void Leave() => Host.MovePointer(Vector2.Zero);

    /// <summary>Types into the field that has the focus, as soon as one has.</summary>
    public void Type(string text)
    {
        WaitUntil(() => Keyboard.Focus != null, "a text field with the focus");
        Host.Type(text);
        Host.Step();
    }

    public void Press(Key key)
    {
        Host.PressKey(key);
        Host.Step();
    }

    /// <summary>The way is in canvas units, with y upwards. A fling lets go while still moving.</summary>
    public void Drag(string name, Vector2 way, double seconds = 0.25, bool fling = false) =>
        DragFrom(ReachToDrag(() => Elements.Named(name), $"\"{name}\"", way), way, seconds, fling);

    public void Drag(Node node, Vector2 way, double seconds = 0.25, bool fling = false) =>
        DragFrom(ReachToDrag(() => [node], node.Name, way), way, seconds, fling);

    public void DragFrom(Vector2 start, Vector2 way, double seconds = 0.25, bool fling = false)
    {
        Hold(start, way, seconds);
        if (!fling)
            Wait(0.3);
        LetGo();
    }

    /// <summary>The first half of a drag, to look at what it does before <see cref="LetGo"/>.</summary>
    public void Hold(Vector2 start, Vector2 way, double seconds = 0.25)
    {
        Host.MovePointer(start);
        Host.PressPointer();
        Host.Step();
        var steps = Math.Max(1, (int)Math.Round(seconds / Time.FrameSeconds));
        for (var step = 1; step <= steps; step++)
        {
            Host.MovePointer(start + way * step / steps);
            Host.Step();
        }
    }

    public void LetGo()
    {
        Host.ReleasePointer();
        Host.Step();
    }

    /// <summary>Positive notches scroll up.</summary>
    public void Wheel(string name, float notches)
    {
        Host.MovePointer(Reach<IDragHandler>(() => Elements.Named(name), $"\"{name}\""));
        Host.TurnWheel(new Vector2(0, notches));
        Host.Step();
        WaitUntil(() => !Pointer.IsDragging, "the wheel to roll out");
    }

    public string Tree() => Elements.Tree();

    public void Shot(string path)
    {
        Settle();
        Host.SavePicture(path);
    }

    protected internal virtual PlayException Failure(string message) => new($"{message}. On the screen:\n{Tree()}");

    /// <summary>Whether a touch in the middle of the node would be heard by it, by a part of it or by its owner.</summary>
    internal static bool IsReachable<THandler>(Node node) where THandler : class, IPointerHandler =>
        IsReachable<THandler>(node, accepts: null);

    static bool IsReachable<THandler>(Node node, Func<THandler, bool>? accepts) where THandler : class, IPointerHandler
    {
        if (!node.Exists() || !Stage.Root.Contains(node.Center))
            return false;

        var touched = Pointer.NodeAt(node.Center);
        var handler = (IPointerHandler?)Pointer.HandlerOf(touched, accepts) ?? Pointer.HandlerOf<IPressHandler>(touched);
        return (handler as Node ?? (handler as Component)?.Node) is { } owner && (owner.IsInside(node) || node.IsInside(owner));
    }

    /// <summary>A card whose photo is still loading can be touched, but not dragged.</summary>
    Vector2 ReachToDrag(Func<IReadOnlyList<Node>> candidates, string what, Vector2 way)
    {
        var drag = new PointerEvent(way, way, Vector2.Zero);
        return Reach<IDragHandler>(candidates, what, handler => handler.AcceptsDrag(drag));
    }

    /// <summary>Waits until one of the candidates can be touched and stands still.</summary>
    Vector2 Reach<THandler>(Func<IReadOnlyList<Node>> candidates, string what, Func<THandler, bool>? accepts = null)
        where THandler : class, IPointerHandler
    {
        var (lastPlace, since) = ((Rect?)null, Time.Real);
        Leave();
        Host.Step();
        WaitUntil(() =>
        {
            var found = candidates();
            var (before, place) = (lastPlace, found.FirstOrDefault(node => IsReachable(node, accepts))?.CanvasRect);
            lastPlace = place;
            if (place is null)
            {
                since = Time.Real;
                ScrollTo(found);
            }
            return place != null && (place == before || Time.Real - since > PatienceSeconds);
        }, $"{what} to be within reach");
        return lastPlace!.Value.Center;
    }

    internal static void ScrollTo(IReadOnlyList<Node> candidates)
    {
        var node = candidates.FirstOrDefault(it => it.Exists() && it.GetInParents<BaseScreen>() is not { IsSleeping: true });
        for (var view = node?.Parent?.GetInParents<ScrollView>(); view != null; view = view.Parent?.GetInParents<ScrollView>())
        {
            if (view is Carousel && view.CanvasRect.Contains(node!.Center))
                continue;
            if (view.CanScroll && view.HiddenLength > 0 && !view.IsDragging && !Tween.AnyFinitePlaying)
                view.ScrollToCenter(node!);
        }
    }
}
