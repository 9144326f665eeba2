namespace Velvetine;

/// <summary>A plate with a heading, above a row of equal cells that the feature fills.</summary>
public sealed class BoardPlate : Plate
{
    /// <param name="line">At the right of the heading.</param>
    /// <param name="face">Stands before the heading.</param>
    public BoardPlate(Tone tone, string titleKey, Text line, IReadOnlyList<Node> cells, Sprite? face = null)
        : base(tone, Look.TagCorner) => Children = [
        Ui.Column(16, [
            Ui.Row(16, [
                face is null ? Ui.Space(0) : Ui.Photo(face, corner: 36).Square(72),
                Ui.Heading(titleKey).OneLine(),
                line.Soft().OneLine().With(words => words.Alignment = Align.Right).Grow(),
                Ui.Space(0),
            ]).Sized(height: 72),
            Ui.Row(12, [.. cells.Select(cell => cell.Grow())]),
        ]).Fill((20, 16, 20, 20)),
    ];
}
