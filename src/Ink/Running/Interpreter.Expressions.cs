/*
 * Computes the values that instructions leave on the stack, and stores variables. Execute calls
 * Evaluate and pushes its result, while assignments go to Assign, which pops the value to store.
 * Operands come off State's stack, but names, fractions and paths are looked up in the script at
 * _address, which must still be that of the instruction at hand.
 */
using System.Globalization;

namespace Velvetine.Ink;

// The instructions that yield a value, and variables.
sealed partial class Interpreter
{
    /// <summary>
    /// Arguments are evaluated in the order written, named or not, and the last value pushed is
    /// popped first. So 7 - 2, pushed as 7 and then 2, takes right = 2 and left = 7; reordering the
    /// arguments would swap the operands.
    /// </summary>
    object Evaluate(in Instruction instruction) => instruction.Op switch
    {
        Op.EndString => _output.CloseString(),
        Op.Integer => instruction.Operand,
        Op.Fraction => double.Parse(script.TextAt(_address), CultureInfo.InvariantCulture),
        Op.True => true,
        Op.False => false,
        Op.Void => NoValue.Instance,
        Op.DivertTarget => new DivertTarget(script.TargetOf(_address)),
        Op.Reference => NamedVariable(),
        Op.GetVariable => ReadVariable(),
        Op.Duplicate => Peek(),
        Op.Unary => Values.Apply(script.TextAt(_address), State.Pop()),
        Op.Binary => Values.Apply(script.TextAt(_address), right: State.Pop(), left: State.Pop()),
        Op.VisitsOfPath => VisitsOf(script.ContainerAt(script.TargetOf(_address))).Count,
        Op.VisitsOfTarget => VisitsOf(PopContainer()).Count,
        Op.VisitIndex => VisitsOf(script.OwnerOf(_address)).Count - 1,
        Op.Turn => State.Turn,
        Op.TurnsSince => VisitsOf(PopContainer()) is { Count: > 0 } visits ? State.Turn - visits.LastTurn : -1,
        Op.ChoiceCount => State.Offers.Length,
        Op.Random => Dice.Between(max: PopInteger(), min: PopInteger(), seed: State.Seed, draw: State.RandomDraws++),
        Op.SeedRandom => Reseed(),
        Op.Shuffle => Dice.Shuffle(alternatives: PopInteger(), visit: PopInteger(), State.Seed, script.PathOf(_address)),
        _ => throw new ArgumentOutOfRangeException(nameof(instruction), instruction.Op, "Yields no value"),
    };

    object Peek()
    {
        var value = State.Pop();
        State.Push(value);
        return value;
    }

    int PopInteger() => State.Pop<int>("a whole number");

    Container PopContainer() => script.ContainerAt(State.Pop<DivertTarget>("a divert target").Address);

    /// <summary>
    /// Draws are numbered from 0 again, so the same seed repeats the same numbers. The NoValue is
    /// pushed like any other result.
    /// </summary>
    NoValue Reseed()
    {
        State.Seed = PopInteger();
        State.RandomDraws = 0;
        return NoValue.Instance;
    }

    Reference NamedVariable() => State.Locate(script.TextAt(_address).ToString());

    object ReadVariable()
    {
        if (State.Read(NamedVariable()) is { } value)
            return value;

        Note(StoryErrorType.Warning, $"The variable '{script.TextAt(_address)}' has no value yet and counts as 0");
        return 0;
    }

    void Assign(in Instruction assignment)
    {
        var name = script.TextAt(_address).ToString();
        // With three frames, a temporary is declared at depth 2, the innermost.
        var declared = new Reference(name, assignment.Op == Op.SetGlobal ? Reference.Global : State.Frames.Length - 1);
        var existing = State.Locate(name);
        // Reassigning a variable that has no value yet falls back to declaring it.
        var isReassigned = assignment.Modifiers.HasFlag(Modifiers.Reassignment) && State.Read(existing) is not null;
        State.Write(isReassigned ? existing : declared, State.Pop());
    }
}
