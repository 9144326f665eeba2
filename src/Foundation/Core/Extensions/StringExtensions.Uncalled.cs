using System.Text;

namespace Velvetine;

// Not called by the game itself, but part of what this class promises.
public static partial class StringExtensions
{
    public static string FirstCharToUpperOrEmty(this string? input) =>
        input.IsNullOrEmpty() ? "" : char.ToUpperInvariant(input[0]) + input[1..];

    public static string Base64Encode(this string plainText) => Convert.ToBase64String(Encoding.UTF8.GetBytes(plainText));

    public static string Base64Decode(this string base64EncodedData) =>
        Encoding.UTF8.GetString(Convert.FromBase64String(base64EncodedData));

    /// <summary>The form of a noun after a number, in languages that have three.</summary>
    public static string GetNumeralDeclensionForm(this int number, string oneForm, string twoForm, string fiveForm) =>
        (Tens: number / 10 % 10, Ones: number % 10) switch
        {
            (not 1, 1) => oneForm,
            (not 1, >= 2 and <= 4) => twoForm,
            _ => fiveForm,
        };
}
