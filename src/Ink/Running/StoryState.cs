using System.Collections.Immutable;
using System.Text.Json.Serialization;

namespace Velvetine.Ink;

/// <summary>
/// All that changes while a story plays. What it refers to is immutable, so a plain copy is a snapshot: that is how
/// looking ahead is undone, and how a choice remembers the calls that it was offered in.
/// </summary>
struct StoryState()
{
    public const int Stopped = -1;

    public int Position = Stopped;
    public ImmutableArray<Frame> Frames = [Frame.Outermost];
    public ImmutableArray<object> Stack = [];
    public ImmutableDictionary<string, object> Globals = [];

    /// <summary>By container number.</summary>
    public ImmutableDictionary<int, Visits> Visits = [];

    public ImmutableArray<Offer> Offers = [];
    public int Turn;
    public int Seed;
    public int RandomDraws;
    public string Text = "";
    public string[] Tags = [];

    [JsonIgnore]
    public readonly bool IsRunning => Position != Stopped;

    public void Push(object value)
    {
        if (Stack.Length >= Limits.StackedValues)
            throw new StoryException($"More than {Limits.StackedValues} values pile up unused");
        Stack = Stack.Add(value);
    }

    public object Pop()
    {
        var value = Stack.IsEmpty ? throw new StoryException("A value is missing") : Stack[^1];
        Stack = Stack.RemoveAt(Stack.Length - 1);
        return value;
    }

    public T Pop<T>(string expected) => Pop() is T value ? value : throw new StoryException($"Expected {expected}");

    /// <summary>Where a name's value lives: for a parameter passed by reference, that is the caller's variable.</summary>
    public readonly Reference Locate(string name) =>
        Frames[^1].Temporaries.TryGetValue(name, out var value)
            ? value as Reference ?? new Reference(name, Frames.Length - 1)
            : new Reference(name, Reference.Global);

    public readonly object? Read(Reference variable) =>
        (variable.Depth == Reference.Global ? Globals : Frames[variable.Depth].Temporaries).GetValueOrDefault(variable.Name);

    public void Write(Reference variable, object value)
    {
        if (variable.Depth == Reference.Global)
        {
            Globals = Globals.SetItem(variable.Name, value);
            return;
        }

        var frame = Frames[variable.Depth];
        Frames = Frames.SetItem(variable.Depth, frame with { Temporaries = frame.Temporaries.SetItem(variable.Name, value) });
    }
}

/// <summary>A running function or tunnel, or the story itself.</summary>
sealed record Frame(FrameKind Kind, int ReturnTo, ImmutableDictionary<string, object> Temporaries)
{
    public static readonly Frame Outermost = new(FrameKind.Story, StoryState.Stopped, []);
}

enum FrameKind { Story, Function, Tunnel }

readonly record struct Visits(int Count, int LastTurn);

/// <summary>A choice whose conditions held when the story passed it.</summary>
sealed record Offer(int Source, string Text, string[] Tags, bool IsFallback, ImmutableArray<Frame> Frames);
