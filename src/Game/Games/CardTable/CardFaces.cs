namespace Velvetine;

/// <summary>The fronts of the playing cards.</summary>
public static class CardFaces
{
    public const float Width = 312, Height = 432, Corner = 32;
    const float PipSize = 52, PipInset = 22;

    public static Node Prize(Reward reward)
    {
        var picture = Art.Of(reward.currency);
        return Face("card-face", Tone.Paper, [
            Ui.Icon(picture, 184).At(64, 94),
            Pip(picture, Align.TopLeft),
            Pip(picture, Align.BottomRight).With(pip => pip.Rotation = 180),
            Caption(size: 68, top: 312, sides: 62).Showing(reward.GetFormattedReward(BoosterUnits.Minutes)),
        ]);
    }

    public static Node Empty() => Face("card-empty", Tone.Night, [Caption(size: 48, top: 356, sides: 30, "luckyhand_empty")]);

    public static Node Multiplier(int factor) => Face("card-face-multiplier", Tone.Butter, [
        HasPicture(factor)
            ? new Image(GameArt.Named($"multiplier-{factor}")).Sized(280, 312).At(16, 44)
            : Caption(size: 148, top: 130, sides: 30).Showing($"×{factor}"),
        Pip(PipOf(factor), Align.TopLeft),
        Pip(PipOf(factor), Align.BottomRight),
        Caption(size: 34, top: 366, sides: 76, "metagame_pile"),
    ]);

    public static Sprite PipOf(int factor) => HasPicture(factor) ? GameArt.Named($"multiplier-{factor}-pip") : Icons.Sparkle;

    /// <summary>A face or a back as an illustration, away from the table.</summary>
    public static Node Posed(Node card, float scale, float angle = 0)
    {
        card.Sized(Width, Height).Pin(Align.Center).Floating();
        card.Scale = new Vector2(scale);
        card.Rotation = angle;
        return Ui.Stack([card]).Sized(Width * scale, Height * scale);
    }

    static bool HasPicture(int factor) => factor is >= 2 and <= 5;

    static Plate Face(string paper, Tone tone, IReadOnlyList<Node> print) => new(tone with { Fill = Color.Clear }, Corner)
    {
        IsCached = true,
        Children = [new Image(GameArt.Named(paper)), .. print],
    };

    static Image Pip(Sprite picture, Vector2 corner) => Ui.Icon(picture, PipSize).Pin(corner, PipInset, PipInset);

    static TextLocalizer Caption(float size, float top, float sides, string key = "") =>
        Ui.Words(key, size, Fonts.Bold, 1).OneLine().Centered().DockTop(top, sides).Sized(height: size);
}
