using System.Globalization;

namespace Velvetine.Ink;

/// <summary>The operators of the language. A value is an int, a double, a bool, a string or one of the records below.</summary>
static class Values
{
    public static bool IsTrue(object value) => value switch
    {
        bool truth => truth,
        string text => text.Length > 0,
        _ => ToFraction(value) != 0,
    };

    public static string ToText(object value) => value switch
    {
        string text => text,
        bool truth => truth ? "true" : "false",
        int number => number.ToString(CultureInfo.InvariantCulture),
        NoValue => "",
        _ => ToFraction(value).ToString(CultureInfo.InvariantCulture),
    };

    public static object Apply(ReadOnlySpan<char> op, object value) => op switch
    {
        "!" => !IsTrue(value),
        "FLOAT" => ToFraction(value),
        "INT" => (int)ToFraction(value),
        "FLOOR" => value is double number ? Math.Floor(number) : (object)ToInteger(value),
        "CEILING" => value is double number ? Math.Ceiling(number) : (object)ToInteger(value),
        _ => value is double number ? -number : (object)-ToInteger(value),
    };

    public static object Apply(ReadOnlySpan<char> op, object left, object right) => op switch
    {
        _ when left is NoValue || right is NoValue => throw NoNumber(NoValue.Instance),
        "&&" => IsTrue(left) && IsTrue(right),
        "||" => IsTrue(left) || IsTrue(right),
        "==" => AreEqual(left, right),
        "!=" => !AreEqual(left, right),
        "?" => ToText(left).Contains(ToText(right)),
        "!?" => !ToText(left).Contains(ToText(right)),
        "+" when left is string || right is string => Join(ToText(left), ToText(right)),
        "<" => ToFraction(left) < ToFraction(right),
        ">" => ToFraction(left) > ToFraction(right),
        "<=" => ToFraction(left) <= ToFraction(right),
        ">=" => ToFraction(left) >= ToFraction(right),
        "POW" => Math.Pow(ToFraction(left), ToFraction(right)),
        _ when left is double || right is double => Calculate(op, ToFraction(left), ToFraction(right)),
        "/" or "%" when ToInteger(right) == 0 => throw new StoryException("Division by zero"),
        "/" => (int)Math.Floor(ToFraction(left) / ToFraction(right)),

        // Calculated wide, because the smallest int modulo -1 would throw.
        _ => (int)Calculate<long>(op, ToInteger(left), ToInteger(right)),
    };

    static T Calculate<T>(ReadOnlySpan<char> op, T left, T right) where T : System.Numerics.INumber<T> => op switch
    {
        "+" => left + right,
        "-" => left - right,
        "*" => left * right,
        "/" => left / right,
        "%" => left % right,
        "MIN" => T.Min(left, right),
        _ => T.Max(left, right),
    };

    static string Join(string left, string right)
    {
        Limits.CheckText(left.Length + right.Length);
        return left + right;
    }

    static bool AreEqual(object left, object right) =>
        left is DivertTarget || right is DivertTarget ? left.Equals(right)
        : left is string || right is string ? ToText(left) == ToText(right)
        : ToFraction(left) == ToFraction(right);

    static double ToFraction(object value) => value is double number ? number : ToInteger(value);

    static int ToInteger(object value) => value switch
    {
        int number => number,
        bool truth => truth ? 1 : 0,
        _ => throw NoNumber(value),
    };

    static StoryException NoNumber(object value) => new(value switch
    {
        NoValue => "A function that returns nothing is used as a value",
        string text => $"The text \"{text}\" is used as a number",
        _ => "A divert target is used as a number",
    });
}

sealed record DivertTarget(int Address);

/// <summary>A variable: a temporary of the frame at that depth, or a global.</summary>
sealed record Reference(string Name, int Depth)
{
    public const int Global = -1;
}

/// <summary>What a function without a result returns.</summary>
sealed record NoValue
{
    public static readonly NoValue Instance = new();
}
