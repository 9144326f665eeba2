/*
 * Queues starts, size changes and destructions until they are run, and lists enabled behaviours
 * for the hooks that recur. Behaviour.FollowActivity enlists a behaviour just before its enable
 * hook; the Run methods then work through the queues, while Listeners.Call reaches the listed
 * ones.
 */
using System.Reflection;

namespace Velvetine.Engine;

enum Hook { Create, Enable, Start, Update, LateUpdate, RectChanged, FocusChanged, Disable, Destroy }

/// <summary>Knows who waits for which hook, so that a frame visits only those and never the whole tree.</summary>
static class Lifecycle
{
    static readonly Dictionary<(Type, string), bool> KnownOverrides = [];
    static readonly Queue<Behaviour> Starting = [];
    static readonly Queue<Node> Resized = [];
    static readonly Queue<Behaviour> Dying = [];

    public static Listeners Updates { get; } = new(Hook.Update);

    public static Listeners LateUpdates { get; } = new(Hook.LateUpdate);

    public static Listeners FocusChanges { get; } = new(Hook.FocusChanged);

    public static bool IsPending => Starting.Count > 0 || Resized.Count > 0 || Dying.Count > 0;

    public static void Enlist(Behaviour behaviour, bool isStarted)
    {
        if (!isStarted)
            Starting.Enqueue(behaviour);
        Updates.Offer(behaviour);
        LateUpdates.Offer(behaviour);
        FocusChanges.Offer(behaviour);
    }

    public static void NoteResized(Node node) => Resized.Enqueue(node);

    public static void NoteDestroyed(Behaviour behaviour) => Dying.Enqueue(behaviour);

    public static void RunStarts()
    {
        // Loops until the queue is empty, so what a start hook enables is started in the same
        // pass.
        while (Starting.TryDequeue(out var behaviour))
            behaviour.StartIfDue();
    }

    public static void RunResizes()
    {
        // The count is taken first, so a resize noted during this pass waits for the next one
        // instead of prolonging it.
        for (var left = Resized.Count; left > 0 && Resized.TryDequeue(out var node); left--)
            node.AnnounceResize();
    }

    public static void RunDestructions()
    {
        while (Dying.TryDequeue(out var behaviour))
            behaviour.FinishDestruction();
    }

    public static bool Overrides(Type type, string method)
    {
        if (KnownOverrides.TryGetValue((type, method), out var overrides))
            return overrides;

        // An override's base definition is declared in another class: for an overridden OnUpdate,
        // that is Behaviour. A method that hides it with new is its own base definition and
        // doesn't count.
        return KnownOverrides[(type, method)] = type.GetMember(method, BindingFlags.Instance | BindingFlags.NonPublic)
            .OfType<MethodInfo>()
            .Any(found => found.DeclaringType != found.GetBaseDefinition().DeclaringType);
    }

    /// <summary>The enabled behaviours whose class overrides one hook, in the order in which they were enabled.</summary>
    public sealed class Listeners(Hook hook)
    {
        /// <summary>
        /// Hook.Update gives OnUpdate, so enum and method names must match.
        /// </summary>
        readonly string _method = $"On{hook}";
        readonly List<Behaviour> _ordered = [];
        readonly HashSet<Behaviour> _known = [];

        public void Offer(Behaviour behaviour)
        {
            // A behaviour disabled and enabled again before DropDisabled is still in _known, so it
            // keeps its place and isn't called twice.
            if (Overrides(behaviour.GetType(), _method) && _known.Add(behaviour))
                _ordered.Add(behaviour);
        }

        public void Call()
        {
            // With the count fixed, behaviours that a hook adds wait for the next call.
            for (int i = 0, count = _ordered.Count; i < count; i++)
            {
                if (_ordered[i].IsEnabled)
                    _ordered[i].Call(hook);
            }
        }

        public void DropDisabled()
        {
            if (_ordered.RemoveAll(behaviour => !behaviour.IsEnabled) > 0)
                _known.RemoveWhere(behaviour => !behaviour.IsEnabled);
        }
    }
}
