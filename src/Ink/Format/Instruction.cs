namespace Velvetine.Ink;

/// <summary>One element of a story. Its text, name or path is a slice of the script's characters.</summary>
struct Instruction
{
    public Op Op;
    public Modifiers Modifiers;

    /// <summary>The number of the container that holds it.</summary>
    public int Owner;

    public int TextStart;
    public int TextLength;

    /// <summary>A whole number, the container that is entered, or the address that a path was found to mean.</summary>
    public int Operand;
}

enum Op : byte
{
    Nothing, Text, Newline, Glue, BeginTag, EndTag, BeginString, Print, Pop, SetGlobal, SetTemporary,

    // From Enter to End they move through the story. Enter and Leave are the brackets of a container.
    Enter, Leave, Divert, CallFunction, CallTunnel, ReturnFromFunction, ReturnFromTunnel, Choice, Done, End,

    // The rest yield a value.
    EndString, Integer, Fraction, True, False, Void, DivertTarget, Reference, GetVariable, Duplicate, Unary, Binary,
    VisitsOfPath, VisitsOfTarget, VisitIndex, Turn, TurnsSince, ChoiceCount, Random, SeedRandom, Shuffle,
}

/// <summary>The first five are the format's own choice flags.</summary>
[Flags]
enum Modifiers : byte
{
    None = 0,
    Conditional = 1,
    HasStartText = 2,
    HasChoiceOnlyText = 4,
    Fallback = 8,
    OnceOnly = 16,
    TargetInVariable = 32,
    Reassignment = 64,
}
