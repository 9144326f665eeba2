/*
 * Translates the words and object keys of the format into ops for ScriptReader, comparing
 * case-sensitively. Null means that a table lacks the word, and the caller decides what follows
 * from that.
 */
namespace Velvetine.Ink;

/// <summary>What the words and keys of the compiled format mean.</summary>
static class Vocabulary
{
    /// <summary>
    /// Several words may share one op. For Op.Unary and Op.Binary the reader keeps the word beside
    /// the op, since "+" and "-" could not be told apart later.
    /// </summary>
    public static Op? OpOfWord(ReadOnlySpan<char> word) => word switch
    {
        "\n" => Op.Newline,
        "<>" => Op.Glue,
        "#" => Op.BeginTag,
        "/#" => Op.EndTag,
        "str" => Op.BeginString,
        "/str" => Op.EndString,
        "out" => Op.Print,

        // Text always goes to the output and values always to the stack, so the brackets of an expression say nothing new.
        "ev" or "/ev" or "nop" => Op.Nothing,
        "void" => Op.Void,
        "pop" => Op.Pop,
        "du" => Op.Duplicate,
        "~ret" => Op.ReturnFromFunction,
        "->->" => Op.ReturnFromTunnel,
        "done" => Op.Done,
        "end" => Op.End,
        "readc" => Op.VisitsOfTarget,
        "visit" => Op.VisitIndex,
        "turn" => Op.Turn,
        "turns" => Op.TurnsSince,
        "choiceCnt" => Op.ChoiceCount,
        "rnd" => Op.Random,
        "srnd" => Op.SeedRandom,
        "seq" => Op.Shuffle,
        "_" or "!" or "FLOOR" or "CEILING" or "INT" or "FLOAT" => Op.Unary,
        "+" or "-" or "*" or "/" or "%" or "MIN" or "MAX" or "POW" => Op.Binary,
        "==" or "!=" or "<" or ">" or "<=" or ">=" or "&&" or "||" or "?" or "!?" => Op.Binary,
        _ => null,
    };

    /// <summary>
    /// Null is not an error in itself: an object whose first key isn't listed is normally read as
    /// its container's attributes.
    /// </summary>
    public static Op? OpOfKey(ReadOnlySpan<char> key) => key switch
    {
        "->" => Op.Divert,
        "f()" => Op.CallFunction,
        "->t->" => Op.CallTunnel,
        "*" => Op.Choice,
        "^->" => Op.DivertTarget,
        "^var" => Op.Reference,
        "VAR?" => Op.GetVariable,
        "VAR=" => Op.SetGlobal,
        "temp=" => Op.SetTemporary,
        "CNT?" => Op.VisitsOfPath,
        _ => null,
    };

    /// <summary>
    /// Asked when a word or key has been refused, to choose between reporting an unsupported
    /// feature and a damaged story.
    /// </summary>
    public static string? UnsupportedFeatureOf(ReadOnlySpan<char> word) => word switch
    {
        "thread" => "threads",
        "x()" => "external functions",
        "list" or "listInt" or "range" or "lrnd" or "L^" => "lists",
        _ => word.StartsWith("LIST_") ? "lists" : null,
    };
}
