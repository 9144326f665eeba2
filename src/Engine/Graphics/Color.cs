/*
 * Holds a colour as floats, which may leave the range 0 to 1 until they become bytes. Byte does
 * that step for both the conversion to SKColor and ToString, so the text shows the same rounded
 * values that Skia gets. TryParse reads text and returns false where Hex throws.
 */
using System.Globalization;

namespace Velvetine.Engine;

/// <summary>A colour with channels from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    public static implicit operator SKColor(Color color) => new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A));

    public static implicit operator Color(SKColor color) =>
        new(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);

    public static Color Hex(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    /// <summary>Reads RGB, RGBA, RRGGBB and RRGGBBAA, with or without a leading "#".</summary>
    public static bool TryParse(string? text, out Color color)
    {
        var digits = text?.StartsWith('#') == true ? text[1..] : text ?? "";
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits.Select(digit => $"{digit}{digit}"));
        if (digits.Length == 6)
            digits += "FF";

        // A failed parse hands back white.
        color = White;
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, null, out var rgba))
            return false;
        // The text ends with the alpha but SKColor wants it first: "#F80" grows to FF8800, then
        // FF8800FF, and turns into FFFF8800.
        color = new SKColor(uint.RotateRight(rgba, 8));
        return true;
    }

    public static Color Lerp(Color from, Color to, float share) => new(
        float.Lerp(from.R, to.R, share), float.Lerp(from.G, to.G, share),
        float.Lerp(from.B, to.B, share), float.Lerp(from.A, to.A, share));

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>"#RRGGBB", followed by the alpha unless the colour is opaque.</summary>
    public override string ToString() => $"#{Byte(R):X2}{Byte(G):X2}{Byte(B):X2}{(A < 1 ? $"{Byte(A):X2}" : "")}";

    /// <summary>
    /// Clamping first keeps a channel above 1 at 255 instead of letting the cast wrap round.
    /// </summary>
    static byte Byte(float channel) => (byte)MathF.Round(Math.Clamp(channel, 0, 1) * 255);
}
