/*
 * Executes a script instruction by instruction and hands out its text a line at a time. ReadLine
 * calls Step until the line is surely over or the story stops; Step calls Execute, which handles
 * output itself, passes flow to Move and gets values from Evaluate. DeclareGlobals belongs before
 * the first line, as it puts Position at the start of the story. What must last from line to line
 * is in State, while ReadLine resets _output and the two flags.
 */
namespace Velvetine.Ink;

/// <summary>Runs a script one line at a time.</summary>
sealed partial class Interpreter(Script script, int seed)
{
    public StoryState State = new() { Seed = seed };

    readonly Output _output = new();

    // The instruction being executed.
    int _address;
    /// <summary>
    /// Set when an instruction would write past a finished line; it then writes nothing and is run
    /// again for the next line.
    /// </summary>
    bool _hasNextLineBegun;
    /// <summary>
    /// Cleared by each Step, so it speaks only of the last instruction run.
    /// </summary>
    bool _hasRunOutOfContent;

    /// <summary>What went wrong in the last line, for the caller to take away.</summary>
    public List<(StoryErrorType Type, string Message)> Problems { get; } = [];

    public void DeclareGlobals()
    {
        if (script.Root.Child("global decl") is { } declarations)
        {
            State.Position = declarations.FirstContent;
            ReadLine();
            if (Problems is [var problem, ..])
                throw new StoryException(problem.Message);
        }
        State.Position = script.Root.FirstContent;
    }

    /// <summary>
    /// A line break ends a line only if no glue follows, so the story runs on until more text comes, and is then put
    /// back to the break. If it stops before that, it stays there, with its choices listed.
    /// </summary>
    public void ReadLine()
    {
        _output.Clear();
        _hasNextLineBegun = _hasRunOutOfContent = false;
        StoryState? atLineBreak = null;
        var problemsAtLineBreak = 0;
        try
        {
            // Take Text "Hi", Newline and Text "There" at 0 to 2. The snapshot after the second
            // has Position 2. The third sets _hasNextLineBegun and leaves Position at 3, and going
            // back to 2 lets the next call read "There".
            for (var steps = 0; State.IsRunning && !_hasNextLineBegun; steps++)
            {
                if (steps == Limits.StepsPerLine)
                    throw new StoryException("The story loops without ever finishing a line");

                Step();
                // A line that no longer ends in a break makes the snapshot void. While the break
                // stands the first snapshot is kept, as a later one would skip instructions.
                if (!_output.Line.EndsInLineBreak)
                    atLineBreak = null;
                else if (atLineBreak is null)
                    (atLineBreak, problemsAtLineBreak) = (State, Problems.Count);
            }
        }
        catch (StoryException) when (atLineBreak is not null)
        {
            // The error belongs to the next line, and will be met again there.
            _hasNextLineBegun = true;
        }
        catch (StoryException e)
        {
            Fail(e.Message);
        }

        if (_hasNextLineBegun && atLineBreak is { } snapshot)
        {
            State = snapshot;
            // Problems met after the break are noted again when those instructions are rerun.
            Problems.RemoveRange(problemsAtLineBreak, Problems.Count - problemsAtLineBreak);
        }
        else if (_hasRunOutOfContent && State.Offers.IsEmpty)
        {
            Fail("The story ran out of content: a choice, '-> END' or '->->' is missing");
        }

        State.Text = _output.Line.ToTidyString();
        State.Tags = _output.LineTags();
    }

    void Step()
    {
        // Advanced before execution, so that a jump can overwrite it and a call can save it as its
        // return address.
        _address = State.Position++;
        _hasRunOutOfContent = false;
        Execute(in script[_address]);
        // When the story stops with only fallback choices on offer, the first is taken at once,
        // without a new turn.
        if (!State.IsRunning && State.Offers is [var first, ..] && State.Offers.All(offer => offer.IsFallback))
            Follow(first);
    }

    void Execute(in Instruction instruction)
    {
        switch (instruction.Op)
        {
            case Op.Nothing:
                break;
            case Op.Text:
                Write(script.TextAt(_address));
                break;
            case Op.Print:
                Print(State.Pop());
                break;
            case Op.Newline:
                _output.Current.BreakLine();
                break;
            case Op.Glue:
                _output.Current.Glue();
                break;
            case Op.BeginTag when _output.IsLineComplete:
                _hasNextLineBegun = true;
                break;
            case Op.BeginTag or Op.BeginString:
                _output.Open();
                break;
            case Op.EndTag:
                _output.CloseTag();
                break;
            case Op.Pop:
                State.Pop();
                break;
            case Op.SetGlobal or Op.SetTemporary:
                Assign(in instruction);
                break;
            // Relies on the order of Op: those from Enter to End are flow, and a flow op placed
            // elsewhere would end up in Evaluate.
            case >= Op.Enter and <= Op.End:
                Move(in instruction);
                break;
            default:
                State.Push(Evaluate(in instruction));
                break;
        }
    }

    void Print(object value)
    {
        if (value is not NoValue)
            Write(value is DivertTarget target ? script.PathOf(target.Address) : Values.ToText(value));
    }

    void Write(ReadOnlySpan<char> text)
    {
        if (_output.IsLineComplete && !TextBuffer.IsBlank(text))
            _hasNextLineBegun = true;
        else
            _output.Current.Write(text);
    }

    void Fail(string message)
    {
        Note(StoryErrorType.Error, message);
        End();
    }

    void Note(StoryErrorType type, string message)
    {
        var problem = (type, $"{message} (at '{script.PathOf(_address)}')");
        // The same message at the same path is listed once, so a loop can't flood the list.
        if (!Problems.Contains(problem))
            Problems.Add(problem);
    }
}
