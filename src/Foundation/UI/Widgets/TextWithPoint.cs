namespace Velvetine;

/// <summary>A paragraph with a bullet before its first line.</summary>
public sealed class TextWithPoint : Node
{
    const float Bullet = 16, Indent = 40;

    public TextWithPoint(Text text)
    {
        var middleOfFirstLine = text.FontSize * text.LineHeight / 2;
        Children = [
            text.Fill(new Insets(Left: Indent)),
            new Shape(Look.Cherry, Corners.Full).Square(Bullet).Pin(Align.TopLeft, 0, middleOfFirstLine - Bullet / 2),
        ];
    }
}
