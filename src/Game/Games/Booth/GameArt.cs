namespace Velvetine;

/// <summary>The pictures of the booths in the foyer. Each is drawn at the size at which it stands on the canvas.</summary>
public static class GameArt
{
    public static Sprite Named(string name) => Art.Named($"Games/{name}.png");

    /// <summary>Heads a game's introduction, lobby or tab.</summary>
    public static Sprite Cover(string game) => Art.Named($"Games/cover-{game}.webp");

    /// <summary>A part of a booth, at its own size. It is kept as a picture, since things move before and behind it.</summary>
    public static Image Piece(string name)
    {
        var sprite = Named(name);
        return new Image(sprite) { IsCached = true }.Sized(sprite.Size.X, sprite.Size.Y);
    }

    /// <summary>Holds a booth in the middle of a screen of any height, so that its parts keep their places.</summary>
    public static Node Booth(IReadOnlyList<Node> parts) =>
        Ui.Stack(parts).Sized(Stage.DesignWidth, Stage.DesignHeight).Pin(Align.Center);

    /// <summary>A game's name and its joke, above the booth.</summary>
    public static Node Headline(string titleKey, string jokeKey, float top) =>
        Ui.Column(10, [Ui.Display(titleKey).OneLine().Centered(), Ui.Body(jokeKey).Soft().OneLine().Centered()])
            .DockTop(top, Look.Margin);

    /// <summary>Places a part of a booth by its top left corner.</summary>
    public static T At<T>(this T part, float x, float y) where T : Node => part.Pin(Align.TopLeft, x, y);
}
