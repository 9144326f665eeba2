namespace Velvetine.Ink;

/// <summary>Plays a compiled story: lines, tags and choices out, answers in.</summary>
public sealed class Story
{
    readonly Script _script;
    readonly Interpreter _interpreter;
    Choice[]? _choices;

    /// <param name="seed">The same seed and the same answers give the same shuffles and random numbers.</param>
    /// <exception cref="StoryException">The text is no story that can be played.</exception>
    public Story(string json, int seed = 0)
    {
        _script = ScriptReader.Read(json);
        _interpreter = new Interpreter(_script, seed);
        _interpreter.DeclareGlobals();
    }

    /// <summary>Without a listener, errors are thrown and warnings are dropped.</summary>
    public event Action<StoryErrorType, string>? OnError;

    /// <summary>Already false after the last line before a choice or the end.</summary>
    public bool CanContinue => State.IsRunning;

    /// <summary>The line last read, without its line break.</summary>
    public string CurrentText => State.Text;

    public IReadOnlyList<string> CurrentTags => State.Tags;

    public IReadOnlyList<Choice> CurrentChoices => CanContinue ? [] : _choices ??= ListChoices();

    /// <summary>The choice taken last through this object; no part of the saved state.</summary>
    public Choice? LastChoice { get; private set; }

    /// <summary>The path of what comes next; null at a choice and at the end.</summary>
    public string? CurrentPath => CanContinue ? _script.PathOfPosition(State.Position) : null;

    /// <summary>Where each choice of the whole story leads, in content order.</summary>
    public IEnumerable<string> ChoiceTargetPaths => _script.ChoiceTargets().Select(_script.PathOf);

    /// <summary>In content order.</summary>
    public IEnumerable<string> KnotNames => _script.Root.ChildNames;

    ref StoryState State => ref _interpreter.State;

    /// <summary>Reads the next line.</summary>
    public string Continue()
    {
        if (!CanContinue)
            throw new InvalidOperationException("The story can't continue: it waits for a choice or has ended.");

        _choices = null;
        _interpreter.ReadLine();
        while (_interpreter.Problems.Count > 0)
        {
            var (type, message) = _interpreter.Problems[0];
            _interpreter.Problems.RemoveAt(0);
            Report(type, message);
        }
        return CurrentText;
    }

    public void Choose(int index)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(index);
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(index, CurrentChoices.Count);
        LastChoice = CurrentChoices[index];
        _interpreter.Choose(LastChoice.Offer);
    }

    /// <summary>Lets a question play ahead, and then stands where it stood. Errors on the way will be met again.</summary>
    public T LookAhead<T>(Func<Story, T> question)
    {
        var (state, choices, lastChoice, listeners) = (State, _choices, LastChoice, OnError);
        OnError = (_, _) => { };
        try
        {
            return question(this);
        }
        finally
        {
            (State, _choices, LastChoice, OnError) = (state, choices, lastChoice, listeners);
        }
    }

    /// <summary>Goes on at a knot or a stitch ("knot.stitch"). False, with nothing changed, when there is none.</summary>
    public bool TryJumpTo(string path)
    {
        if (_script.FindContainer(path) is not { } target)
            return false;

        _interpreter.StartOverAt(target);
        return true;
    }

    /// <summary>A global variable's value, or null when the story doesn't declare it.</summary>
    public object? GetVariable(string name) => State.Globals.GetValueOrDefault(name);

    /// <param name="value">A string, an int, a double or a bool.</param>
    public void SetVariable(string name, object value)
    {
        if (value is not (string or int or double or bool))
            throw new ArgumentException($"A story variable can't hold a {value.GetType().Name}.", nameof(value));

        if (State.Globals.ContainsKey(name))
            State.Globals = State.Globals.SetItem(name, value);
        else
            Report(StoryErrorType.Warning, $"The story declares no variable '{name}', so it was not set");
    }

    public string SaveState() => SavedState.Write(State, _script);

    /// <exception cref="StoryException">The text is no state of this story; nothing has changed.</exception>
    public void LoadState(string json)
    {
        State = SavedState.Read(json, _script);
        _choices = null;
    }

    Choice[] ListChoices() =>
        [.. State.Offers.Where(offer => !offer.IsFallback).Select((offer, index) => new Choice(_script, offer, index))];

    void Report(StoryErrorType type, string message)
    {
        if (OnError is null && type == StoryErrorType.Error)
            throw new StoryException(message);
        OnError?.Invoke(type, message);
    }
}
